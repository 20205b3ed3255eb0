import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TearLine } from '@/assets/coupon/TearLine';
import { colors, commonStyles, pageBgColor, pageMargin2 } from '@/components/styles';

interface Props {
  /** The row below the perforation. */
  stub?: ReactNode;
  /** Lies over the card, and places itself. */
  stamp?: ReactNode;
  /** The upper row. */
  children: ReactNode;
}

/** The card of a coupon, on the page's grey. */
export function Ticket({ stub, stamp, children }: Props) {
  return (
    <View style={styles.card}>
      <View style={[commonStyles.row, styles.row, styles.face]}>{children}</View>
      {stub && (
        <>
          <TearLine ground={pageBgColor} />
          <View style={[commonStyles.row, styles.row, styles.stub]}>{stub}</View>
        </>
      )}
      {stamp}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: pageMargin2,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  row: { justifyContent: 'space-between', gap: 10, paddingHorizontal: 16 },
  face: { minHeight: 80, paddingVertical: 12 },
  stub: { paddingTop: 4, paddingBottom: 13 },
});
