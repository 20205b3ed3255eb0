import type { ProfileChanges } from '@/app/api/profile';
import { splitTags } from '@/app/lists';
import type { UserInfo } from '@/app/records/user';
import { knownRegionNames } from '@/app/regions';
import type { PictureEntry } from '@/app/upload/pictures';
import { placeFields, UNCHOSEN, type Place } from '../profile/answers';
import { STYLES } from './catalogues';
import { Step } from './steps';

/** Everything that the wizard's pages ask for. */
export interface WizardForm {
  sector: number;
  nickname: string;
  place: Place;
  gender: number;
  wxNum: string;
  faith: string;
  /** An address, or a picture just picked; empty without one. */
  avatar: PictureEntry;
  haveTattoo: number;
  employmentYear: number | null;
  /** Positions in the style catalogue, in the order chosen. */
  styleSelect: number[];
  elementList: string[];
  /** Positions in `elementList`, in the order chosen. */
  elementSelect: number[];
  servicePrice: string;
  selectCircle: string[];
}

export const EMPTY_FORM: WizardForm = {
  sector: UNCHOSEN,
  nickname: '',
  place: {},
  gender: UNCHOSEN,
  wxNum: '',
  faith: '',
  avatar: '',
  haveTattoo: UNCHOSEN,
  employmentYear: null,
  styleSelect: [],
  elementList: [],
  elementSelect: [],
  servicePrice: '',
  selectCircle: [],
};

const PREFILLS: Record<number, (user: UserInfo) => Partial<WizardForm>> = {
  [Step.nickname]: ({ nickname }) => ({ nickname: nickname ?? '' }),
  [Step.city]: ({ province, city, area }) => ({
    place: { province, city, area, addressText: knownRegionNames(province, city, area) },
  }),
  [Step.gender]: ({ gender }) => ({ gender: gender ?? UNCHOSEN }),
  [Step.wxNum]: ({ wxNum }) => ({ wxNum: String(wxNum ?? '') }),
  [Step.faith]: ({ faith }) => ({ faith: faith ?? '' }),
  [Step.avatar]: ({ avatar }) => ({ avatar: avatar ?? '' }),
  [Step.haveTattoo]: ({ haveTattoo }) => ({ haveTattoo: haveTattoo ?? UNCHOSEN }),
  [Step.year]: ({ employmentYear }) => ({ employmentYear: employmentYear || null }),
  // A style that the catalogue lacks has no chip, so it could never be unchosen.
  [Step.styles]: ({ tattooStyle }) => ({
    styleSelect: splitTags(tattooStyle)
      .map((name) => STYLES.indexOf(name))
      .filter((position) => position >= 0),
  }),
  [Step.price]: ({ servicePrice }) => ({ servicePrice: String(servicePrice || '') }),
};

/** Only the page that opens starts with the user's value: the server leaves fields alone that arrive unanswered. */
export function formFor(step: number, user: UserInfo): WizardForm {
  return { ...EMPTY_FORM, sector: user.sector ?? UNCHOSEN, ...PREFILLS[step]?.(user) };
}

/** The fields of every save. The avatar's address is filled in by the upload. */
export function basicFields({ nickname, gender, wxNum, haveTattoo, place }: WizardForm): ProfileChanges {
  return { nickname, avatar: '', gender, wxNum, haveTattoo, ...placeFields(place) };
}

export function allFields(form: WizardForm): ProfileChanges {
  const labels = (list: string[], positions: number[]) =>
    positions.map((position) => list[position]).join('#');
  return {
    ...basicFields(form),
    faith: form.faith,
    employmentYear: form.employmentYear,
    tattooStyle: labels(STYLES, form.styleSelect),
    tattooElement: labels(form.elementList, form.elementSelect),
    servicePrice: form.servicePrice,
    topicIds: JSON.stringify(form.selectCircle),
  };
}
