import { EventBus } from '@/app/eventBus';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { sameId } from '@/app/records/common';
import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';
import { getOwnerInfo } from '@/app/store/store';
import { toastError } from '@/app/toast';
import { EnquiryFeedAPI, PRICE_SHEET_ENQUIRY, ServerSendHxMessageAPI } from '../api';

/** One at a time for each kind of card and whom it goes to. */
const sendCard = oneAtATime(
  async (_card: string, send: () => Promise<unknown>) => {
    await send();
    // The chat may have loaded before.
    EventBus.fire('onChatRead');
  },
  (card) => card,
);

/** The chat opens at once, also while an earlier card is still on its way. */
function chatWithCard(userId: string, card: string, send: () => Promise<unknown>) {
  void sendCard(card, send);
  navigation.push('Chat', { userId });
}

/** Opens the chat with a post's author, into which the server drops a card about the post. */
export function toEnquiry(feedId: string | undefined, userId: string | undefined) {
  if (!feedId || !userId) return;
  chatWithCard(userId, `post ${feedId}`, () => EnquiryFeedAPI(feedId));
}

/** Tattooists see their own price sheet only; a fan asks for it in the chat. */
export function tattooQuotation(author: UserInfo | undefined) {
  if (!passesLogin()) return;
  const viewer = getOwnerInfo();
  const userId = String(author?.userId ?? '');
  if (sameId(viewer.userId, userId)) return navigation.push('RatesDetail', { userId });
  if (isTattoo(viewer)) return toastError('纹身师身份不能查看报价');
  if (!userId) return;
  chatWithCard(userId, `prices ${userId}`, () => ServerSendHxMessageAPI(userId, PRICE_SHEET_ENQUIRY));
}
