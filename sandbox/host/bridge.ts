import { iosModuleName, type HostModuleName, type HostModules } from '@/app/host/hostModule';

type Method = (...args: unknown[]) => unknown;

/** A whole module, or one of its methods. */
type Member = {
  [Name in HostModuleName]: Name | `${Name}.${keyof HostModules[Name] & string}`;
}[HostModuleName];

const ABSENT: Record<'ios' | 'android', Member[]> = {
  ios: [
    'ModelUtils.decrypt',
    'ModelUtils.isAllScreenDevice',
    'ModelUtils.startAppSettingDetail',
    'NativeUtils.transparencyBar',
    'NativeUtils.updateStatusBar',
    'ReVoravaduz.verifyPhoneSuccess',
  ],
  android: [
    'ImageDownloadModule',
    'Toast',
    'NativeUtils.juvenilesTip',
    'NativeUtils.requestIDFA',
    'NativeUtils.setInitPush',
    'sales.getCityByLocationNew',
    'SelectImages.selectNew',
    'UMSocial.isAppleLogin',
    'UMSocial.isQQInstall',
    'UMSocial.isSinaInstall',
    'UMSocial.isWechatInstall',
  ],
};

/** Runs one call of the layer. `standIn` is what the stand-in module would do. */
export type CallHandler = (module: string, method: string, args: unknown[], standIn: Method) => unknown;

/** The modules as one platform has them and under its names, with every call going through `onCall`. */
export function bridgeModules(modules: HostModules, os: 'ios' | 'android', onCall: CallHandler) {
  const absent = new Set<string>(ABSENT[os]);
  const bridged = new Map<string, object>();

  for (const name of Object.keys(modules) as HostModuleName[]) {
    if (absent.has(name)) continue;
    const methods = Object.entries<Method>(modules[name] as object as Record<string, Method>)
      .filter(([method]) => !absent.has(`${name}.${method}`))
      .map(([method, standIn]) => [method, (...args: unknown[]) => onCall(name, method, args, standIn)]);
    bridged.set(os === 'ios' ? iosModuleName(name) : name, Object.fromEntries(methods));
  }
  return bridged;
}
