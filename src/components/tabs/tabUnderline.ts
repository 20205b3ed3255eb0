import type { ViewStyle } from 'react-native';
import { colors } from '../styles';

/** The short bar under the active tab. */
export function tabUnderline(width = 18, height = 3, backgroundColor: string = colors.accent): ViewStyle {
  return { width, height, borderRadius: height / 2, backgroundColor };
}
