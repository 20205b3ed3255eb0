import { dropPinyinGaps } from '@/app/http/encoding';
import type { PictureEntry } from '@/app/upload/pictures';
import { needPay } from '../fee/feeRules';
import type { AuthenticationConfig } from '../userApprovalApi';

/** In the order in which they are checked and uploaded. */
export const ID_PHOTOS = [
  { field: 'imageFront', caption: '身份证人像面', sample: 'front' },
  { field: 'imageBack', caption: '身份证国徽面', sample: 'back' },
  { field: 'image', caption: '手持证件照', sample: 'held' },
] as const;

type PhotoField = (typeof ID_PHOTOS)[number]['field'];

/** The user's record, whose photos may have been picked anew and whose `param` is decoded. */
export type NameForm = Omit<AuthenticationConfig, PhotoField> & { [Field in PhotoField]?: PictureEntry };

const IN_REVIEW: unknown[] = [0, 10, 40];
const NAME_LENGTH = { least: 2, most: 13 };
const ID_CARD_LENGTH = 18;

export const isInReview = ({ status }: NameForm) => IN_REVIEW.includes(status);

const isAnnual = ({ annual }: NameForm) => annual === 1;

export function bannerText(form: NameForm) {
  if (!needPay(form))
    return '为防止他人冒用账号等情况的出现，纹身师账号需要进行年审，请核对本人身份信息是否正确';
  return isAnnual(form)
    ? '为防止他人冒用账号等情况的出现，纹身师账号需进行年审，确保账号为本人使用。'
    : '为保障用户交易安全，纹身师账号需进行实名认证，才可使用私信、留微信、手艺认证、招聘求职等功能。';
}

/** What to tell the user about the first field that will not do. */
export function firstFault(form: NameForm): string | undefined {
  const realName = dropPinyinGaps(form.realName ?? '');
  const { idCard = '' } = form;
  if (realName.length < NAME_LENGTH.least || realName.length > NAME_LENGTH.most) return '请输入有效姓名';
  if (idCard.length !== ID_CARD_LENGTH) return '身份证号长度为18';
  const missing = ID_PHOTOS.find(({ field }) => !form[field]);
  return missing && `请上传${missing.caption}`;
}
