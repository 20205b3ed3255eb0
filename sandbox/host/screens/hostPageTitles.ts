/** The host's own pages that no route of the layer can stand for. */
export const HOST_PAGE_TITLES: Record<string, string> = {
  AddGalleryFinish: '投稿成功',
  BaiDuMapMarker: '店铺位置',
  BannerPage: '推广',
  bindThird: '账号绑定',
  ChatHistory: '聊天记录',
  FanMarketNeedKnow: '购物须知',
  jishiqi: '纹身计时器',
  MarketNeedKnow: '购物须知',
  OrderInfoNoCommodity: '预约订单',
  Scanner: '扫一扫',
  SystemSettings: '手机设置',
  WebViewDebug: '网页调试',
  youZanKeTang: '在线课堂',
};
