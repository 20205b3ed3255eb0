import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { fileUri } from './fileUri';

/** Draws the view into a PNG, and answers an address that the photo library can save. */
export async function takeSnapshot(view: View): Promise<string> {
  return fileUri(await captureRef(view, { format: 'png', quality: 1 }));
}
