import type { StyleProp, ViewStyle } from 'react-native';

import { BadgeLabel } from './BadgeLabel';

type Props = {
  shop: {
    v?: number | boolean;
    company_sign?: number | boolean;
    company_sign_status?: number;
    certification_status?: number;
  };
  height?: number;
  style?: StyleProp<ViewStyle>;
};

/** The label after an approved shop's name: signed or only approved, with its term of 3 or 5 years. */
export function ShopBadge({ shop, height, style }: Props) {
  if (!shop.v) return null;
  const standing = shop.company_sign ? 'signedShop' : 'shopApproval';
  const years = shop.company_sign ? shop.company_sign_status : shop.certification_status;
  const kind = years === 3 || years === 5 ? (`${standing}${years}` as const) : standing;
  return <BadgeLabel kind={kind} height={height} style={style} />;
}
