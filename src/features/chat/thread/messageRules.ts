import { notYetHeld } from '@/app/lists';
import { sameId, type Id } from '@/app/records/common';
import { MessageKind, type ChatMessage, type MessageSender } from '../types';

const UNSIZED_SIDE = 150;
const PICTURE_SHARE = 0.35;

/** Who sent a message, whether `from` is a record or a bare id. */
export function senderOf(message: ChatMessage) {
  const { from, payload } = message;
  const sender: MessageSender =
    typeof from === 'object'
      ? from
      : { userId: from, companyId: message.companyId, company: message.company };
  const shopId = String(sender.companyId || sender.company?._id || '');
  return {
    userId: sender.userId,
    avatar: sender.avatar || payload?.ext?.from_avatar,
    shopId: shopId === '0' ? '' : shopId,
  };
}

export type MessageContent =
  { kind: 'card'; title: string } | { kind: 'text'; text: string } | { kind: 'picture'; url: string };

/** Nothing for a message that the chat cannot draw. */
export function contentOf({ payload }: ChatMessage): MessageContent | undefined {
  const { type, msg = '', url = '' } = payload?.bodies?.[0] ?? {};
  if (Number(payload?.ext?.message_type) === MessageKind.questionCard)
    return { kind: 'card', title: payload?.ext?.title || msg };
  if (type === 'txt') return { kind: 'text', text: msg };
  return type === 'img' ? { kind: 'picture', url } : undefined;
}

/** A picture's proportions stand at the end of its key. */
export function pictureBox(url: string, windowWidth: number) {
  const [, across, down] = /(\d+)X(\d+)(?=\.|$)/.exec(url)?.map(Number) ?? [];
  if (!across || !down) return { width: UNSIZED_SIDE, height: UNSIZED_SIDE };
  const width = windowWidth * PICTURE_SHARE;
  return { width, height: (width * down) / across };
}

/**
 * The viewer's own message with this text or picture, if it has come since the list held `held`. `newest` is the newest page,
 * from the oldest message to the newest; one that does not reach back to what was held tells nothing.
 */
export function findDelivered(
  newest: ChatMessage[],
  held: ChatMessage[],
  viewerId: Id | undefined,
  sent: string,
) {
  const heldIds = new Set(held.map(({ _id }) => _id));
  const joint = newest.findLastIndex(({ _id }) => heldIds.has(_id));
  if (joint < 0 && held.length > 0) return undefined;
  return newest.slice(joint + 1).find((message) => {
    const { msg, url } = message.payload?.bodies?.[0] ?? {};
    return sameId(senderOf(message).userId, viewerId) && [msg, url].includes(sent);
  });
}

/** Two runs of messages as one. A message that was sent while a page was on its way can be in both. */
export const joinMessages = (earlier: ChatMessage[], later: ChatMessage[]) => [
  ...earlier,
  ...notYetHeld(earlier, later),
];
