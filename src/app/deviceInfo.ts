/*
 * Answers facts about the app and the device, and asks for Android's storage permission. The plain
 * getters read `deviceFacts()` afresh at each call, and the async ones wrap those same values in a
 * promise without checking the platform. The device id takes a separate path: one getter answers
 * what is already known, the others go through `loadDeviceId()`. A permission request that fails
 * goes to `logError` instead of rejecting.
 */
import { PermissionsAndroid } from 'react-native';
import { deviceFacts, knownDeviceId, loadDeviceId } from '@/platform/device';
import { isIOS } from '@/platform/os';
import { logError } from './log';

/** The host's pickers ask for the storage permission themselves. */
export const needPermissionsAndroid = (): boolean => false;

/** Android only. */
export const mayReadStorage = () =>
  PermissionsAndroid.request('android.permission.READ_EXTERNAL_STORAGE').then(
    (answer) => answer === 'granted',
    logError,
  );

export const getVersion = () => deviceFacts().version;
export const getBundleId = () => deviceFacts().bundleId;
export const getModel = () => deviceFacts().model;
export const getSystemVersion = () => deviceFacts().systemVersion;
/** @public */
export const getUniqueID = () => knownDeviceId();

export const getAndroidVersion = async () => getVersion();
/** @public */
export const getAndroidBundleId = async () => getBundleId();
/** @public */
export const getAndroidModel = async () => getModel();
/** @public */
export const getAndroidSystemVersion = async () => getSystemVersion();
/** @public */
export const getAndroidUniqueID = () => loadDeviceId();

/**
 * Both branches end in `getVersion()`, so the platform does not change the answer.
 */
export const getAndroidOrIosVersion = async () => (isIOS ? getVersion() : getAndroidVersion());
export const getAndroidOrIosUniqueID = () => loadDeviceId();
