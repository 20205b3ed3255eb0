/*
 * Copies text to the clipboard without making the caller wait; a failed copy is only logged.
 */
import { setStringAsync } from 'expo-clipboard';
import { log } from './log';

export function copyText(text: string | number | null | undefined) {
  // Null and undefined copy the empty text, while 0 still copies "0".
  setStringAsync(String(text ?? '')).catch((error: unknown) => log('copy failed', error));
}
