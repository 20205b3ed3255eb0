/*
 * Shows three lists of notices through one shared base, which asks for pages, draws the rows and
 * handles taps, while a subclass adds only its header and its request. `getDataByApi` passes the
 * paging cursor to the subclass's `getNotices`, and the notices are held in `state.list`. A tap
 * goes through `_open`, which marks the held copy read, tells the server and then opens the
 * subject.
 */
import type { ApiResponse } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import type { RouteName } from '@/app/navigation/routeParams';
import type { ServerTime } from '@/app/records/common';
import { WhiteListScreen } from '@/components/screens/WhiteListScreen';
import { pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Divider, type Row } from '@/components/uiKit';
import { getFanFeedReplyMessagesAPI, getFeedMessagesAPI, updateMessageRead } from '../api';
import { NoticeGroup, type FeedNotice } from '../types';
import { NoticeRow } from './NoticeRow';
import { openNotice } from './openNotice';

/**
 * Defined once outside the class so that its identity is stable; a function made anew at each
 * render would be a new component type to React, and the dividers would be remounted.
 */
const Separator = () => <Divider color="#efefef" inset={pageMargin2} />;

abstract class NoticeListScreen<Route extends RouteName> extends WhiteListScreen<Route, FeedNotice> {
  /** The notices before `time`, or the newest ones. */
  abstract getNotices(time?: ServerTime): Promise<ApiResponse>;

  override getDataByApi(isMore: boolean) {
    // The cursor is the `created` of the last notice held, so the list must stay in the order the
    // pages came in. With an empty list `at(-1)` is undefined, and the newest notices are
    // requested.
    return this.getNotices(isMore ? this.state.list.at(-1)?.created : undefined);
  }

  override getListProps() {
    return { ItemSeparatorComponent: Separator };
  }

  /**
   * `_open` is initialised after this field, which works because it is read only when a row is
   * rendered.
   */
  override renderItem = ({ item }: Row<FeedNotice>) => <NoticeRow data={item} onPress={this._open} />;

  private readonly _open = (notice: FeedNotice) => {
    if (this.nav.isGone) return;
    // Works on the list as it is when the update runs, and copies only the tapped notice; the
    // others keep their identity.
    if (!notice.read)
      this.accept(({ list }) => ({
        list: list.map((held) => (held._id === notice._id ? { ...held, read: true } : held)),
      }));
    // Sent for a notice that is already read too, and not awaited, so the page opens without
    // waiting for the server.
    void updateMessageRead(notice._id);
    openNotice(notice, this.nav);
  };
}

export class FeedReplyMessagesScreen extends NoticeListScreen<'FeedReplyMessages'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="动态" />;
  }

  override getNotices(time?: ServerTime) {
    return getFeedMessagesAPI(NoticeGroup.comments, time);
  }
}

export class FeedLikedMessagesScreen extends NoticeListScreen<'FeedLikedMessages'> {
  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        bottomLine
        title="关注与点赞"
        rightTitle="提醒设置"
        rightEvent={() => navigation.push('FeedLikedRemindSet')}
      />
    );
  }

  override getNotices(time?: ServerTime) {
    return getFeedMessagesAPI(NoticeGroup.followsAndLikes, time);
  }
}

export class FanFeedReplyMessagesScreen extends NoticeListScreen<'FanFeedReplyMessages'> {
  override getHeaderProps() {
    return { back: true, title: '动态' };
  }

  override getNotices(time?: ServerTime) {
    return getFanFeedReplyMessagesAPI(time);
  }
}
