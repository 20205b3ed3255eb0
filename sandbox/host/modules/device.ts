/*
 * Answers questions about the device and passes text through Base64 in place of a cipher. Calls
 * that would leave the app, such as dialling, open a notice or a settings screen through the core,
 * and the rest give fixed answers.
 */
import type { ModelUtilsModule, NativeUtilsModule } from '@/app/host/modules/device';
import type { HostCore } from '../HostCore';
import { inform } from '../sheets/prompts';
import { always, ignore } from './answers';

/**
 * Goes through UTF-8 bytes because btoa throws on characters above 255: "é" becomes the bytes C3
 * A9 and then "w6k=".
 */
const toBase64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));
const fromBase64 = (data: string) =>
  new TextDecoder().decode(Uint8Array.from(atob(data), (byte) => byte.charCodeAt(0)));

export function createModelUtils(core: HostCore): ModelUtilsModule {
  return {
    // Only an encoding, which the stand-in server reads back.
    encrypt: async (text) => JSON.stringify({ encryptedData: toBase64(text), key: 'sandbox' }),
    // Takes bare Base64, not the JSON envelope that encrypt returns, so the two are not each
    // other's inverse.
    decrypt: async (data) => fromBase64(data),
    isAllScreenDevice: always('YES'),
    startAppSettingDetail: () => core.show('SystemSettings'),
  };
}

export function dial(core: HostCore, phone: string) {
  inform(core, '拨打电话', phone);
}

export function createNativeUtils(core: HostCore): NativeUtilsModule {
  return {
    updateState: async () => core.state.toText(),
    getLocationAuth: ignore,
    openWeixin: async () => inform(core, '打开微信', '在手机上，此时会切换到微信'),
    callWithPhoneNumber: async (phone) => dial(core, phone),
    imageSize: always({ width: 750, height: 1000 }),
    tattooClassUpdate: always('0'),
    getAppealKefuWX: always('quorlin_kefu'),
    getDeviceId: always(`sandbox-${core.os}`),
    updateStatusBar: ignore,
    transparencyBar: ignore,
    requestIDFA: ignore,
    setInitPush: ignore,
    juvenilesTip: ignore,
  };
}
