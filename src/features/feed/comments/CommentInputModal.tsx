import { useImperativeHandle, useState, type Ref } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { Overlay } from '@/components/dialogs/Overlay';
import { CommentInputBar, type CommentInputProps } from './CommentInputBar';
import type { CommentRecord } from './commentList';
import { closed, interrupted, opened, shownOpening, withChange, without, type Opening } from './openings';

/** What a reference to a `CommentInputModal` holds. */
export interface CommentInputModal {
  /** Opens it for a comment on the post, or closes it. */
  toggle(): void;
  /** `rowId` is the comment under which the reply goes. */
  setReply(record: CommentRecord | undefined, rowId?: string): void;
  /** Call right after opening it: the emoji panel shows in place of the keyboard. */
  showEmotions(): void;
}

interface Props extends CommentInputProps {
  ref?: Ref<CommentInputModal>;
}

/** The dimmed overlay that holds the comment input. What was refused or left by the back key comes back. */
export function CommentInputModal({ ref, ...input }: Props) {
  const [openings, setOpenings] = useState<Opening[]>([]);

  useImperativeHandle(ref, () => ({
    toggle: () => setOpenings((held) => (shownOpening(held) ? closed(held) : opened(held))),
    setReply: (replyComment, rowId) => setOpenings((held) => opened(held, { replyComment, rowId })),
    showEmotions: () =>
      setOpenings((held) => withChange(held, shownOpening(held)?.id ?? 0, { needShowEmotions: true })),
  }));

  return openings.map(({ id, state, isAway, ...target }) => {
    const change = (changes: Partial<Opening>) => setOpenings((held) => withChange(held, id, changes));
    function close() {
      if (state === 'sending') return;
      Keyboard.dismiss();
      setOpenings(closed);
    }

    return (
      <Overlay
        key={id}
        visible
        isAway={isAway}
        dim={0.7}
        style={styles.overlay}
        onBackdropPress={close}
        onBackKey={state === 'sending' ? null : () => setOpenings(interrupted)}
      >
        <CommentInputBar
          {...input}
          {...target}
          isAway={isAway}
          showKeyboard={!target.needShowEmotions}
          onClickSend={() => change({ state: 'sending' })}
          onSendStopped={() => change({ state: 'refused' })}
          commentSucc={(record, rowId) => {
            setOpenings((held) => without(held, id));
            input.commentSucc(record, rowId);
          }}
          commentFail={() => setOpenings(closed)}
        />
      </Overlay>
    );
  });
}

const styles = StyleSheet.create({
  overlay: { alignItems: 'stretch', justifyContent: 'flex-end' },
});
