import { getMineFollowingsAPI, getOtherFollowingsAPI, type FollowItem } from '@/app/api/following';
import type { ApiResponse, Envelope } from '@/app/http/response';
import { sameId, type Id } from '@/app/records/common';
import { FollowListScreen } from '@/components/follow/FollowListScreen';
import { FollowRow } from '@/components/follow/FollowRow';
import type { Row } from '@/components/uiKit';
import { getMyAttentionListAPI } from '@/features/circle/api';
import { FollowCount } from './FollowCount';

interface Props {
  /** Set by a page that embeds the signed-in user's own list. */
  isMine?: boolean;
}

const USERS = 1;

/** The users whom somebody follows. */
export class BaseFollowingListScreen extends FollowListScreen<'FollowingList', Props> {
  override getHeaderProps() {
    return { title: '关注' };
  }

  override getDataByApi(_isMore: boolean, index: number): Promise<ApiResponse> {
    const { userId, isMine } = this.navigationParams;
    return isMine ? getMineFollowingsAPI(index) : getOtherFollowingsAPI(userId, index);
  }

  override renderItem = ({ item: { userInfo, isFollowing } }: Row<FollowItem>) => (
    <FollowRow
      // Rows move up when one is dropped: a pending request must not lock the next user's button.
      key={userInfo?.userId}
      showTick
      user={userInfo}
      isFollowing={!!(this.props.isMine || isFollowing)}
      isHeld={() => this.isSliding}
    />
  );

  protected override followChanged(userId: Id | undefined, isFollowing: boolean) {
    if (!this.props.isMine && !this.navigationParams.isMine) return super.followChanged(userId, isFollowing);
    const isOther = ({ userInfo }: FollowItem) => !sameId(userInfo?.userId, userId);
    if (isFollowing) return this.state.list.every(isOther) && this.reInit();
    this.slideRows();
    this.accept(({ list, count }) => {
      const rows = list.filter(isOther);
      return { list: rows, count: count && count - (list.length - rows.length) };
    });
  }
}

/** The users whom the signed-in user follows, under their count. */
export class FollowingUserListScreen extends BaseFollowingListScreen {
  override renderHeader() {
    return null;
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getMyAttentionListAPI(USERS, offset);
  }

  override onRefreshSuccess(envelope: Envelope<{ count?: number }>) {
    return { ...super.onRefreshSuccess(envelope), count: envelope.data?.count };
  }

  override _getHeaderComponent() {
    return <FollowCount count={this.state.count} unit="位用户" />;
  }
}
