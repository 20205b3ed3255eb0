import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';

type Params = Record<string, unknown>;

/** A route that takes the parameters as they come, or a function that gives the route and its parameters. */
type Counterpart = string | ((params: Params, user: UserInfo) => [route: string, params?: object]);

const webPage: Counterpart = ({ url, title }) => ['WebView', { uri: url, title }];

const ownPosts = ({ userId }: UserInfo): [string, object] => ['User', { userId, isMine: '1', isCircle: '1' }];

/** Names that only the host knows, as screens or as named pages, with the route of the layer that each one shows. */
const COUNTERPARTS: Record<string, Counterpart> = {
  AddGallery: 'PublishGallery',
  AddProduct: 'PublishProduct',
  CreateSquare: 'PublishFeed',
  CycleDetail: 'FeedDetail',
  EditProduct: (product) => ['PublishProduct', { data: JSON.stringify(product) }],
  fanShow: 'RNFansShow',
  feedDetail: 'GalleryDetail',
  GallerySearchResult: 'GallerySearchTab',
  HotCommentToFeedDetail: 'FeedDetail',
  ListMaterial: ({ tag }) => ['GallerySearchTab', { searchContent: tag }],
  listRecommendTattooer: 'TattooersWrapper',
  MyCollections: 'MyCollection',
  MyFeeds: (_, user) => (isTattoo(user) ? ownPosts(user) : ['MineQuestions']),
  NativeWebView: webPage,
  NearbyTattooists: 'TattooersWrapper',
  NewCommodityTag: 'GalleryCate',
  QuestionListFeed: 'QuestionsWrapper',
  TattooProducts: ({ userId }) => ['User', { userId, showWorks: '1' }],
  TouristLogin: 'Cover',
  UserEdit: 'UserSettingRN',
  UserFeeds: (_, user) => ownPosts(user),
  webViewArticle: webPage,

  // The pages of `JSActivity.go` and `Logout.push`.
  aboutUs: 'AboutUs',
  blackList: 'BlackList',
  logoutApply: 'LogoutApply',
  setting: 'PersonalSet',
  topicDetail: 'TopicList',
  topicList: 'CircleClassify',
};

export function counterpartOf(name: string, params: unknown, user: UserInfo = {}) {
  const counterpart = COUNTERPARTS[name];
  if (typeof counterpart !== 'function') return counterpart ? { name: counterpart, params } : undefined;
  const [route, routeParams] = counterpart((params ?? {}) as Params, user);
  return { name: route, params: routeParams };
}
