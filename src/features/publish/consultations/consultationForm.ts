import type { FeedDraft } from '@/app/api/publishing';
import type { RegionCode } from '@/app/records/common';
import { FeedType } from '@/app/records/feed';

export interface ConsultationForm {
  /** The city. */
  region?: RegionCode;
  intentionalTime: string;
  /** What the fan wants tattooed. */
  desc: string;
  position: string;
  wxnum: string;
}

const REQUIRED = [
  ['intentionalTime', '请填写意向时间'],
  ['desc', '请填写想纹的图案类型或者其他要求'],
  ['position', '请填写纹身部位'],
  ['wxnum', '请填写微信'],
] as const;

/** The request for the first field that is still empty. Blanks count as text. */
export const firstMissing = (form: ConsultationForm) => REQUIRED.find(([field]) => !form[field])?.[1];

export function consultationDraft(form: ConsultationForm, images?: string[]): FeedDraft {
  const { region, intentionalTime, desc, position, wxnum } = form;
  return {
    type: FeedType.consultation,
    region,
    // Feed cards show this text; consultation cards read the single fields.
    content: `想纹：${desc}\n部位：${position}\n时间：${intentionalTime}`,
    wxnum,
    image_urls: images ?? null,
    intentionalTime,
    tattoo: desc,
    position,
  };
}
