import { hostModule } from './hostModule';

export const JSActivity = {
  /** Kind "1" opens a page that the host knows by name, "2" a web address. */
  go: (kind: string | number, address: string, extra: object | string = {}) =>
    hostModule('JSActivity').go(kind, address, extra),
};
