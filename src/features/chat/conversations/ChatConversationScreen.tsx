/*
 * Shows the viewer's conversations, opens one on a tap and offers to delete it on a long press.
 * The list reloads when a chat is cleared or read, when the app returns to the foreground and
 * after a deletion.
 */
import { PAGE_SIZE } from '@/app/http/paging';
import { navigation } from '@/app/navigation/navigation';
import type { Id } from '@/app/records/common';
import { OpenEndedListScreen } from '@/components/screens/OpenEndedListScreen';
import { CommonWithoutBottomLineNavBar, type Row } from '@/components/uiKit';
import type { ChatRoom } from '../cardApi';
import { deleteChatConversationAPI, getChatConversationListAPI } from '../chatApi';
import { confirmDeletion } from '../confirmDeletion';
import { RoomRow } from './RoomRow';
import { partnerOf, roomTime } from './roomRules';

export class ChatConversationScreen extends OpenEndedListScreen<'ChatConversation', ChatRoom> {
  override onMount() {
    this.listen('onChatCleared', this.reInit);
    this.listen('onChatRead', this.reInit);
    this.listenToForeground(this.reInit);
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="私信列表" />;
  }

  override getDataByApi(isMore: boolean, offset: number) {
    const held = this.nextOffset;
    // A reload keeps the rows. One more makes the list higher: it reports its end once for each height.
    const keepsRows = !isMore && !this.isAwaited && held >= PAGE_SIZE;
    // If a page were 20 rooms, a reload with 40 held would ask for 41, while one with 15 held
    // would ask for 20.
    return getChatConversationListAPI(offset, keepsRows ? held + 1 : PAGE_SIZE);
  }

  override getEmptyText() {
    return '暂无消息';
  }

  override renderItem = ({ item }: Row<ChatRoom>) => {
    // A room names both sides, so the viewer's own id is needed to pick the other. The substitute
    // name is for the row; the chat is opened with the nickname as it is, even when empty. Without
    // a partner id a long press does nothing.
    const { userId, nickname = '', avatar } = partnerOf(item, this.ownerInfo.userId);
    return (
      <RoomRow
        avatar={avatar}
        diameter={50}
        name={nickname || '未知用户'}
        time={roomTime(item.updated)}
        lastMessage={item.bodies?.[0]?.msg}
        unread={item.unReadNumber}
        onPress={() => navigation.push('Chat', { userId: String(userId ?? ''), nickname })}
        onLongPress={() => userId && this.askDelete(userId)}
      />
    );
  };

  private askDelete(partnerId: Id) {
    confirmDeletion('删除确认', '确定要删除该会话记录吗？', async () => {
      // After a refusal the reload brings the row back, which says enough.
      await deleteChatConversationAPI(partnerId);
      // Runs after the await, since an earlier reload could still fetch the room being deleted.
      this.reInit();
    });
  }
}
