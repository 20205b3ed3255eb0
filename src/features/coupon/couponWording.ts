import { CouponType, type CouponOffer } from './types';

/** What customers are told before they use any coupon. */
export const CAUTIONS = [
  '请先与纹身师确认好费用后再开始纹身服务',
  '若商家存在虚假折扣等情况，请在店铺主页进行举报',
];

const NO_WORDING = { label: '', short: '', bracketed: '', shopCard: '', figure: '', unit: '', condition: '' };

/** A coupon's kind and content in each form that screens show. Figures read exactly as the server sent them. */
export function couponWording({ type, discountContent: content }: CouponOffer): typeof NO_WORDING {
  if (Number(type) === CouponType.voucher) {
    const figure = `${content?.reduction ?? ''}`;
    const condition = `满${content?.consumption ?? ''}减`;
    const short = `${condition}${figure}`;
    const shopCard = `领券减${figure}元`;
    return { label: '代金券', short, bracketed: `（${short}）`, shopCard, figure, unit: '元', condition };
  }
  if (Number(type) === CouponType.discount) {
    const figure = `${content?.discount ?? ''}`;
    const short = `${content?.discountRange ?? ''}${figure}折`;
    return {
      label: '折扣券',
      short,
      bracketed: `（${short}）`,
      shopCard: short,
      figure,
      unit: '折',
      condition: '全场',
    };
  }
  return NO_WORDING;
}
