/** Names that only the host knows, as screens or as named pages, with the route of the layer that each one shows. */
export const COUNTERPARTS: Record<string, string> = {
  AddProduct: 'PublishProduct',
  CreateSquare: 'PublishFeed',
  CycleDetail: 'FeedDetail',
  EditProduct: 'PublishProduct',
  feedDetail: 'GalleryDetail',
  GallerySearchResult: 'GallerySearchTab',
  HotCommentToFeedDetail: 'FeedDetail',
  MyCollections: 'MyCollection',
  TouristLogin: 'Cover',
  UserEdit: 'UserSettingRN',

  // The pages of `JSActivity.go` and `Logout.push`.
  aboutUs: 'AboutUs',
  blackList: 'BlackList',
  logoutApply: 'LogoutApply',
  setting: 'PersonalSet',
  topicDetail: 'TopicList',
};

/** A counterpart takes the parameters as they come, except the work form, which takes its record as text. */
export const counterpartParams = (name: string, params: unknown) =>
  name === 'EditProduct' ? { data: JSON.stringify(params) } : params;
