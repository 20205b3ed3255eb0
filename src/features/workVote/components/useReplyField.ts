import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Keyboard } from 'react-native';
import { toast } from '@/app/toast';
import { useBlurWithKeyboard } from '@/components/inputs/keyboard';
import { replyPlaceholder } from '@/components/inputs/replyPlaceholder';
import type { Input } from '@/components/uiKit';
import type { Player, ThreadComment } from '../types';

export interface CommentBarHandle {
  /** Focuses the field, to answer this comment. */
  replyTo(comment: ThreadComment): void;
}

interface Draft {
  text?: string;
  /** Who wrote the comment that it answers. */
  answered?: Player;
}

const MAX_LENGTH = 120;
const EMPTY = { text: '', answered: undefined };

/** The field of a thread's comment bar. Losing the focus empties it, so it holds text only while it has the focus. */
export function useReplyField(ref: Ref<CommentBarHandle> | undefined, placeholder?: string) {
  const field = useRef<Input>(null);
  const [draft, setDraft] = useState<Draft>(EMPTY);
  const { text, answered } = draft;
  /** What a request that ends later finds in the field. */
  const latest = useRef(draft);
  useBlurWithKeyboard(field);

  function change(changes: Draft) {
    latest.current = { ...latest.current, ...changes };
    setDraft(latest.current);
  }

  useImperativeHandle(ref, () => ({
    replyTo({ userInfo }) {
      change({ answered: userInfo });
      field.current?.focus();
    },
  }));

  const reset = () => change(EMPTY);

  return {
    text,
    replyUserId: answered?.userId,
    inputProps: {
      ref: field,
      multiline: true,
      maxLength: MAX_LENGTH,
      value: text,
      placeholder: replyPlaceholder(answered?.nickname, placeholder),
      onChangeText: (typed: string) => change({ text: typed }),
      onBlur: reset,
    },
    /** Of the render that sent the text. The user may have begun another comment since. */
    onPosted: () => {
      toast('发布成功！');
      if (latest.current === draft) {
        reset();
        Keyboard.dismiss();
      } else if (latest.current.text === text) change({ text: '' });
    },
  };
}
