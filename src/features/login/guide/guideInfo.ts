import { Gender } from '@/app/records/user';
import { Sector } from '@/app/roles';
import type { LocalPicture } from '@/app/upload/pictures';
import { UNCHOSEN, type Place } from '../profile/answers';

export interface GuideOption {
  id: number;
  title?: string;
  subTitle?: string;
}

type YesOrNo = boolean | '';

/** The guide's answers. Installed apps hold records under these keys, so they stay as they are. */
export interface GuideInfo {
  sector: number;
  wen1: YesOrNo;
  wen2: YesOrNo;
  wen3: YesOrNo;
  wen4: YesOrNo;
  /** How much the fan knows about tattoos. */
  duo1: Partial<GuideOption>;
  /** Why the fan wants one. */
  duo2: Partial<GuideOption>;
  /** What the fan hopes to get from the app. */
  huode: GuideOption[];
  /** Gender. */
  xingbie: number;
  /** Nickname. */
  nicheng: string;
  /** Avatar. */
  touxiang: LocalPicture | '';
  /** City. */
  chengshi: Place;
  /** WeChat id. */
  weixin: string;
  /** 1 when the user registers through an outside account. */
  isThird: 0 | 1;
}

const yesOrNo = (answer: unknown): YesOrNo => (typeof answer === 'boolean' ? answer : '');

const oneOf = (choices: number[], value: unknown) => choices.find((choice) => choice === value) ?? UNCHOSEN;

/** A stored record with everything that is missing or malformed left unanswered. */
export function readGuideInfo(stored: Partial<GuideInfo>): GuideInfo {
  return {
    sector: oneOf([Sector.fan, Sector.tattooist], stored.sector),
    wen1: yesOrNo(stored.wen1),
    wen2: yesOrNo(stored.wen2),
    wen3: yesOrNo(stored.wen3),
    wen4: yesOrNo(stored.wen4),
    duo1: stored.duo1 || {},
    duo2: stored.duo2 || {},
    huode: stored.huode || [],
    xingbie: oneOf([Gender.female, Gender.male], stored.xingbie),
    nicheng: stored.nicheng || '',
    touxiang: stored.touxiang || '',
    chengshi: stored.chengshi || {},
    weixin: stored.weixin || '',
    isThird: stored.isThird === 0 ? 0 : 1,
  };
}

export const emptyGuideInfo = () => readGuideInfo({ isThird: 0 });

export const isFilled = (record: object) => Object.keys(record).length > 0;
