/*
 * Asks the host for a one-key login; failures reach the caller as rejections.
 */
import { hostModule } from './hostModule';

export const UMOneKeyLogin = {
  oneKeyLogin: async (mode: number) => hostModule('UMOneKeyLogin').oneKeyLogin(mode),
};
