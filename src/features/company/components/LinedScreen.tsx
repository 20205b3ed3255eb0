import type { RouteName } from '@/app/navigation/routeParams';
import { CommonWithoutBottomLineNavBar, WhiteScreen } from '@/components/uiKit';

/** A white page under a header with a back button and a bottom line. */
export abstract class LinedScreen<Route extends RouteName, State extends object = object> extends WhiteScreen<
  Route,
  State
> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine {...this.getHeaderProps()} />;
  }
}
