/** Names that only the host knows, as screens or as named pages, with the route of the layer that each one shows. */
export const COUNTERPARTS: Record<string, string> = {
  AddProduct: 'PublishProduct',
  CreateSquare: 'PublishFeed',
  CycleDetail: 'FeedDetail',
  EditProduct: 'PublishProduct',
  fanShow: 'RNFansShow',
  feedDetail: 'GalleryDetail',
  GallerySearchResult: 'GallerySearchTab',
  HotCommentToFeedDetail: 'FeedDetail',
  MyCollections: 'MyCollection',
  NativeWebView: 'WebView',
  TouristLogin: 'Cover',
  UserEdit: 'UserSettingRN',
  webViewArticle: 'WebView',

  // The pages of `JSActivity.go` and `Logout.push`.
  aboutUs: 'AboutUs',
  blackList: 'BlackList',
  logoutApply: 'LogoutApply',
  setting: 'PersonalSet',
  topicDetail: 'TopicList',
};

/** Most counterparts take the parameters as they come. */
export function counterpartParams(name: string, params: unknown) {
  if (name === 'EditProduct') return { data: JSON.stringify(params) };
  if (COUNTERPARTS[name] !== 'WebView') return params;
  const { url, title } = (params ?? {}) as { url?: string; title?: string };
  return { uri: url, title };
}
