import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Keyboard } from 'react-native';
import { toast } from '@/app/toast';
import { replyPlaceholder } from '@/components/inputs/replyPlaceholder';
import type { Input } from '@/components/uiKit';
import type { Player, ThreadComment } from '../types';

export interface CommentBarHandle {
  /** Focuses the field, to answer this comment. */
  replyTo(comment: ThreadComment): void;
}

const MAX_LENGTH = 120;

/** The field of a thread's comment bar. Losing the focus empties it, so it holds text only while it has the focus. */
export function useReplyField(ref: Ref<CommentBarHandle> | undefined, placeholder?: string) {
  const field = useRef<Input>(null);
  const [text, setText] = useState('');
  const [answered, setAnswered] = useState<Player>();

  useImperativeHandle(ref, () => ({
    replyTo({ userInfo }) {
      setAnswered(userInfo);
      field.current?.focus();
    },
  }));

  function reset() {
    setText('');
    setAnswered(undefined);
  }

  return {
    text,
    replyUserId: answered?.userId,
    inputProps: {
      ref: field,
      multiline: true,
      maxLength: MAX_LENGTH,
      value: text,
      placeholder: replyPlaceholder(answered?.nickname, placeholder),
      onChangeText: setText,
      onBlur: reset,
    },
    onPosted: () => {
      toast('发布成功！');
      reset();
      Keyboard.dismiss();
    },
  };
}
