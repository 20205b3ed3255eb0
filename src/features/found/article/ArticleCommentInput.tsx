import { useImperativeHandle, useState, type Ref } from 'react';
import { BottomInputAlert } from '@/components/inputs/BottomInputAlert';
import { colors } from '@/components/styles';
import type { CommentRecord } from '@/features/feed/comments/commentList';

export interface ReplyTarget {
  replyComment: CommentRecord;
  /** The comment of the list that is, or holds, `replyComment`. */
  rowId?: string;
}

/** What a reference to an `ArticleCommentInput` holds. */
export interface ArticleCommentInput {
  setReply(target: ReplyTarget): void;
}

interface Props {
  ref?: Ref<ArticleCommentInput>;
  articleId: string;
  visible: boolean;
  closeAlert: () => unknown;
  /** Answers whether the comment is out. A refused one is there again when the same is answered next. */
  sendAction: (content: string, target?: ReplyTarget) => Promise<boolean>;
}

const BUTTON_COLORS = { ready: '#FF3200', empty: colors.placeholder };

/** Takes a comment or a reply. Hiding it drops the text, but the target stays until something is handed over. */
export function ArticleCommentInput({ ref, articleId, sendAction, ...sheet }: Props) {
  const [target, setTarget] = useState<ReplyTarget>();
  useImperativeHandle(ref, () => ({ setReply: setTarget }), []);

  function handOver(content: string) {
    setTarget(undefined);
    return sendAction(content, target);
  }

  return (
    <BottomInputAlert
      {...sheet}
      button="发布"
      place={`article ${articleId} ${target?.replyComment._id ?? ''}`}
      buttonColors={BUTTON_COLORS}
      placeholder={target ? `回复${target.replyComment.userInfo?.nickname ?? ''}` : '随便说点什么吧'}
      sendAction={handOver}
    />
  );
}
