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
    <FollowRow
      user={userInfo}
      isFollowing={!!isFollowing}
      avatarSize={this.avatarSize()}
      onFollowChange={(follows) => this.markFollowing(userInfo?.userId, follows)}
    />
  );

  protected avatarSize() {
    return 42;
  }

  // Both go by the user's id: rows may have moved while the request was on its way.
  protected markFollowing(userId: Id | undefined, isFollowing: boolean) {
    this.setState(({ list }) => ({
      list: list.map((item) => (sameId(item.userInfo?.userId, userId) ? { ...item, isFollowing } : item)),
    }));
  }

  protected drop(userId: Id | undefined) {
    this.setState(({ list }) => ({ list: list.filter((item) => !sameId(item.userInfo?.userId, userId)) }));
  }
}
