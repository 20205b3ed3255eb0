import type { ReactNode } from 'react';
import type { FollowItem } from '@/app/api/following';
import type { RouteName } from '@/app/navigation/routeParams';
import { sameId, type Id } from '@/app/records/common';
import { CommonWithoutBottomLineNavBar } from '../bars/CommonWithoutBottomLineNavBar';
import type { Row } from '../screens/PagedScreen';
import { WhiteListScreen } from '../screens/WhiteListScreen';
import { EmptyState } from '../widgets/EmptyState';
import { FollowRow } from './FollowRow';

/** A list of users, each with a follow button. A subclass loads them. */
export abstract class FollowListScreen<
  Route extends RouteName,
  Props extends object = object,
> extends WhiteListScreen<Route, FollowItem, { count?: number }, Props> {
  override onMount() {
    this.listen(
      'relationChanged',
      ({ userId, isFollowed }) => isFollowed !== undefined && this.followChanged(userId, isFollowed),
    );
  }

  override renderHeader(): ReactNode {
    return <CommonWithoutBottomLineNavBar back bottomLine {...this.getHeaderProps()} />;
  }

  override getListFooterNoMoreText() {
    return '';
  }

  override renderEmpty() {
    return (
      <EmptyState kind="users" top={160}>
        {super.renderEmpty()}
      </EmptyState>
    );
  }

  override renderItem = ({ item: { userInfo, isFollowing } }: Row<FollowItem>) => (
    <FollowRow user={userInfo} isFollowing={!!isFollowing} avatarSize={this.avatarSize()} />
  );

  protected avatarSize() {
    return 42;
  }

  /** The user has followed or unfollowed somebody, here or on another screen. */
  protected followChanged(userId: Id | undefined, isFollowing: boolean) {
    this.accept(({ list }) => ({
      list: list.map((item) => (sameId(item.userInfo?.userId, userId) ? { ...item, isFollowing } : item)),
    }));
  }
}
