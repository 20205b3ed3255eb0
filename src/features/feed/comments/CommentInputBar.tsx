import { toastFailure } from '@/app/toast';
import { ChatInputBar } from '@/components/uiKit';
import { commentAPI, replyFields } from '../commentApi';
import type { CommentRecord } from './commentList';
import { passesCommentChecks, type Commented } from './commentRules';

export interface CommentInputProps {
  feed: Commented;
  showNameApproveDialog: () => unknown;
  /** `rowId` is the one that came with the reply target. The record is missing when the server sent none back. */
  commentSucc: (record: CommentRecord | undefined, rowId?: string) => unknown;
}

interface Props extends CommentInputProps {
  commentFail: () => unknown;
  replyComment?: CommentRecord;
  rowId?: string;
}

/** The kit's composer, sending a comment on a post or a reply. */
export class CommentInputBar extends ChatInputBar<Props, { replyName?: string | null }> {
  override getInitState() {
    return { replyName: this.props.replyComment?.userInfo?.nickname };
  }

  override _haveSubmitRight() {
    return passesCommentChecks(this.props.feed, this.props.showNameApproveDialog);
  }

  override async _comment(content: string | null, image_urls?: string[]) {
    const { feed, replyComment, rowId, commentSucc, commentFail } = this.props;
    const res = await commentAPI({ content, image_urls, feed_id: feed._id, ...replyFields(replyComment) });
    if (!res.isOk) {
      toastFailure(res);
      this.stopSending();
      return commentFail();
    }
    this._submitSucc();
    return commentSucc(res.data.data, rowId);
  }
}
