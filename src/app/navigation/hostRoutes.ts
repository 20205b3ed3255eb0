import type { Feed } from '../records/feed';
import type { Product } from '../records/product';

/** Screens that only the host has, with the parameters that this layer sends them. */
export interface HostRouteParams {
  AddGallery: undefined;
  AddGalleryFinish: undefined;
  AddProduct: undefined;
  bindThird: { from?: string } | undefined;
  CalendarHome: undefined;
  Company: { _id: string };
  /** The publish form with a circle, given as JSON text. `isFrom` is 1 from that circle's page. */
  CreateSquare: { topic: string; isFrom?: number };
  CycleDetail: Feed | { data: Feed };
  EditProduct: Product;
  fanShow: undefined;
  feedDetail: { _id: string; isFrom: string };
  GallerySearchResult: { searchContent: string };
  healthExamination: undefined;
  HotCommentToFeedDetail: { _id: string; commentId?: string; needScrollToIndex: boolean };
  jishiqi: undefined;
  job: undefined;
  JSh5SourceView: undefined;
  ListMaterial: { tag: string };
  listRecommendTattooer: { region: string };
  MainFans: undefined;
  MainTattooer: undefined;
  MarketHasBack: undefined;
  MarketOrder: undefined;
  MSDetailOld: { _id: string };
  MyCollections: undefined;
  MyFeeds: undefined;
  NativeWebView: { title?: string; content?: string; url?: string };
  NewCommodityTag: undefined;
  QuestionListFeed: undefined;
  TattooProducts: { userId: string };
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
}
