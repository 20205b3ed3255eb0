import { fileUri } from './fileUri';
import { isAndroid } from './os';

/** The host's pickers answer bare paths, which Android's image view would try to fetch from the network. */
export function imageUri(address: string): string {
  return isAndroid ? fileUri(address) : address;
}
