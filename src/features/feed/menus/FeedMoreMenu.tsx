import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { oneAtATime } from '@/app/oneAtATime';
import { sameId } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import { isGM } from '@/app/roles';
import { getOwnerInfo } from '@/app/store/store';
import { toastOutcome } from '@/app/toast';
import { DropDownMenu } from '@/components/menus/DropDownMenu';
import type { MenuEntry } from '@/components/menus/menuEntry';
import { toggleCollect } from '../actions/collect';
import { fireAbout } from '../actions/eventSubject';
import { postDeleted } from '../actions/remove';
import { reportPost } from '../actions/report';
import { sharePost } from '../actions/share';
import { STAFF_ACTIONS, staffEntries, type StaffActionName } from '../actions/staff';
import { deleteFeedAPI } from '../api';

interface Props {
  /** Staff entries change this record in place. */
  feed: Feed;
  /** Where the post is shown: "gallery" adds a staff entry. */
  from?: string;
}

/** Only the staff's grid menu has the buyers' show. */
const ACTIONS = STAFF_ACTIONS.filter((name) => name !== 'buyerShow');

/** The drop-down menu of a detail screen, which opens it through a reference. */
export class FeedMoreMenu extends Component<Props, { visible: boolean }> {
  override state = { visible: false };

  readonly toggle = () => this.setState(({ visible }) => ({ visible: !visible }));

  readonly dismiss = () => this.setState({ visible: false });

  override render() {
    if (!this.state.visible) return null;
    const entries = this.entries().map(({ title, onPress }) => ({
      title,
      onPress: () => this._choose(title, onPress),
    }));
    return <DropDownMenu entries={entries} style={styles.column} onDismiss={this.dismiss} />;
  }

  protected entries(): MenuEntry[] {
    const { feed } = this.props;
    const viewer = getOwnerInfo();
    const common = [
      { title: '分享给好友', onPress: () => this.leaveFor(sharePost) },
      { title: feed.isFavorite ? '取消收藏' : '收藏', onPress: this._collect },
    ];
    if (isGM(viewer)) return [...common, ...this.staffEntries(ACTIONS)];
    if (sameId(viewer.userId, feed.userInfo?.userId))
      return [...common, { title: '删除', onPress: this._delete }];
    return [...common, { title: '举报', onPress: () => this.leaveFor(reportPost) }];
  }

  protected staffEntries(
    names: StaffActionName[],
    titles?: Partial<Record<StaffActionName, string>>,
  ): MenuEntry[] {
    return staffEntries(this.props.feed, names, this.props.from).map(({ name, title, run }) => ({
      title: titles?.[name] ?? title,
      onPress: () => run(this.dismiss, () => this.props.feed),
    }));
  }

  // The menu stays open until the server answers, and a second tap would undo a switch.
  private readonly _choose = oneAtATime(
    async (_title: string, action: () => unknown) => action(),
    (title) => title,
  );

  private leaveFor(action: (feed: Feed) => void) {
    action(this.props.feed);
    this.dismiss();
  }

  private readonly _collect = () => {
    const { feed } = this.props;
    return toggleCollect(feed, (isFavorite) => fireAbout(feed._id, 'collect', isFavorite), this.dismiss);
  };

  private readonly _delete = async () => {
    const { _id } = this.props.feed;
    const res = await deleteFeedAPI(_id);
    this.dismiss();
    if (res.isOk) {
      fireAbout(_id, 'delete');
      postDeleted(_id);
    }
    toastOutcome(res.isOk);
  };
}

const styles = StyleSheet.create({
  column: { width: 100 },
});
