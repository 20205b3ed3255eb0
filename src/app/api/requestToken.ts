import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import type { Id } from '../records/common';
import { settings } from '../settings/settings';

export interface RequestToken {
  timestamp: number;
  token: string;
}

const digest = (text: string) => bytesToHex(md5(utf8ToBytes(text)));

/** The proof that the server asks for before it sends a captcha or tells anything about `value`. */
export function makeRequestToken(value: string, secondWord = settings.tokenSecondWord): RequestToken {
  const timestamp = Date.now();
  const inner = digest(`${value}${timestamp}${settings.tokenFirstWord}`);
  return { timestamp, token: digest(`${inner}${timestamp}${secondWord}`) };
}

/** The proof that goes with a user's feed-visit statistics. */
export function makeVisitToken(userId: Id): string {
  const inner = digest(`${userId}${settings.visitTokenFirstWord}`);
  return digest(`${inner}${userId}${settings.visitTokenSecondWord}`);
}
