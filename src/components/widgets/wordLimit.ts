import { useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { isIOS } from '@/platform/os';

/** Letters at the end of a text, with the gaps that a pinyin keyboard sets. The nine-key one first shows its keys. */
const LETTERS = /[a-z➋-➒' \u2006]*$/i;
const GAPS = /[' \u2006]/g;
const KEYS = /[➋-➒]/g;
/** A syllable as far as it is typed. */
const SYLLABLE =
  /^(?:[zcs]h|[bpmfdtnlgkhjqxrzcsyw])?(?:a(?:i|o|ng?)?|e(?:i|r|ng?)?|i(?:a(?:o|ng?)?|e|ng?|o(?:ng?)?|u)?|o(?:u|ng?)?|u(?:a(?:i|ng?)?|[eino])?|v(?:an?|e|n)?)?$/;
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

/** Whether the text ends in pinyin, for which a choice of words is still to come. */
function endsInPinyin(text: string, wordStart: number) {
  const start = Math.max(wordStart, text.search(LETTERS));
  const [first = '', ...others] = text
    .slice(start)
    .replace(KEYS, '')
    .split(/[ \u2006]/);
  const isPinyin = (part: string) => part.split("'").every((syllable) => SYLLABLE.test(syllable));
  // Only a pinyin keyboard sets a gap by itself. It may have gone on from a Latin word.
  if (others.length > 0) return others.every(isPinyin);
  return isPinyin(first) && !/[a-z][ ,.!?]*$/i.test(text.slice(0, start));
}

/** Follows the last space typed, as far as it is known which the keyboard set by itself. */
function wordStartAfter(typed: { text: string; wordStart: number }, shown: string, text: string) {
  const [before, added] = splitChange(shown, text);
  if (added.endsWith(' ')) return before.length + added.length;
  return Math.min(typed.text === shown ? typed.wordStart : shown.lastIndexOf(' ') + 1, before.length);
}

/** Whether only pinyin runs past the limit, and was typed letter by letter. */
function mayRunOver(held: string, shown: string, text: string, limit: number, wordStart: number) {
  const [before, added, after] = splitChange(held, text);
  const words = `${before}${added.replace(LETTERS, '')}${after}`;
  const lettersIn = (whole: string) => whole.replace(GAPS, '').length;
  const isTyped = lettersIn(text) <= lettersIn(shown) + 1;
  return words.length <= limit && isTyped && endsInPinyin(`${before}${added}`, wordStart);
}

/**
 * iOS counts the pinyin being typed towards `maxLength`, and stops it halfway. So a field for words keeps its limit
 * here: until it is left it may show more letters than its owner is given. So does one with a `clean`, as a phone cuts a
 * pasted text before anybody hears of it. The answer goes over the field's own props.
 */
export function useWordLimit(props: TextInputProps, clean?: (text: string) => string): TextInputProps {
  const { maxLength, value, keyboardType = 'default', secureTextEntry, onChangeText, onBlur } = props;
  const [draft, setDraft] = useState<{ shown: string; held: string }>();
  const typed = useRef({ text: '', wordStart: 0 });
  // A password may be shown: then `secureTextEntry` is false.
  const isForWords = secureTextEntry === undefined && !DIGIT_KEYBOARDS.includes(keyboardType);
  if (maxLength === undefined || value === undefined) return {};
  if (clean) {
    return {
      maxLength: undefined,
      onChangeText(text) {
        const held = text.length > maxLength ? cutToLimit(value, clean(text), maxLength) : text;
        // A phone says nothing either when a full field takes no more.
        if (held === text || held !== value) onChangeText?.(held);
      },
    };
  }
  if (!isIOS || !isForWords) return {};

  // A value that the owner did not get from here goes before the draft.
  const shown = draft?.held === value ? draft.shown : value;
  return {
    maxLength: undefined,
    value: shown,
    onChangeText(text) {
      const held = cutToLimit(value, text, maxLength);
      const wordStart = wordStartAfter(typed.current, shown, text);
      const runsOver = held !== text && mayRunOver(value, shown, text, maxLength, wordStart);
      typed.current = { text: runsOver ? text : held, wordStart };
      setDraft(runsOver ? { shown: text, held } : undefined);
      onChangeText?.(held);
    },
    onBlur(event) {
      setDraft(undefined);
      onBlur?.(event);
    },
  };
}
