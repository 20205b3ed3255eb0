import { navigation } from '@/app/navigation/navigation';
import { dateStrFormat } from '@/components/dateFormat';
import { OpenEndedListScreen } from '@/components/screens/OpenEndedListScreen';
import type { Row } from '@/components/uiKit';
import { getHxContactsAPI, type ChatRoom } from '../cardApi';
import { RoomRow } from '../conversations/RoomRow';

export class ChatHistoryContactListScreen extends OpenEndedListScreen<'ChatHistoryContactList', ChatRoom> {
  override getHeaderProps() {
    return { back: true, title: '历史联系人' };
  }

  override getDataByApi(isMore: boolean, offset: number) {
    return getHxContactsAPI(isMore ? offset : undefined);
  }

  override renderItem = ({ item }: Row<ChatRoom>) => <HistoryContactRow room={item} />;
}

function lastMessageOf({ bodies }: ChatRoom) {
  const { type, msg } = bodies?.[0] ?? {};
  if (type === 'img') return '[图片]';
  return type === 'txt' ? msg : undefined;
}

function HistoryContactRow({ room }: { room: ChatRoom }) {
  const contact = room.fromUser;

  function openHistory() {
    if (!contact) return;
    navigation.push('ChatHistory', { userId: String(contact.userId ?? ''), nickname: contact.nickname });
  }

  return (
    <RoomRow
      avatar={contact?.avatar}
      diameter={35}
      name={contact?.nickname}
      time={dateStrFormat(room.updated, 'M-D')}
      lastMessage={lastMessageOf(room)}
      onPress={openHistory}
    />
  );
}
