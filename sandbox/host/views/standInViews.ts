/*
 * Maps the names of native views to the components drawn in their place. The house ads are built
 * here as the module loads, so each name keeps one component type and its view is not remounted on
 * a redraw. `ComponentType<never>` lets components with different props share the table; in return
 * the compiler cannot tell which props belong to a name, and whoever looks one up must pass the
 * right ones.
 */
import type { ComponentType } from 'react';
import { ChatInput, PublishFeedInput } from './ChatInput';
import { HomeBanner } from './home/HomeBanner';
import { HomeNotices } from './home/HomeNotices';
import { HomeFanShows, HomeOffers } from './home/strips';
import { houseBanner, houseListAd } from './HouseAd';
import { DetailPlayer, PlainPlayer } from './VideoPlayers';

/** What the stand-in host draws for each native view, by the view's name. */
export const standInViews: Record<string, ComponentType<never>> = {
  RCTAdBannerView: houseBanner({ campaign: 'aftercare' }),
  RCTAdExpressMarqueeView: houseListAd({ campaign: 'aftercare', tall: true }),
  RCTAdExpressView: houseBanner({ campaign: 'aftercare', tall: true }),
  // Draws nothing, yet the name still resolves to a component.
  RCTAdRichText: () => null,
  RCTAdUpTextDownImageView: houseListAd({ campaign: 'artists', tall: true }),
  RCTAdVideoPlayerDetail: DetailPlayer,
  RCTAdVideoPlayerView: PlainPlayer,
  RCTChatInputView: ChatInput,
  RCTGDTAdBannerView: houseBanner({ campaign: 'manuscripts' }),
  RCTGDTAdExpressMarqueeView: houseListAd({ campaign: 'manuscripts', tall: true }),
  RCTGDTAdUpTextDownImageView: houseListAd({ campaign: 'manuscripts', tall: true }),
  RCTGMAdBannerView: houseBanner({ campaign: 'artists' }),
  RCTHomeBannerView: HomeBanner,
  RCTHomeFanShowView: HomeFanShows,
  RCTHomeSpecialTattooView: HomeOffers,
  RCTNoticesView: HomeNotices,
  RCTPublishFeedChatInputView: PublishFeedInput,
};
