import { isAndroid } from '@/platform/os';
import { hostModule, optionalHostModule } from './hostModule';

const host = () => hostModule('ModelUtils');

export const ModelUtils = {
  /** The empty text when the host cannot encrypt, as an iOS host may not. */
  encrypt: async (text: string) => optionalHostModule('ModelUtils')?.encrypt?.(text) ?? '',
  decrypt: async (text: string) => (isAndroid ? host().decrypt(text) : ''),
  isAllScreenDevice: async () => isAndroid && (await host().isAllScreenDevice()) === 'YES',

  startAppSettingDetail() {
    if (isAndroid) host().startAppSettingDetail();
  },
};
