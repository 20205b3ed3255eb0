import { StyleSheet } from 'react-native';
import { colors, pageBgColor, pageMargin2 } from '@/components/styles';

/** What the rows of the wallet's lists share. */
export const rowStyles = StyleSheet.create({
  card: { paddingHorizontal: pageMargin2, backgroundColor: colors.white },
  band: { borderTopWidth: 10, borderTopColor: pageBgColor },
  line: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  text: { fontSize: 14 },
  small: { fontSize: 12, color: colors.muted },
});
