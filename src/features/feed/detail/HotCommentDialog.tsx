import { useImperativeHandle, useState, type Ref } from 'react';
import type { Comment } from '@/app/records/comment';
import { ConfirmCard } from './ConfirmCard';

/** What a reference to a `HotCommentDialog` holds. */
export interface HotCommentDialog {
  /** Always opens it. */
  toggle(comment: Comment, content: string): void;
}

interface Props {
  ref?: Ref<HotCommentDialog>;
  hotCommitDialog: (comment: Comment) => unknown;
}

/** Asks staff before a comment's hot mark changes. */
export function HotCommentDialog({ ref, hotCommitDialog }: Props) {
  const [asked, setAsked] = useState<{ comment: Comment; content: string }>();
  useImperativeHandle(ref, () => ({ toggle: (comment, content) => setAsked({ comment, content }) }), []);
  if (!asked) return null;

  const hide = () => setAsked(undefined);
  const confirm = () => {
    hide();
    hotCommitDialog(asked.comment);
  };
  return <ConfirmCard question={asked.content} dim={0.6} onCancel={hide} onConfirm={confirm} />;
}
