/** The host's own pages that no route of the layer can stand for. */
export const HOST_PAGE_TITLES: Record<string, string> = {
  AddGalleryFinish: '投稿成功',
  BannerPage: '推广',
  bindThird: '账号绑定',
  Scanner: '扫一扫',
  SystemSettings: '手机设置',
  WebViewDebug: '网页调试',
};
