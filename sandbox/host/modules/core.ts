/*
 * Connects the layer's navigation and state calls to the host's screen stack and store. Single
 * pushes go through the core, while steps that change several screens run inside one navigate
 * callback. State crosses as JSON text in both directions.
 */
import type { NavigatorModule, StateModule } from '@/app/host/modules/core';
import type { HostCore } from '../HostCore';
import { isMainScreen } from '../screens/mainTabTable';

export function createNavigator(core: HostCore): NavigatorModule {
  return {
    push: (name, params) => core.show(name, params),
    jsonPush: (name, paramsJson) => core.show(name, JSON.parse(paramsJson)),
    reset: (name) => core.navigate((screens) => screens.reset(name)),
    getBack: () => core.navigate((screens) => screens.leave()),
    getBackTime: (count) => core.navigate((screens) => screens.leave(count)),
    stroll: () => core.signOut('MainFans'),

    finishAddFeed() {
      // On iOS the form has closed itself already; so it has when the user is back at the community.
      const shown = core.screens.top?.name ?? '';
      // The form is closed only on Android, and only if it may still be on top; a further step
      // back would close the screen beneath it.
      if (core.os === 'ios' || isMainScreen(shown) || shown === 'RNCircle') return;
      core.navigate((screens) => screens.back());
    },

    finishEditProduct: (productJson) =>
      core.navigate((screens) => {
        // The form leaves before the success screen is pushed, so going back from there does not
        // return to the form.
        screens.back();
        screens.pushLate('AddProductSucceed', JSON.parse(productJson));
      }),

    finishAddProductSucceed: (choice) =>
      core.navigate((screens) => {
        screens.closeWhile('AddProductSucceed', 'PublishProduct');
        if (choice === 'add') screens.pushLate('AddProduct');
      }),
  };
}

export function createState({ state }: HostCore): StateModule {
  return {
    // Being async, it turns malformed JSON into a rejected promise instead of a throw at the
    // caller.
    update: async (actionJson) => state.apply(JSON.parse(actionJson)),
    sync: () => Promise.resolve(state.toText()),
    setNotifyHandler: state.changeHandler.arm,
  };
}
