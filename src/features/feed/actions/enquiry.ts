import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { sameId } from '@/app/records/common';
import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';
import { getOwnerInfo } from '@/app/store/store';
import { toastError } from '@/app/toast';
import { EnquiryFeedAPI, PRICE_SHEET_ENQUIRY, ServerSendHxMessageAPI } from '../api';

/** The chat opens at once. Until its card has been sent, a second tap sends and opens nothing. */
const chatWithCard = oneAtATime(
  (userId: string, sendCard: () => Promise<unknown>) => {
    const sent = sendCard();
    navigation.push('Chat', { userId });
    return sent;
  },
  (userId) => userId,
);

/** Opens the chat with a post's author, into which the server drops a card about the post. */
export function toEnquiry(feedId: string | undefined, userId: string | undefined) {
  if (!feedId || !userId) return;
  void chatWithCard(userId, () => EnquiryFeedAPI(feedId));
}

/** Tattooists see their own price sheet only; a fan asks for it in the chat. */
export function tattooQuotation(author: UserInfo | undefined) {
  if (!passesLogin()) return;
  const viewer = getOwnerInfo();
  const userId = String(author?.userId ?? '');
  if (sameId(viewer.userId, userId)) return navigation.push('RatesDetail', { userId });
  if (isTattoo(viewer)) return toastError('纹身师身份不能查看报价');
  if (!userId) return;
  void chatWithCard(userId, () => ServerSendHxMessageAPI(userId, PRICE_SHEET_ENQUIRY));
}
