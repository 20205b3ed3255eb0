import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Draws the view into a PNG, and answers an address that the photo library can save. */
export async function takeSnapshot(view: View): Promise<string> {
  const path = await captureRef(view, { format: 'png', quality: 1 });
  return path.startsWith('/') ? `file://${path}` : path;
}
