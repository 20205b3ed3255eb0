import { Dimensions } from 'react-native';
import { isIOS } from '@/platform/os';
import { getModel, getSystemVersion, getVersion } from '../deviceInfo';
import { appName } from '../globals';
import { sales } from '../host/sales';

declare global {
  /** Only the host may define it. */
  var APP: string | undefined;
}

const { width, height } = Dimensions.get('window');

/** What the API and market servers are told of the device with every request. */
export async function deviceParams() {
  return {
    platform: isIOS ? 1 : 0,
    version: getVersion(),
    sw: width,
    sh: height,
    app: globalThis.APP,
    appName: appName(),
    fromChannel: 'app',
    machineType: getModel(),
    systemVer: getSystemVersion(),
    location: await sales.location(),
  };
}
