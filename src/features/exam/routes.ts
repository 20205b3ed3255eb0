import type { RouteTable } from '@/app/navigation/routeTable';
import { HomeTabScreen } from './screens/HomeTabScreen';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    /** The classroom home. */
    HomeTab: undefined;
  }
}

export const examRoutes = {
  HomeTab: () => HomeTabScreen,
} satisfies RouteTable;
