import { watchBackKey } from '@/app/backKey';
import { armEventBus } from '@/app/eventBus';
import { appGlobals, globals } from '@/app/globals';
import { watchUser } from '@/app/ownRecord';
import { ContainerCreator } from '@/app/store/ContainerCreator';
import { setContainerCreator } from '@/app/store/createContainer';
import { store } from '@/app/store/store';
import { setDefaultFeedRow } from '@/components/screens/defaultFeedRow';
import { LazyFeedCard } from '@/features/feed/components/LazyFeedCard';
import { registerRoot } from '@/platform/native';
import { createRouteRoot } from './RouteRoot';
import { routes } from './routes';

/** What the process remembers of one user is not the next one's. */
function forgetWithUser() {
  let isSameUser = watchUser();
  store.registerComponent({
    forceUpdate(drawn) {
      if (!isSameUser()) globals.feedIds = [];
      isSameUser = watchUser();
      drawn();
    },
  });
}

/** Starts the layer inside its host. The order matters: each step relies on those before it. */
export function start() {
  appGlobals();
  setContainerCreator(ContainerCreator);
  setDefaultFeedRow(() => LazyFeedCard);
  armEventBus();
  watchBackKey();
  store.init();
  forgetWithUser();
  // Not awaited. If it fails, screens see an empty state until the host's next change.
  store.sync().catch(() => undefined);

  for (const [name, getScreen] of Object.entries(routes)) {
    // Made when the route first opens: most never do.
    let RouteRoot: ReturnType<typeof createRouteRoot> | undefined;
    registerRoot(name, () => (RouteRoot ??= createRouteRoot(name, getScreen)));
  }
}
