/*
 * Login by phone number and the account menu, played out in sheets instead of native code. The
 * login offers one registered and one unregistered number, and answers with a text that carries
 * the chosen number. The account menu sends its calls on to the shared host core and keeps a cache
 * size of its own, which clearing sets to zero.
 */
import type { LogoutModule, UMOneKeyLoginModule, UserAgreementModule } from '@/app/host/modules/account';
import { personas } from '../../seed/personas';
import type { HostCore } from '../HostCore';
import { choose, inform } from '../sheets/prompts';
import { ignore } from './answers';

const NUMBER_WITHOUT_ACCOUNT = '13900005678';
const NO_TOKEN = '1';

export function createOneKeyLogin(core: HostCore): UMOneKeyLoginModule {
  // The token names the number, so that the stand-in server can tell whose it is.
  const byNumber = (phone: string, note: string) => ({
    label: `${phone}（${note}）`,
    value: `0###onekey-${phone}`,
  });

  return {
    async oneKeyLogin(mode) {
      const answer = await choose(core, {
        title: mode === 0 ? '本机号码一键登录' : '本机号码一键绑定',
        choices: [
          byNumber(personas.fan.phone, '已注册'),
          byNumber(NUMBER_WITHOUT_ACCOUNT, '未注册'),
          { label: '使用其他号码', value: NO_TOKEN },
        ],
      });
      // A sheet closed without a choice counts as the user wanting another number, so the caller
      // gets a string either way.
      return answer ?? NO_TOKEN;
    },
  };
}

export function createLogout(core: HostCore): LogoutModule {
  // Held in the closure, so a cleared cache stays at 0M until the module is created again.
  let cacheSize = '23.6M';

  return {
    logout: () => core.signOut('Cover'),
    push: (page, extra) => core.show(page, extra),
    upgrade: () => inform(core, '检查升级', '当前已是最新版本'),
    clickScan: () => core.show('Scanner'),
    notAgree: () => inform(core, '温馨提示', '同意用户协议与隐私政策后才能继续使用'),
    getCashSize: async () => cacheSize,
    async clearCache() {
      cacheSize = '0M';
    },
  };
}

export const userAgreement: UserAgreementModule = {
  showDialogs: ignore,
  agreeUserAgreement: ignore,
  cancelUserAgreement: ignore,
  checkNoticePermission: ignore,
  showBottomViewMask: ignore,
};
