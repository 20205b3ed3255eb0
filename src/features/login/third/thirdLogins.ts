import { useEffect, useState } from 'react';
import { UMSocial, type ThirdAuthResult } from '@/app/host/UMSocial';
import { isLocalFailure } from '@/app/http/response';
import { LatestRequest } from '@/app/LatestRequest';
import { useNav, type ScreenNav } from '@/app/navigation/ScreenNav';
import { store } from '@/app/store/store';
import { toastError, toastFailure } from '@/app/toast';
import type { SocialKind } from '@/assets/social/SocialIcon';
import { useBusEventOnTop, useLifetime } from '@/components/hooks';
import { thirdLogin } from '../actions';
import { enterApp, ownHome } from '../enterApp';
import { NO_ACCOUNT, ThirdType } from '../types';

export interface Provider {
  /** One of `ThirdType`. */
  type: number;
  icon: SocialKind;
  label: string;
  isAvailable: () => Promise<number | boolean>;
  authorize: () => Promise<ThirdAuthResult>;
}

export interface ThirdLoginProps {
  /** Asked before a sign-in starts; false holds it back. */
  preproccess?: (loginType: number) => boolean;
}

// prettier-ignore
const PROVIDERS: Provider[] = [
  { type: ThirdType.weChat, icon: 'wechat', label: '微信登录', isAvailable: UMSocial.isWechatInstall, authorize: UMSocial.weixinAuth },
  { type: ThirdType.qq, icon: 'qq', label: 'QQ登录', isAvailable: UMSocial.isQQInstall, authorize: UMSocial.qqAuth },
  { type: ThirdType.weibo, icon: 'weibo', label: '微博登录', isAvailable: UMSocial.isSinaInstall, authorize: UMSocial.weiboAuth },
  { type: ThirdType.apple, icon: 'apple', label: 'Apple登录', isAvailable: UMSocial.isAppleLogin, authorize: UMSocial.appleAuth },
];

async function findAvailable() {
  const available: Provider[] = [];
  for (const provider of PROVIDERS) {
    if (await provider.isAvailable().catch(() => false)) available.push(provider);
  }
  return available;
}

async function signInWith(nav: ScreenNav, { type, authorize }: Provider, isCurrent: () => boolean) {
  const auth = await authorize();
  if (!isCurrent()) return;
  if (!auth.isOk) return toastError(auth.msg);

  const info = { ...auth.data, type };
  const res = await store.asyncDispatch(thirdLogin(info));
  if (res.isOk) enterApp(nav, ownHome(), '登录成功！');
  else if (res.data.code === NO_ACCOUNT) nav.push('Guide', { isThird: true, info });
  else if (isLocalFailure(res)) toastFailure(res);
}

/** The outside accounts that this device offers, and the sign-in, which `event` starts too. */
export function useThirdLogins(event: 'loginByType' | 'coverLoginByType', { preproccess }: ThirdLoginProps) {
  const nav = useNav();
  const lifetime = useLifetime();
  // The other app may answer after the user has signed in by another way, or on another's behalf.
  const [attempts] = useState(() => new LatestRequest(lifetime));
  const [providers, setProviders] = useState<Provider[]>([]);
  useEffect(() => void findAvailable().then(setProviders), []);

  const signIn = (loginType: number) => {
    const provider = PROVIDERS.find(({ type }) => type === loginType);
    if (provider && (preproccess?.(loginType) ?? true)) void signInWith(nav, provider, attempts.begin());
  };
  useBusEventOnTop(event, signIn);

  return { providers, signIn, attempts };
}
