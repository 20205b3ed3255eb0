import { BRACKETED_EMOJI, EMOJI_MEANINGS, emojiCode } from './emojiNames';

/** A text being edited, with the cursor's position in it. */
export interface Draft {
  content: string;
  cursorIndex: number;
}

const TOKENS = /\[[^\]]+\]/g;

/** Bracketed Chinese names by code, such as "[白眼]". */
export const EMOTIONS_ZHCN: Record<string, string> = Object.fromEntries(
  BRACKETED_EMOJI.map((name) => [emojiCode(name), `[${EMOJI_MEANINGS[name]}]`]),
);

export function invertKeyValues(map: Record<string, string>): Record<string, string> {
  return Object.fromEntries(Object.entries(map).map(([key, value]) => [value, key]));
}

const CODES_BY_NAME = invertKeyValues(EMOTIONS_ZHCN);

/** Turns a typed text into its stored form. Brackets that name no emoji stay. */
export const namesToCodes = (text: string) => text.replace(TOKENS, (token) => CODES_BY_NAME[token] ?? token);

/** The bracketed token with which the text ends, if any. */
export function trailingToken(text: string): string | undefined {
  const last = text.match(TOKENS)?.at(-1);
  return last && text.endsWith(last) ? last : undefined;
}

/** An emoji without a bracketed name goes in as its code. */
export function insertEmoji({ content, cursorIndex }: Draft, code: string): Draft {
  const head = content.slice(0, cursorIndex) + (EMOTIONS_ZHCN[code] ?? code);
  return { content: head + content.slice(cursorIndex), cursorIndex: head.length };
}

/** Removes the bracketed token before the cursor, else one character. */
export function deleteBackwards({ content, cursorIndex }: Draft): Draft {
  const before = content.slice(0, cursorIndex);
  const removed = trailingToken(before) ?? Array.from(before).at(-1) ?? '';
  const head = before.slice(0, before.length - removed.length);
  return { content: head + content.slice(cursorIndex), cursorIndex: head.length };
}
