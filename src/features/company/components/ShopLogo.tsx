/*
 * Draws a shop's logo with `DefaultShopLogo` as its fallback; at size 96 the default radius is 48,
 * a full circle.
 */
import { DefaultShopLogo } from '@/assets/placeholders/DefaultShopLogo';
import { Avatar } from '@/components/uiKit';

interface Props {
  source?: string;
  size: number;
  /** Round without it. */
  radius?: number;
}

export function ShopLogo({ source, size, radius = size / 2 }: Props) {
  return (
    <Avatar source={source} diameter={size} defSource={DefaultShopLogo} style={{ borderRadius: radius }} />
  );
}
