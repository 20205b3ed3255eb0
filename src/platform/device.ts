import {
  applicationId,
  getAndroidId,
  getIosIdForVendorAsync,
  nativeApplicationVersion,
} from 'expo-application';
import { modelName, osVersion } from 'expo-device';
import { isIOS } from './os';

export function deviceFacts() {
  return {
    version: nativeApplicationVersion ?? '',
    bundleId: applicationId ?? '',
    model: modelName ?? '',
    systemVersion: osVersion ?? '',
  };
}

let vendorId = '';

export async function loadDeviceId(): Promise<string> {
  if (!isIOS) return getAndroidId();
  vendorId ||= (await getIosIdForVendorAsync().catch(() => null)) ?? '';
  return vendorId;
}

/** iOS only tells its id asynchronously, so it is asked for ahead of time: the first request loads this module. */
export function knownDeviceId(): string {
  return isIOS ? vendorId : getAndroidId();
}

if (isIOS) void loadDeviceId();
