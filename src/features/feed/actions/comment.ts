import { EventBus } from '@/app/eventBus';
import { withNewComment, type CommentRecord, type CommentThread } from '../comments/commentList';
import { changeCards } from '../components/shownFeed';

type Page = CommentThread & { _id: string };

/** The cards take the page's own number, not a step: a reload may have brought them the change already. */
const showCount = ({ _id }: Page, { comment_count }: CommentThread) =>
  changeCards(_id, (shown) => (shown.comment_count === comment_count ? shown : { ...shown, comment_count }));

/** For a comment that was written on a post's page. The user may have left that by now. */
export function tellComment(page: Page, record: CommentRecord, rowId?: string) {
  showCount(page, withNewComment(page, record, rowId));
  EventBus.fire('commentAdded', { _id: page._id, record, rowId });
}

/** For a post's page to call as it updates: whatever changes its count after the first load changes that of the cards. */
export function followCount(before: Page & { initiateState: number }, page: Page) {
  if (before.initiateState === 1 && before.comment_count !== page.comment_count) showCount(page, page);
}
