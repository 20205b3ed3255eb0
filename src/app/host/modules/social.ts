export interface ShareLink {
  title: string;
  img_url: string;
  link_url: string;
  desc: string;
}

export interface WeChatShare {
  title?: string;
  content?: string;
  sharedURL?: string;
  shareImg?: string;
}

/** "0" Weibo, "1" a WeChat friend, "2" WeChat moments, "4" QQ, "5" Qzone. */
export type SharePlatform = '0' | '1' | '2' | '4' | '5';

/** What an outside sign-in answers, as JSON text. Apple gives `openid` and `identityToken` only. */
export interface ThirdAccount {
  uid?: string;
  openid?: string;
  iconurl?: string;
  name?: string;
  /** "男" or "女". */
  gender?: string;
  accessToken?: string;
  identityToken?: string;
}

/** A share answers the platform shared to. A failure's `code` is the error, or the error, "#" and the platform. */
export interface UMSocialModule {
  share(platform: SharePlatform, link: ShareLink): Promise<string>;
  shareWeb(link?: ShareLink): Promise<string>;
  sharePYQ(link: ShareLink): Promise<string>;
  shareWeiXin(link: ShareLink): Promise<string>;
  shareMinWeiXin(link: ShareLink): Promise<string>;
  shareWXHYAndPYQ(share: WeChatShare): Promise<string>;
  weixinAuth(): Promise<string>;
  qqAuth(): Promise<string>;
  weiboAuth(): Promise<string>;
  appleAuth(): Promise<string>;
  /** These four are iOS only and answer "1" or "0". */
  isWechatInstall(): Promise<string>;
  isQQInstall(): Promise<string>;
  isSinaInstall(): Promise<string>;
  isAppleLogin(): Promise<string>;
}
