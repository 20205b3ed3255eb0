import type { RouteName } from '@/app/navigation/routeParams';
import { ContestListScreen } from '../components/ContestListScreen';

/** One of the judge's lists, which all reload after a score, a submission or a comment. */
export abstract class JudgeListScreen<
  Route extends RouteName,
  Item,
  State extends object = object,
> extends ContestListScreen<Route, Item, State> {
  override onMount() {
    this.listen('markSubmitSuccess', this.reInit);
  }
}
