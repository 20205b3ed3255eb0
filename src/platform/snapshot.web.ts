import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

// A browser has no temporary files.
export const takeSnapshot = (view: View) =>
  captureRef(view, { format: 'png', quality: 1, result: 'data-uri' });
