/*
 * Builds two groups of menu rows from the watched user and the chat partner, and leaves the
 * drawing to MenuPage. A change of role rebuilds the rows.
 */
import { isTattoo } from '@/app/roles';
import { useWatched } from '@/app/Watched';
import { useHost } from '../HostContext';
import { CONVERSATION_PAGE, useChatPartner } from './ConversationPage';
import { MenuPage, type MenuRow } from './MenuPage';

export const MESSAGE_CENTRE = 'conversation';

/** The host's list of conversations, which also leads to the layer's notices and private messages. */
export function MessageCentre() {
  const { screens, state } = useHost().core;
  const isTattooist = isTattoo(useWatched(state.app).userInfo);
  const { nickname = '' } = useChatPartner();
  const row = (title: string, route: string): MenuRow => ({ title, open: () => screens.push(route) });

  // A tattooist gets five rows and anyone else four, and the first row's route differs between
  // them.
  const notices = [
    row('评论与回复', isTattooist ? 'FeedReplyMessages' : 'FanFeedReplyMessages'),
    row('关注与点赞', 'FeedLikedMessages'),
    row('关注消息', 'AttentionMessages'),
    ...(isTattooist ? [row('咨询消息', 'QuestionFeedMessages')] : []),
    row('系统消息', 'SystemMessages'),
  ];
  // The spread adds a note to a finished row.
  const chats = [
    { ...row(nickname, CONVERSATION_PAGE), note: '可转账、收款' },
    row('私信列表', 'ChatConversation'),
  ];

  return <MenuPage title="消息中心" groups={[notices, chats]} />;
}
