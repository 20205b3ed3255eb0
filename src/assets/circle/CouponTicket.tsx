import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '../colors';

type Props = { received: boolean; children: ReactNode };

/** A ticket with a stub. It fades once the viewer has claimed it. */
export function CouponTicket({ received, children }: Props) {
  return (
    <View style={[styles.ticket, received && styles.faded]}>
      <View style={styles.face}>{children}</View>
      <View style={styles.stub}>
        <View style={[styles.notch, styles.topNotch]} />
        <Text style={styles.action}>{received ? '已领取' : '去领取'}</Text>
        <View style={[styles.notch, styles.bottomNotch]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ticket: {
    height: 72,
    flexDirection: 'row',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.red,
  },
  faded: { backgroundColor: '#f5a39c' },
  face: { flex: 1, justifyContent: 'center', gap: 4, paddingHorizontal: 16 },
  stub: { width: 80, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.08)' },
  action: { fontSize: 14, fontWeight: '600', color: colors.cream },
  notch: {
    position: 'absolute',
    left: -6,
    width: 12,
    height: 12,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  topNotch: { top: -6 },
  bottomNotch: { bottom: -6 },
});
