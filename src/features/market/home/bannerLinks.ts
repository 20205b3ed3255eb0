import { EventBus } from '@/app/eventBus';
import { navigation } from '@/app/navigation/navigation';
import { openMembership } from '../membership';
import type { MarketBanner } from '../types';

const BannerType = { marketPage: 2, webPage: 3 } as const;
const CHANNEL_MARKER = 'rivuv_channel_tab';

/** The membership hub, or whatever the host makes of the path. */
export function openMarketBanner({ type, url }: MarketBanner) {
  if (type === BannerType.marketPage && url === 'membership') openMembership();
  else navigation.push('MarketPathLink', { path: url });
}

/** On the home a banner may also name a web page or a channel. */
export function openHomeBanner(banner: MarketBanner) {
  const { type, url = '' } = banner;
  if (type === BannerType.webPage) navigation.push('WebView', { uri: url });
  else if (type === BannerType.marketPage && url.includes(CHANNEL_MARKER))
    EventBus.fire('MarketTabChange', { thenIndex: url });
  else openMarketBanner(banner);
}
