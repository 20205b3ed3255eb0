import type { RouteName } from '@/app/navigation/routeParams';
import { ListScreen } from '@/components/uiKit';

/** A list of the coupon service, which expects no `index` for a first page. */
export abstract class CouponListScreen<
  Route extends RouteName,
  Item,
  State extends object = object,
  Props extends object = object,
> extends ListScreen<Route, Item, State, Props> {
  protected pageIndex(isMore?: boolean) {
    return isMore ? this.nextOffset : undefined;
  }
}
