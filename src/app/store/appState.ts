import type { AdOnOff } from '../ads/adSlots';
import type { Flag, Id } from '../records/common';
import type { InterLocution } from '../records/interLocution';
import type { PictureSet } from '../records/pictureSet';
import type { Topic } from '../records/topic';
import type { UserInfo } from '../records/user';

/** Switches and customer-service accounts that the host fetches from the server. */
export interface AppSetting {
  /** 1 switches on the record of the feeds that users saw. */
  visitFeedListStatistics?: number;
  /** 1 shows signed-in users the same-city tab. */
  showCityCircles?: number;
  /** 1 reopens the guide for users whose profile is incomplete. */
  prefectInformation?: number;
  /** The version of the server's emoji table. */
  emojiIteration?: string;
  /** Not 0 while an app store reviews the app. */
  submitReview?: number;
  /** 1 while ad-free cards are offered. */
  freeAdAction?: number;
  /** 1 while store-coupon activities run. */
  companyActivity?: number;
  /** Fans see the craft badge too. */
  isShowHandicraftV?: Flag;
  /** Handed unread to the host's app-store opener. */
  androidAppStoreExtra?: string;
  /** The WeChat id of customer service. */
  kefuWX?: string;
  /** The user id of customer service's chat account. */
  kefuNumber?: Id;
  /** The WeChat id for questions on the classroom. */
  ketangKefuWX?: string;
  /** The WeChat id for questions on selling manuscripts. */
  freeManuscriptWX?: string;
  /** The WeChat id for questions on certification. */
  signTattooistKefuWx?: string;
  /** The phone number of the same desk. */
  signTattooistKefuPhone?: string;
  /** The WeChat id for questions on special-price tattoos. */
  specialTattooWxNum?: string;
  /** The WeChat id of the equipment market's customer service. */
  rivuvKefuWx?: string;
  /** The WeChat id of the sticker shop's customer service. */
  fanShopKefuWX?: string;
  /** The WeChat id for questions on contests, and wherever a screen has none of its own. */
  workVoteWxNum?: string;
}

/** A recommendation that a community list splices between its posts. */
export interface RecommendBlock {
  /** The list: 0 selection, 1 hot, 2 latest, 3 following. */
  circleLocation?: number;
  /** The row at which it goes. */
  position?: number;
}

/** The host's global state. Every key may be missing, and all are until the first read. */
export interface AppState {
  userInfo?: UserInfo;
  setting?: AppSetting;
  adOnOff?: AdOnOff;
  /** The hot circles. */
  circleTopics?: Topic[];
  commonTopics?: RecommendBlock & { recommendList?: Topic[] };
  pictureSetRecommendList?: RecommendBlock & { recommendList?: PictureSet[] };
  feedRecommendInterLocution?: RecommendBlock & Partial<InterLocution>;
  feedRecommendTopic?: RecommendBlock;
  feedRecommendList?: RecommendBlock;
  /** 1 shows tourists the same-city tab. */
  showCityCircles?: number;
  /** Stands in for the setting of this name while there is no `setting`. */
  companyActivity?: number;
  /** Goes before the setting of this name. */
  emojiIteration?: string;
  /** 1 asks the user to confirm the bound phone number. */
  showConformPhone?: number;
  fanShopMode?: number;
  /** 1 asks a shop owner to confirm the shop's address. */
  companyLocationUpdateRemind?: number;
}

export interface State {
  app: AppState;
}
