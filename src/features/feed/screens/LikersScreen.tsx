import type { RouteName } from '@/app/navigation/routeParams';
import { FollowListScreen } from '@/components/follow/FollowListScreen';
import { CommonWithoutBottomLineNavBar } from '@/components/uiKit';

/** One page of likers, each with a follow button. A subclass loads them. */
export abstract class LikersScreen<Route extends RouteName> extends FollowListScreen<Route> {
  protected abstract likeCount(): number | undefined;

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title={`点赞(${this.likeCount() ?? 0})`} />;
  }

  override getHasMore() {
    return false;
  }
}
