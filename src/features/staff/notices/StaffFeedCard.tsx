/*
 * Draws a post inside a staff notice, with the caller's controls at the end of the author row.
 * useShownFeed turns the given data and the staff rules into the post to draw and its like and
 * collect handlers. The card, its body and its comment button all lead to the same detail page.
 */
import type { ReactNode } from 'react';
import { collectFeedAPI, unCollectFeedAPI } from '@/app/api/feeds';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { FeedType, type Feed } from '@/app/records/feed';
import { toastOutcome } from '@/app/toast';
import { Touchable } from '@/components/uiKit';
import { openFeedByType } from '@/features/feed/actions/open';
import { CircleChip, MentionBlock, PlaceAndTime, QuestionBand } from '@/features/feed/components/cardBlocks';
import { CircleCardBar } from '@/features/feed/components/CircleCardBar';
import { feedRow } from '@/features/feed/components/feedRow';
import { PostBody } from '@/features/feed/components/PostBody';
import { useShownFeed, type CardRules } from '@/features/feed/components/useShownFeed';
import { StaffAuthorRow } from '../components/StaffAuthorRow';
import { WORK_NOTICE } from './noticeKinds';

interface Props {
  data: Feed;
  /** The kind of the notice that brought the post. */
  type?: number;
  /** Ends the author row. */
  aside?: ReactNode;
}

/** Staff like without the approval limit, and collect as they would an article. */
const STAFF_RULES: CardRules = {
  mayLike: passesLogin,
  // The state before the press chooses the request. The new state is reported just on success, so
  // a failed request leaves the mark as it was, while the toast tells either outcome.
  async toggleCollect({ _id, isFavorite }, onChanged) {
    if (!passesLogin()) return;
    const res = await (isFavorite ? unCollectFeedAPI(_id) : collectFeedAPI(_id));
    if (res.isOk) onChanged(!isFavorite);
    toastOutcome(res.isOk);
  },
};

function StaffFeedCard({ data, type, aside }: Props) {
  const { feed, like, collect } = useShownFeed(data, STAFF_RULES);

  // A work notice opens the work itself and does nothing when the post has no productId. Without a
  // type the conversion gives NaN, which never equals the work kind, so the post opens by its own
  // type.
  function toDetail() {
    if (Number(type) !== WORK_NOTICE) openFeedByType(feed);
    else if (feed.productId) navigation.push('ProductDetail', { _id: feed.productId });
  }

  return (
    <Touchable holdsButtons activeOpacity={1} onPress={toDetail}>
      <StaffAuthorRow userInfo={feed.userInfo}>{aside}</StaffAuthorRow>
      <PostBody feed={feed} from={0} toDetail={toDetail} />
      <PlaceAndTime feed={feed} />
      <CircleChip topic={feed.topic} />
      <MentionBlock user={feed.atUserList?.[0]} avatarSize={31} />
      {feed.type === FeedType.answer && <QuestionBand question={feed.interLocution} label="问答：" />}
      <CircleCardBar showCount noDivider feed={feed} onCollect={collect} onLike={like} onComment={toDetail} />
    </Touchable>
  );
}

export const StaffFeedItem = feedRow(StaffFeedCard);
