/*
 * Shares content and signs users in through the host's social module. A share first has its
 * missing fields filled by `toLink`, then `runShare` turns the outcome into a record; a sign-in
 * goes through `signIn`, which parses the host's JSON and maps the account. Both read failures
 * with `readFailure`, so callers test `isOk` instead of catching. The install checks stand outside
 * this and can reject.
 */
import { isIOS } from '@/platform/os';
import { hostModule } from './hostModule';
import type { ShareLink, SharePlatform, ThirdAccount, WeChatShare } from './modules/social';

/**
 * Null is allowed because server records may carry it; `toLink` treats it like a missing field.
 */
export type ShareRecord = { [Field in keyof ShareLink]?: string | null };

export interface ShareResult {
  isOk: boolean;
  /**
   * The host's answer after a success; after a failure, the second part of a two-part code, if
   * there is one.
   */
  platform?: string;
  error?: string;
  msg?: string;
}

export interface ThirdAuthData {
  uid?: string;
  openId?: string;
  avatar?: string;
  nickname?: string;
  /** "0" female, "1" male, "-1" unknown. */
  gender?: string;
  accessToken?: string;
  /** Apple only, which gives nothing else but `openId`. */
  identityToken?: string;
}

export type ThirdAuthResult =
  { isOk: true; data: ThirdAuthData } | { isOk: false; error?: string; msg: string };

const host = () => hostModule('UMSocial');

/**
 * Copes with a rejection of null or undefined, which gives two undefined fields. A numeric code
 * becomes text, 2009 turning into "2009", so that it can be split later.
 */
function readFailure(failure: unknown) {
  const { code, message } = (failure ?? {}) as { code?: string | number | null; message?: string };
  return { code: code?.toString(), message };
}

/**
 * Only null and undefined are replaced; an empty title or description goes out empty.
 */
function toLink({ title, img_url, link_url, desc }: ShareRecord): ShareLink {
  return {
    title: title ?? '分享默认标题',
    img_url: img_url ?? '',
    link_url: link_url ?? '',
    desc: desc ?? '分享默认描述',
  };
}

/**
 * Takes a function rather than a promise, so that a throw while finding the module or starting the
 * call also ends up in the record.
 */
async function runShare(ask: () => Promise<string>): Promise<ShareResult> {
  try {
    return { isOk: true, platform: await ask() };
  } catch (failure) {
    const { code, message } = readFailure(failure);
    // "2009#qq" gives the error "2009" and the platform "qq"; "2009" alone gives no platform.
    // Without a code both stay undefined.
    const parts = code?.split('#') ?? [];
    return {
      isOk: false,
      error: parts[0],
      platform: parts.length === 2 ? parts[1] : undefined,
      msg: message,
    };
  }
}

/**
 * Each id stands in for the other when it is missing or empty, so both are filled if the host gave
 * either. A gender other than the two known words, or none, becomes "-1".
 */
function toProfile({ uid, openid, iconurl, name, gender, accessToken }: ThirdAccount): ThirdAuthData {
  return {
    uid: uid || openid,
    openId: openid || uid,
    avatar: iconurl,
    nickname: name,
    gender: gender === '女' ? '0' : gender === '男' ? '1' : '-1',
    accessToken,
  };
}

/**
 * Parsing and mapping happen inside the `try`, so an unreadable answer becomes a failure record as
 * well.
 */
async function signIn(ask: () => Promise<string>, toData = toProfile): Promise<ThirdAuthResult> {
  try {
    return { isOk: true, data: toData(JSON.parse(await ask())) };
  } catch (failure) {
    const { code, message } = readFailure(failure);
    return { isOk: false, error: code, msg: message ?? '' };
  }
}

/**
 * "1" becomes 1, and text that does not start with a number becomes NaN, which counts as false
 * like 0.
 */
const toWholeNumber = async (answer: Promise<string>) => Number.parseInt(await answer, 10);

/** Shares and sign-ins never fail: they answer a record with `isOk`. */
export const UMSocial = {
  share: (platform: SharePlatform, record: ShareRecord) =>
    runShare(() => host().share(platform, toLink(record))),
  shareWeb: (record: ShareRecord) => runShare(() => host().shareWeb(toLink(record))),
  sharePYQ: (record: ShareRecord) => runShare(() => host().sharePYQ(toLink(record))),
  /** `shareType` 0 shares a web link, any other a mini-program page. */
  shareWeiXin: ({ shareType = 0, ...record }: ShareRecord & { shareType?: number }) =>
    runShare(() =>
      shareType === 0 ? host().shareWeiXin(toLink(record)) : host().shareMinWeiXin(toLink(record)),
    ),
  // Sent as it is, without the defaults that `toLink` fills in.
  shareWXHYAndPYQ: (share: WeChatShare) => runShare(() => host().shareWXHYAndPYQ(share)),

  weixinAuth: () => signIn(() => host().weixinAuth()),
  qqAuth: () => signIn(() => host().qqAuth()),
  weiboAuth: () => signIn(() => host().weiboAuth()),
  // Has its own mapping, since `toProfile` would drop the identity token.
  appleAuth: () =>
    signIn(
      () => host().appleAuth(),
      ({ openid, identityToken }) => ({ openId: openid, identityToken }),
    ),

  // Only iOS is asked, and answers a number where Android answers true: test for truthiness, not
  // for `=== true`.
  isWechatInstall: async () => (isIOS ? toWholeNumber(host().isWechatInstall()) : true),
  isQQInstall: async () => (isIOS ? toWholeNumber(host().isQQInstall()) : true),
  isSinaInstall: async () => (isIOS ? toWholeNumber(host().isSinaInstall()) : true),
  isAppleLogin: async () => (isIOS ? toWholeNumber(host().isAppleLogin()) : false),

  /** Provokes a native crash, to try out the crash reporting. */
  testCrash: async () => host().shareWeb(),
};
