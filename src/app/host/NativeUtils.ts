/*
 * Wraps assorted host utilities. The calls meant for a single platform check it themselves and do
 * nothing on the other, so screens can call them unconditionally. Most of the rest are async,
 * which turns an immediate throw into a rejection.
 */
import { isAndroid, isIOS } from '@/platform/os';
import type { State } from '../store/appState';
import { hostModule } from './hostModule';

const host = () => hostModule('NativeUtils');

export const NativeUtils = {
  /** The host's own copy of the state, which may be ahead of the store's. */
  getState: async (): Promise<Partial<State>> => JSON.parse(await host().updateState()),

  updateStatusBar(color = '#fafafa') {
    if (isAndroid) host().updateStatusBar(color);
  },
  transparencyBar() {
    if (isAndroid) host().transparencyBar();
  },
  requestIDFA() {
    if (isIOS) host().requestIDFA();
  },
  setInitPush() {
    if (isIOS) host().setInitPush();
  },
  juvenilesTip() {
    if (isIOS) host().juvenilesTip();
  },

  // Not async, unlike its neighbours: an immediate throw reaches the caller directly, past any
  // `.catch`.
  getLocationAuth: () => host().getLocationAuth(),
  openWeixin: async () => host().openWeixin(),
  // Converted because a number may arrive here despite the declared type.
  callWithPhoneNumber: async (phone: string) => host().callWithPhoneNumber(String(phone)),
  imageSize: async (uri: string) => host().imageSize(uri),
  tattooClassUpdate: async () => host().tattooClassUpdate(),
  getAppealKefuWX: async () => host().getAppealKefuWX(),
  getDeviceId: async () => host().getDeviceId(),
};
