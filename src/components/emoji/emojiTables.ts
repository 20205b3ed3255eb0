import type { ImageSourcePropType } from 'react-native';
import { imageUrl } from '@/app/upload/pictures';
import { EMOJI_MEANINGS, emojiCode, OWL_MEANINGS } from './emojiNames';
import { EMOJI_PICTURES } from './emojiPictures';

/** Pictures by code, in the picker's order. */
export type EmojiPictures = Record<string, ImageSourcePropType>;

function byCode<From, To>(byName: Record<string, From>, valueOf: (name: string, value: From) => To) {
  return Object.fromEntries(
    Object.entries(byName).map(([name, value]) => [emojiCode(name), valueOf(name, value)]),
  );
}

// Stored comments hold sticker addresses in this plain-HTTP form.
const plainUrl = (key: string) => imageUrl(key).replace(/^https:/, 'http:');

const owlUrl = (name: string) => plainUrl(`emotions_owl_${name}_100x100_new.png`);

export const EMOTIONS_DATA_VERSION = '1.0.0';

/** Picture addresses by code, for drawing texts. */
export const EMOTIONS_DATA = byCode(EMOJI_MEANINGS, (name) => plainUrl(`emotions_smile_${name}.png`));

export const EMOTIONS_DATA_KEYBOARD: EmojiPictures = byCode(EMOJI_PICTURES, (_, picture) => picture);

/** Sticker addresses by code. A sticker is sent as a comment's picture, never inside its text. */
export const OWLS_NET_DATA_100 = byCode(OWL_MEANINGS, owlUrl);

export const OWLS_DATA_KEYBOARD: EmojiPictures = byCode(OWL_MEANINGS, (name) => ({ uri: owlUrl(name) }));

/** What a screen reader says for a code. */
export const MEANINGS_BY_CODE = byCode({ ...EMOJI_MEANINGS, ...OWL_MEANINGS }, (_, meaning) => meaning);
