import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import type { ApiResponse } from '@/app/http/response';
import { sameId } from '@/app/records/common';
import { toast, toastFailure } from '@/app/toast';
import { Composer } from '@/components/inputs/Composer';
import { useBlurWithKeyboard } from '@/components/inputs/keyboard';
import { replyPlaceholder } from '@/components/inputs/replyPlaceholder';
import type { Input } from '@/components/uiKit';
import type { Player, ThreadComment } from '../types';

export interface CommentBarHandle {
  /** Focuses the field, to answer this comment. */
  replyTo(comment: ThreadComment): void;
}

interface Draft {
  text: string;
  /** Who wrote the comment that it answers. */
  answered?: Player;
  /** A local file. */
  picture?: string;
}

const MAX_LENGTH = 120;
const EMPTY: Draft = { text: '' };

/** The field of a thread's comment bar. Losing the focus empties it, but for a picture and what was refused. */
export function useReplyField(
  ref: Ref<CommentBarHandle> | undefined,
  threadId: string,
  placeholder?: string,
) {
  const field = useRef<Input>(null);
  const [draft, setDraft] = useState(EMPTY);
  const [composer] = useState(() => new Composer(EMPTY, setDraft));
  useEffect(() => composer.open(`thread ${threadId}`), [composer, threadId]);
  useBlurWithKeyboard(field);

  useImperativeHandle(ref, () => ({
    replyTo({ userInfo }) {
      if (!sameId(userInfo?.userId, composer.draft.answered?.userId)) composer.setAside();
      composer.change({ answered: userInfo });
      field.current?.focus();
    },
  }));

  return {
    draft,
    inputProps: {
      ref: field,
      multiline: true,
      maxLength: MAX_LENGTH,
      value: draft.text,
      ...composer.hint(replyPlaceholder(draft.answered?.nickname, placeholder)),
      onChangeText: (text: string) => composer.change({ text }),
      onBlur: () => composer.forget({ text: '', answered: undefined }),
    },
    hold: (picture: string) => composer.change({ picture }),
    /** `post` answers nothing when it has not come to the request. */
    async send(post: (draft: Draft) => Promise<ApiResponse | undefined>, onPosted: () => unknown) {
      const { text, picture } = composer.draft;
      if (!text && !picture) return;
      await composer.send(async (sent) => {
        const res = await post(sent);
        if (!res?.isOk) {
          if (res) toastFailure(res);
          return false;
        }
        toast('发布成功！');
        // The user may have begun another comment meanwhile.
        if (composer.isFree) field.current?.blur();
        onPosted();
        return true;
      });
    },
  };
}
