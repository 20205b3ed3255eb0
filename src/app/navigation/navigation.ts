import { isIOS } from '@/platform/os';
import { hostModule } from '../host/hostModule';
import { log } from '../log';
import type { Destinations } from './routeParams';

type PushArgs<Params> = undefined extends Params
  ? [params?: Params, asJson?: boolean, animated?: boolean]
  : [params: Params, asJson?: boolean, animated?: boolean];

const navigator = () => hostModule('navigator');

function open(name: string, params?: object, asJson = false, animated = true) {
  if (asJson) navigator().jsonPush(name, JSON.stringify(params ?? {}));
  else if (isIOS) navigator().push(name, params, animated);
  else navigator().push(name, params);
}

/** Asks the host, which owns the stack, to open and close screens. Nothing here waits for it. A screen leaves through its `ScreenNav`. */
export const navigation = {
  /** The parameters of the root that opened last. A screen reads its own from `navigationParams`. */
  state: {} as { params?: unknown },

  push<Name extends keyof Destinations>(
    name: Name,
    ...[params, asJson, animated]: PushArgs<Destinations[Name]>
  ) {
    open(name, params, asJson, animated);
  },

  /** For a screen name that the server or the host chose, which the types cannot check. */
  pushByName: open,

  reset(name: 'Cover' | 'MainFans' | 'MainTattooer') {
    log('screenName', name);
    navigator().reset(name);
  },

  goBack: (animated = true) => navigator().getBack(animated),

  /** Closes `count` screens; -1 returns to the home tabs. */
  goBackTime(count: number, animated = true) {
    if (isIOS) navigator().getBackTime(count, animated);
    else navigator().getBackTime(count);
  },

  stroll: () => navigator().stroll(),

  finishEditProduct: (product: object) => navigator().finishEditProduct(JSON.stringify(product)),

  finishAddProductSucceed: (choice: 'add' | 'close') => navigator().finishAddProductSucceed(choice),

  finishAddFeed: (result: object) => navigator().finishAddFeed(isIOS ? result : JSON.stringify(result)),

  /** The host has no counterpart for these two; they ask nothing of it. */
  pushByLocation() {},
  replace() {},
};
