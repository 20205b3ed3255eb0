import { useImperativeHandle, useState, type Ref } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { Overlay } from '@/components/dialogs/Overlay';
import { CommentInputBar, type CommentInputProps } from './CommentInputBar';
import type { CommentRecord } from './commentList';

/** What a reference to a `CommentInputModal` holds. */
export interface CommentInputModal {
  /** Opens it for a comment on the post, or closes it. */
  toggle(): void;
  /** `rowId` is the comment under which the reply goes. */
  setReply(record: CommentRecord | undefined, rowId?: string): void;
  /** Call right after opening it: the emoji panel shows in place of the keyboard. */
  showEmotions(): void;
  dismiss(): void;
}

interface Props extends CommentInputProps {
  ref?: Ref<CommentInputModal>;
}

/** Lasts as long as the input is open, so that no opening inherits anything from the last. */
interface Opening {
  replyComment?: CommentRecord;
  rowId?: string;
  needShowEmotions?: boolean;
  isSending?: boolean;
}

/** The dimmed overlay that holds the comment input. */
export function CommentInputModal({ ref, ...input }: Props) {
  const [opening, setOpening] = useState<Opening>();
  const change = (patch: Partial<Opening>) => setOpening((held) => held && { ...held, ...patch });

  useImperativeHandle(ref, () => ({
    toggle: () => setOpening((held) => (held ? undefined : {})),
    setReply: (replyComment, rowId) => setOpening({ replyComment, rowId }),
    showEmotions: () => change({ needShowEmotions: true }),
    dismiss: () => setOpening(undefined),
  }));
  if (!opening) return null;

  const { isSending, ...target } = opening;
  function close() {
    if (isSending) return;
    Keyboard.dismiss();
    setOpening(undefined);
  }

  return (
    <Overlay visible dim={0.7} style={styles.overlay} onBackdropPress={close}>
      <CommentInputBar
        {...input}
        {...target}
        showKeyboard={!target.needShowEmotions}
        onClickSend={() => change({ isSending: true })}
        onSendStopped={() => change({ isSending: false })}
      />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  overlay: { alignItems: 'stretch', justifyContent: 'flex-end' },
});
