import type { Company } from '../records/company';
import type { Feed } from '../records/feed';
import type { Product } from '../records/product';

/** Screens that only the host has, with the parameters that this layer sends them. */
export interface HostRouteParams {
  AddGallery: undefined;
  AddGalleryFinish: undefined;
  AddProduct: undefined;
  /** iOS gets the coordinates joined by "|"; Android gets the shop's record, as JSON text. */
  BaiDuMapMarker: { location?: string; cityName?: string; address?: string } | Company;
  bindThird: { from?: string } | undefined;
  CalendarHome: undefined;
  /** The earlier history of the host's chat with that user. */
  ChatHistory: { userId: string; nickname?: string };
  Company: { _id: string };
  /** The player of a lesson. `chapterIndex` counts from 0. */
  CourseDetail: { _id: string; chapterIndex: number };
  /** The publish form with a circle, given as JSON text. `isFrom` is 1 from that circle's page. */
  CreateSquare: { topic: string; isFrom?: number };
  CycleDetail: Feed | { data: Feed };
  EditProduct: Product;
  FanMarketNeedKnow: undefined;
  fanShow: undefined;
  feedChosen: undefined;
  feedDetail: { _id: string; isFrom: string };
  GallerySearchResult: { searchContent: string };
  healthExamination: undefined;
  HotCommentToFeedDetail: { _id: string; commentId?: string; needScrollToIndex: boolean };
  jishiqi: undefined;
  /** The jobs board, on its tab 0 (recruitment) or 1 (job wishes). */
  job: { index?: number } | undefined;
  JSh5SourceView: undefined;
  ListMaterial: { tag: string };
  listRecommendTattooer: { region: string };
  MainFans: undefined;
  MainTattooer: undefined;
  MarketFreeDeliver: undefined;
  MarketHasBack: undefined;
  MarketKeFu: undefined;
  MarketHot: undefined;
  MarketNeedKnow: undefined;
  MarketNoviciate: undefined;
  MarketOrder: undefined;
  MarketPathLink: { path?: string };
  MarketPromotion: undefined;
  MarketRebate: undefined;
  MSDetailOld: { _id: string };
  /** Shows and saves a free manuscript's pictures, given as the JSON text of a list. */
  MSPicturesBrowser: { imageUrls: string; _id: string; usedAdCard: number };
  MyCollections: undefined;
  MyFeeds: undefined;
  NativeWebView: { title?: string; content?: string; url?: string };
  NewCommodityTag: undefined;
  /** A booked tattoo. iOS gets its record as JSON text; Android its id, and whether the viewer is the customer. */
  OrderInfoNoCommodity: { order: string } | { orderId?: string; isFans: boolean };
  QuestionListFeed: undefined;
  ShopApprove: undefined;
  showNativeVideo: { path: string };
  SignTattoo: undefined;
  /** The form for a second-hand post. */
  SecondHandSend: { needFire?: boolean };
  tattooPreferentialList: undefined;
  /** The chat with an offer's seller. `map` is the offer's card: a record on iOS, its JSON text on Android. */
  SpecialPriceChat: { userId: string; nickname?: string; map: object | string };
  TattooProducts: { userId: string };
  /** The query of a system message's link. */
  TopicDetail: Record<string, string>;
  ToSkillApprove: undefined;
  TouristLogin: undefined;
  UserEdit: undefined;
  UserFeeds: undefined;
  webViewArticle: {
    url?: string;
    _id?: string;
    title?: string;
    img?: string;
    image_urls?: (string | undefined)[];
  };
  wenshenketang: undefined;
  youZanKeTang: undefined;
}
