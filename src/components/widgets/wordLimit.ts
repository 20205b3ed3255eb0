import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { isIOS } from '@/platform/os';

/** Pinyin at the end of a text, with the gaps that the keyboard sets. The nine-key one first shows its keys. */
const PINYIN = /[a-z➋-➒' \u2006]*$/i;
const GAPS = /[' \u2006]/g;
const DIGIT_KEYBOARDS = ['numeric', 'number-pad', 'decimal-pad', 'phone-pad'];

function commonStart(one: string, other: string) {
  let length = 0;
  while (length < one.length && one[length] === other[length]) length++;
  return length;
}

const reversed = (text: string) => text.split('').reverse().join('');

/** Splits off what was put into `held` to make it `text`. */
function splitChange(held: string, text: string) {
  const start = commonStart(held, text);
  const end = text.length - commonStart(reversed(held.slice(start)), reversed(text.slice(start)));
  return [text.slice(0, start), text.slice(start, end), text.slice(end)] as const;
}

/** Shortens what was put into `held` until all fits, as a phone's own limit does. */
function cutToLimit(held: string, text: string, limit: number) {
  if (text.length <= limit) return text;
  const [before, added, after] = splitChange(held, text);
  const room = Math.max(0, limit - before.length - after.length);
  // Half an emoji may be left over.
  return `${before}${added.slice(0, room)}${after}`.replace(/[\uD800-\uDFFF]/gu, '');
}

/** Whether only letters run past the limit, and were typed one by one: a choice of words may still replace them. */
function mayBePinyin(held: string, shown: string, text: string, limit: number) {
  const [before, added, after] = splitChange(held, text);
  const words = `${before}${added.replace(PINYIN, '')}${after}`;
  const lettersIn = (whole: string) => whole.replace(GAPS, '').length;
  return words.length <= limit && lettersIn(text) <= lettersIn(shown) + 1;
}

/**
 * iOS counts the pinyin being typed towards `maxLength`, and stops it halfway. So a field for words keeps its limit
 * here: until it is left it may show more letters than its owner is given. The answer goes over the field's own props.
 */
export function useWordLimit(props: TextInputProps): TextInputProps {
  const { maxLength, value, keyboardType = 'default', secureTextEntry, onChangeText, onBlur } = props;
  const [draft, setDraft] = useState<{ shown: string; held: string }>();
  // A password may be shown: then `secureTextEntry` is false.
  const isForWords = secureTextEntry === undefined && !DIGIT_KEYBOARDS.includes(keyboardType);
  if (!isIOS || !isForWords || maxLength === undefined || value === undefined) return {};

  // A value that the owner did not get from here goes before the draft.
  const shown = draft?.held === value ? draft.shown : value;
  return {
    maxLength: undefined,
    value: shown,
    onChangeText(text) {
      const held = cutToLimit(value, text, maxLength);
      const runsOver = held !== text && mayBePinyin(value, shown, text, maxLength);
      setDraft(runsOver ? { shown: text, held } : undefined);
      onChangeText?.(held);
    },
    onBlur(event) {
      setDraft(undefined);
      onBlur?.(event);
    },
  };
}
