/*
 * Stands for sharing and for login by outside accounts. Both open a sheet and follow the same
 * pattern: closing it rejects with the code "cancel", the failure choice rejects with a failure
 * code, and another choice resolves. The public methods differ only in the platforms or the
 * provider that they pass in.
 */
import type { ShareLink, SharePlatform, ThirdAccount, UMSocialModule } from '@/app/host/modules/social';
import { personas } from '../../seed/personas';
import type { HostCore } from '../HostCore';
import { choose } from '../sheets/prompts';
import { always, hostFailure } from './answers';

const SHARE_TARGETS: Record<SharePlatform, string> = {
  1: '微信好友',
  2: '朋友圈',
  4: 'QQ好友',
  5: 'QQ空间',
  0: '新浪微博',
};
const PROVIDERS = { weixin: '微信', qq: 'QQ', weibo: '微博', apple: 'Apple' };
/**
 * One entry serves both sheets, and its value is compared after the choice, so no platform or
 * owner may use "failed" as its value.
 */
const FAILURE = { label: '模拟失败', value: 'failed', destructive: true };

export function createSocial(core: HostCore): UMSocialModule {
  async function share(platforms: SharePlatform[], link: Partial<ShareLink> = {}) {
    const chosen = await choose<string>(core, {
      title: '分享',
      subject: { picture: link.img_url, headline: link.title, lines: [link.desc, link.link_url] },
      choices: [...platforms.map((value) => ({ label: `分享到${SHARE_TARGETS[value]}`, value })), FAILURE],
    });
    if (chosen === undefined) throw hostFailure('cancel', '分享已取消');
    // The code carries the first platform offered, not one the user picked: a failed shareWeb
    // reports "failed#1".
    if (chosen === FAILURE.value) throw hostFailure(`failed#${platforms[0]}`, '分享失败');
    return chosen;
  }

  async function signIn(provider: keyof typeof PROVIDERS) {
    const owner = await choose(core, {
      title: `${PROVIDERS[provider]}授权登录`,
      choices: [
        { label: '使用已绑定的账号', value: personas.fan.userId },
        { label: '使用新账号', value: 'new' },
        FAILURE,
      ],
    });
    if (owner === undefined) throw hostFailure('cancel', '授权已取消');
    if (owner === FAILURE.value) throw hostFailure('failed', '授权失败');

    // The id names the bound user, so that the stand-in server can tell whose it is.
    const openid = `${provider}-${owner}`;
    // Apple's account has an identity token and no profile, so a name or picture cannot be relied
    // on there. The others repeat the id as uid; a new account by weixin has "weixin-new" in both.
    const account: ThirdAccount =
      provider === 'apple'
        ? { openid, identityToken: 'sandbox' }
        : {
            uid: openid,
            openid,
            name: '小满',
            gender: '女',
            iconurl: `${core.origin}/cdn/avatar-7`,
            accessToken: 'sandbox',
          };
    return JSON.stringify(account);
  }

  return {
    share: (platform, link) => share([platform], link),
    shareWeb: (link) => share(['1', '2', '4', '0'], link),
    sharePYQ: (link) => share(['2'], link),
    shareWeiXin: (link) => share(['1'], link),
    shareMinWeiXin: (link) => share(['1'], link),
    // This call names its fields differently, so they are mapped to the link's names before the
    // sheet reads them.
    shareWXHYAndPYQ: ({ title, content, sharedURL, shareImg }) =>
      share(['1', '2'], { title, desc: content, link_url: sharedURL, img_url: shareImg }),
    weixinAuth: () => signIn('weixin'),
    qqAuth: () => signIn('qq'),
    weiboAuth: () => signIn('weibo'),
    appleAuth: () => signIn('apple'),
    isWechatInstall: always('1'),
    isQQInstall: always('1'),
    isSinaInstall: always('1'),
    isAppleLogin: always('1'),
  };
}
