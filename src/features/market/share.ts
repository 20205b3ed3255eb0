import { UMSocial } from '@/app/host/UMSocial';
import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';
import { settings } from '@/app/settings/settings';
import type { MarketCommodity, MarketSku } from './types';

function share(title: string | undefined, img_url: string | undefined, path: string) {
  const link_url = `${settings.marketWebUrl}/${path}`;
  void UMSocial.shareWeb({ title, desc: '大批正品器材正在秒杀、返现中', img_url, link_url });
}

export function shareSku({ _id, title, pic }: MarketSku, user: UserInfo) {
  const edition = isTattoo(user) ? '' : `${settings.marketFanSegment}/`;
  share(title, pic?.[0], `${edition}#!/product/0/${encodeURIComponent(_id)}`);
}

export const shareSeckills = ({ pic }: MarketCommodity) => share('限时秒杀', pic, '#!/seckills');
