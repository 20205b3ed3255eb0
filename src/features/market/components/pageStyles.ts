import { StyleSheet } from 'react-native';
import { marketColors } from '@/assets/market/marketColors';

export const marketPage = StyleSheet.create({
  ground: { backgroundColor: marketColors.ground },
  /** For a list's content. */
  topGap: { paddingTop: 10 },
  /** For a header. */
  lineless: { borderBottomWidth: 0 },
});
