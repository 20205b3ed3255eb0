/*
 * Maps names that the host knows to routes of the layer, adapting the parameters where the two
 * sides differ. `Screens` looks a name up whenever it creates a stack entry, and uses the result
 * only if that route is registered; otherwise the entry keeps its own name and parameters.
 */
import type { UserInfo } from '@/app/records/user';
import { isFan } from '@/app/roles';
import { ids } from '../seed/ids';

type Params = Record<string, unknown>;

/** A route that takes the parameters as they come, or a function that gives the route and its parameters. */
type Counterpart = string | ((params: Params, user: UserInfo) => [route: string, params?: object]);

const webPage: Counterpart = ({ url, title }) => ['WebView', { uri: url, title }];

/**
 * Builds an entry that ignores the caller's parameters and passes a fixed `type`, so several names
 * can share one route.
 */
const goodsList =
  (type: string): Counterpart =>
  () => ['MarketProducts', { type }];

/**
 * The id comes from the held user, not from the caller. Without a user it is undefined, and the
 * key vanishes when the entry is copied as JSON.
 */
const ownPosts = ({ userId }: UserInfo): [string, object] => ['User', { userId, isMine: '1', isCircle: '1' }];

/** Names that only the host knows, as screens or as named pages, with the route of the layer that each one shows. */
const COUNTERPARTS: Record<string, Counterpart> = {
  AddGallery: 'PublishGallery',
  AddProduct: 'PublishProduct',
  CalendarHome: 'Calendar',
  Company: ({ _id }) => ['RNShop', { companyId: _id }],
  CreateSquare: 'PublishFeed',
  CycleDetail: 'FeedDetail',
  // The whole parameter object travels as JSON text under the single key `data`.
  EditProduct: (product) => ['PublishProduct', { data: JSON.stringify(product) }],
  fanShow: 'RNFansShow',
  feedChosen: () => ['RNGallery', { tabIndex: 3 }],
  feedDetail: 'GalleryDetail',
  GallerySearchResult: 'GallerySearchTab',
  healthExamination: (_, { userId }) => ['User', { userId, isMine: '1', showExam: '1' }],
  HotCommentToFeedDetail: 'FeedDetail',
  job: 'JobsWrapper',
  JSh5SourceView: 'RecommendTraining',
  ListMaterial: ({ tag }) => ['GallerySearchTab', { searchContent: tag }],
  listRecommendTattooer: 'TattooersWrapper',
  MSDetailOld: 'MSDetail',
  MSPicturesBrowser: 'PicturesBrowser',
  MarketFreeDeliver: goodsList('freeDeliver'),
  MarketHasBack: 'MarketHome',
  MarketHot: goodsList('hotGoods'),
  MarketKeFu: () => ['Chat', { userId: ids.users.customerService, nickname: '商城客服' }],
  MarketNoviciate: goodsList('noviciate'),
  // A route without parameters: the one-element tuple leaves them undefined, whatever the caller
  // sent.
  MarketOrder: (_, user) => [isFan(user) ? 'FanMyOrdersWrapper' : 'OrdersWrapper'],
  // Turns the query of `path` into parameters: `list?type=hot&page=2` gives `{ type: 'hot', page:
  // '2' }`, with text values. Without a question mark the second part is undefined and the result
  // is an empty object.
  MarketPathLink: ({ path }) => [
    'MarketProducts',
    Object.fromEntries(new URLSearchParams(String(path).split('?')[1])),
  ],
  MarketPromotion: goodsList('salePromotion'),
  MarketRebate: goodsList('rebate'),
  MyCollections: 'MyCollection',
  MyFeeds: 'MyFeedsWrapper',
  NativeWebView: webPage,
  NearbyTattooists: 'TattooersWrapper',
  NewCommodityTag: 'GalleryCate',
  QuestionListFeed: 'QuestionsWrapper',
  SecondHandSend: 'PublishSecondHand',
  tattooPreferentialList: 'SalesTattooList',
  TopicDetail: 'TopicList',
  ShopApprove: 'CompanyApprove',
  SignTattoo: 'SignExplain',
  SpecialPriceChat: ({ userId, nickname }) => ['Chat', { userId, nickname }],
  TattooProducts: ({ userId }) => ['User', { userId, showWorks: '1' }],
  ToSkillApprove: 'SkillApprove',
  TouristLogin: 'Cover',
  UserEdit: 'UserSettingRN',
  UserFeeds: (_, user) => ownPosts(user),
  wenshenketang: 'HomeTab',
  // An `_id` wins over a `url`: the address is used only when there is no id.
  webViewArticle: ({ _id, url, title }) =>
    _id ? ['WebBridge', { feedId: _id }] : ['WebView', { uri: url, title }],

  // The pages of `JSActivity.go` and `Logout.push`.
  aboutUs: 'AboutUs',
  blackList: 'BlackList',
  kefu: ({ userId, userName }) => ['Chat', { userId, nickname: userName }],
  logoutApply: 'LogoutApply',
  setting: 'PersonalSet',
  topicDetail: 'TopicList',
  topicList: 'CircleClassify',
};

export function counterpartOf(name: string, params: unknown, user: UserInfo = {}) {
  const counterpart = COUNTERPARTS[name];
  // A plain route passes the parameters on untouched, null included. An unknown name gives
  // undefined, which tells the caller to keep the name as it is.
  if (typeof counterpart !== 'function') return counterpart ? { name: counterpart, params } : undefined;
  // The functions destructure their argument, so null or undefined parameters become an empty
  // object first. The default for `user` does the same for a signed-out user.
  const [route, routeParams] = counterpart((params ?? {}) as Params, user);
  return { name: route, params: routeParams };
}
