/*
 * Merges the route tables of the features with three screens of its own into one object, from name
 * to a getter of the component. The start-up code walks its entries and registers a root for each
 * key, calling the getter only when the root is made. So the key, not the component's name, is
 * what the host opens. The spreads share one namespace: if two tables hold the same name, the
 * later one wins without a word from the compiler.
 */
import type { RouteTable } from '@/app/navigation/routeTable';
import { approveRoutes } from '@/features/approve/routes';
import { chatRoutes } from '@/features/chat/routes';
import { circleRoutes } from '@/features/circle/routes';
import { companyRoutes } from '@/features/company/routes';
import { couponRoutes } from '@/features/coupon/routes';
import { examRoutes } from '@/features/exam/routes';
import { fanMarketRoutes } from '@/features/fanMarket/routes';
import { feedRoutes } from '@/features/feed/routes';
import { foundRoutes } from '@/features/found/routes';
import { homeRoutes } from '@/features/home/routes';
import { jobRoutes } from '@/features/job/routes';
import { loginRoutes } from '@/features/login/routes';
import { manuscriptRoutes } from '@/features/manuscript/routes';
import { marketRoutes } from '@/features/market/routes';
import { mediaRoutes } from '@/features/media/routes';
import { mineRoutes } from '@/features/mine/routes';
import { picturesRoutes } from '@/features/pictures/routes';
import { publishRoutes } from '@/features/publish/routes';
import { rankingRoutes } from '@/features/ranking/routes';
import { salesRoutes } from '@/features/sales/routes';
import { scheduleRoutes } from '@/features/schedule/routes';
import { staffRoutes } from '@/features/staff/routes';
import { trainingRoutes } from '@/features/training/routes';
import { userRoutes } from '@/features/user/routes';
import { walletRoutes } from '@/features/wallet/routes';
import { workVoteRoutes } from '@/features/workVote/routes';
import { First } from './screens/FirstScreen';
import { IosInit, TestScreen } from './screens/blankScreens';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    /**
     * Undefined stands for a route that takes no parameters. A new screen needs its name both here
     * and in the table below.
     */
    First: undefined;
    Test: undefined;
    iosInit: undefined;
  }
}

/** Every screen that the host can open by name. */
export const routes = {
  // A getter, like those of the features, since the start-up code hands every entry on in the same
  // way. `Required` at the end makes the compiler refuse the table while a key of `RouteTable` is
  // absent.
  First: () => First,
  Test: () => TestScreen,
  iosInit: () => IosInit,
  ...approveRoutes,
  ...chatRoutes,
  ...circleRoutes,
  ...companyRoutes,
  ...couponRoutes,
  ...examRoutes,
  ...fanMarketRoutes,
  ...feedRoutes,
  ...foundRoutes,
  ...homeRoutes,
  ...jobRoutes,
  ...loginRoutes,
  ...manuscriptRoutes,
  ...marketRoutes,
  ...mediaRoutes,
  ...mineRoutes,
  ...picturesRoutes,
  ...publishRoutes,
  ...rankingRoutes,
  ...salesRoutes,
  ...scheduleRoutes,
  ...staffRoutes,
  ...trainingRoutes,
  ...userRoutes,
  ...walletRoutes,
  ...workVoteRoutes,
} satisfies Required<RouteTable>;
