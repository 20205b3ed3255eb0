/*
 * Shows a chat partner's details with actions to follow, block, report and clear the chat. It
 * starts from the record in the route's params and replaces it with the server's once that
 * arrives. Following and blocking do not write the state here: the marks on the page change when
 * `relationChanged` arrives for this user or a refresh brings a new record. Clearing goes through
 * the host and is announced on the event bus.
 */
import { ScrollView } from 'react-native';
import { getUserInfoAPI } from '@/app/api/users';
import { EventBus } from '@/app/eventBus';
import { HXUtils } from '@/app/host/HXUtils';
import type { Envelope } from '@/app/http/response';
import { openProfile } from '@/app/navigation/openProfile';
import { reportUser } from '@/app/navigation/reportUser';
import { oneAtATime } from '@/app/oneAtATime';
import { sameId } from '@/app/records/common';
import type { UserInfo } from '@/app/records/user';
import { sendBlack } from '@/app/relations';
import { toast, toastError, toastOutcome } from '@/app/toast';
import { changeFollow } from '@/components/follow/changeFollow';
import { SettingGroup, SettingRow } from '@/components/forms/SettingRow';
import { InitScreen } from '@/components/uiKit';
import { ChatUserCard } from './ChatUserCard';

interface State {
  userInfo: UserInfo;
}

export class ChatUserScreen extends InitScreen<'ChatUser', State> {
  override getInitState() {
    // The empty record lets the later reads of its fields give undefined instead of throwing when
    // the route brought no user.
    return { userInfo: this.navigationParams.userInfo ?? {} };
  }

  override onMount() {
    // The event may speak of another user, hence the id check. Only the marks it carries are
    // merged: `isFollowed: true` changes that field and leaves the nickname and the rest alone.
    this.listen('relationChanged', ({ userId, ...marks }) => {
      if (sameId(userId, this.state.userInfo.userId))
        this.accept(({ userInfo }) => ({ userInfo: { ...userInfo, ...marks } }));
    });
  }

  override getHeaderProps() {
    return { back: true, title: '详细资料' };
  }

  override getDataByApi() {
    return getUserInfoAPI(this.state.userInfo.userId);
  }

  override onRefreshSuccess({ data }: Envelope<UserInfo>) {
    // A successful answer without data keeps the record already held, so the page doesn't go
    // blank.
    return { userInfo: data ?? this.state.userInfo };
  }

  // The page also works on the record that it was opened with.
  override onRefreshFailed() {
    return { initiateState: 1 };
  }

  override renderSuccessBody() {
    const { userInfo } = this.state;
    // Shared by the card and the row below it, so both lead to the same profile.
    const openHome = () => openProfile(userInfo.userId);
    return (
      <ScrollView>
        <ChatUserCard
          userInfo={userInfo}
          ownerInfo={this.ownerInfo}
          onOpenProfile={openHome}
          onFollow={this._toggleFollow}
        />
        <SettingGroup>
          <SettingRow title="Ta的主页" onPress={openHome} />
        </SettingGroup>
        <SettingGroup>
          <SettingRow noArrow title="清空聊天信息" onPress={this._clear} />
          <SettingRow
            noArrow
            title={userInfo.inBlack ? '移出黑名单' : '加入黑名单'}
            onPress={this._toggleBlack}
          />
          <SettingRow noArrow title="举报" onPress={() => reportUser(userInfo)} />
        </SettingGroup>
      </ScrollView>
    );
  }

  private readonly _toggleFollow = oneAtATime(async () => {
    // Read when the action runs, so the request asks for the opposite of the current mark and not
    // of one captured at an earlier render.
    const { userId, isFollowed } = this.state.userInfo;
    await changeFollow(userId, !isFollowed);
  });

  private readonly _toggleBlack = oneAtATime(async () => {
    const { userId, inBlack } = this.state.userInfo;
    const res = await sendBlack(userId, !inBlack);
    // Reports only the outcome; the row's title changes with `inBlack` in the state.
    toastOutcome(res.isOk);
  });

  private readonly _clear = oneAtATime(async () => {
    const partnerId = String(this.state.userInfo.userId ?? '');
    // A rejected call becomes undefined and so joins every answer other than `YES`: an error
    // toast, and no event.
    const answer = await HXUtils.deleteConversation(partnerId).catch(() => undefined);
    if (answer !== 'YES') return toastError('清空失败请重试！！！');
    toast('已清空聊天记录');
    // Fired only after the host has confirmed, because listeners would otherwise take the history
    // as gone while it still exists.
    EventBus.fire('onChatCleared');
  });
}
