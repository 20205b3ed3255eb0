/*
 * Passes each question on to the host's `sales` module and settles two of them by platform.
 */
import { isIOS } from '@/platform/os';
import { hostModule } from './hostModule';

/**
 * Looked up at each call, so importing this needs no host. The methods below are async, which
 * turns the error for a missing module into a rejected promise.
 */
const host = () => hostModule('sales');

export const sales = {
  location: async () => host().location(),
  getCityByLocation: async () => host().getCityByLocation(),
  // Android has no such method, so it gets `getCityByLocation`, which answers in the same form.
  getCityByLocationNew: async () => (isIOS ? host().getCityByLocationNew() : host().getCityByLocation()),
  getCityByLocationInfo: async () => host().getCityByLocationInfo(),
  /** Always "1" on iOS; `isOpenLocationPermissionNew` really asks. */
  isOpenLocationPermission: async () => (isIOS ? '1' : host().isOpenLocationPermission()),
  isOpenLocationPermissionNew: async () => host().isOpenLocationPermission(),
  openLocation: async () => host().openLocation(),
  openLocationAtLocationPermissionOpenView: async () => host().openLocationAtLocationPermissionOpenView(),
  getMessageCount: async () => host().getMessageCount(),
  getOrderCount: async () => host().getOrderCount(),
  getPictureSetCount: async () => host().getPictureSetCount(),
  showVLimit: async () => host().showVLimit(),
  showVAlert: async () => host().showVAlert(),
  getStateBarHeight: async () => host().getStateBarHeight(),
};
