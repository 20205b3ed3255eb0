import type { RouteTable } from '@/app/navigation/routeTable';
import { circleRoutes } from '@/features/circle/routes';
import { examRoutes } from '@/features/exam/routes';
import { feedRoutes } from '@/features/feed/routes';
import { foundRoutes } from '@/features/found/routes';
import { homeRoutes } from '@/features/home/routes';
import { loginRoutes } from '@/features/login/routes';
import { mediaRoutes } from '@/features/media/routes';
import { mineRoutes } from '@/features/mine/routes';
import { picturesRoutes } from '@/features/pictures/routes';
import { publishRoutes } from '@/features/publish/routes';
import { userRoutes } from '@/features/user/routes';
import { First } from './screens/FirstScreen';
import { IosInit, TestScreen } from './screens/blankScreens';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    First: undefined;
    Test: undefined;
    iosInit: undefined;
  }
}

/** Every screen that the host can open by name. */
export const routes = {
  First: () => First,
  Test: () => TestScreen,
  iosInit: () => IosInit,
  ...circleRoutes,
  ...examRoutes,
  ...feedRoutes,
  ...foundRoutes,
  ...homeRoutes,
  ...loginRoutes,
  ...mediaRoutes,
  ...mineRoutes,
  ...picturesRoutes,
  ...publishRoutes,
  ...userRoutes,
} satisfies RouteTable;
