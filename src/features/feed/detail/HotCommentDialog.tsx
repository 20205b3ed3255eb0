import { useImperativeHandle, useState, type Ref } from 'react';
import { ConfirmCard } from './ConfirmCard';

/** What a reference to a `HotCommentDialog` holds. */
export interface HotCommentDialog {
  /** Always opens it. */
  toggle(index: number, content: string): void;
}

interface Props {
  ref?: Ref<HotCommentDialog>;
  hotCommitDialog: (index: number) => unknown;
}

/** Asks staff before a comment's hot mark changes. */
export function HotCommentDialog({ ref, hotCommitDialog }: Props) {
  const [asked, setAsked] = useState<{ index: number; content: string }>();
  useImperativeHandle(ref, () => ({ toggle: (index, content) => setAsked({ index, content }) }), []);
  if (!asked) return null;

  const hide = () => setAsked(undefined);
  const confirm = () => {
    hide();
    hotCommitDialog(asked.index);
  };
  return <ConfirmCard question={asked.content} dim={0.6} onCancel={hide} onConfirm={confirm} />;
}
