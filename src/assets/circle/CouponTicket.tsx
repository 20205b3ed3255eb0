/*
 * Lays out a coupon as a row of fixed height: the caller's children fill the face on the left, and
 * a stub on the right carries the action. `received` changes the ground colour and the default
 * words, while `action` replaces those words in both states. Whether the stub can be pressed
 * depends solely on `onStubPress`.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors } from '../colors';

type Props = {
  received: boolean;
  /** For two tickets side by side. */
  narrow?: boolean;
  /** Replaces the words on the stub. */
  action?: string;
  onStubPress?: () => unknown;
  children: ReactNode;
};

/** A ticket with a stub. It fades once the viewer has claimed it. */
export function CouponTicket({ received, narrow, action, onStubPress, children }: Props) {
  // Without a handler the stub is a plain View and the spread below adds neither role nor onPress,
  // so it is not announced as a button.
  const Stub = onStubPress ? Pressable : View;
  return (
    <View style={[styles.ticket, received && styles.faded]}>
      <View style={[styles.face, narrow && styles.narrowFace]}>{children}</View>
      <Stub
        style={[styles.stub, narrow && styles.narrowStub]}
        {...(onStubPress && { role: 'button', onPress: onStubPress })}
      >
        <View style={[styles.notch, styles.topNotch]} />
        <Text style={[styles.action, narrow && styles.narrowAction]}>
          {action ?? (received ? '已领取' : '去领取')}
        </Text>
        <View style={[styles.notch, styles.bottomNotch]} />
      </Stub>
    </View>
  );
}

/**
 * Each notch is a circle of 12 moved out by 6, so its centre sits on the stub's corner; `overflow:
 * 'hidden'` on the ticket cuts away the outer half.
 */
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
  narrowFace: { paddingLeft: 10, paddingRight: 2 },
  narrowStub: { width: 50 },
  narrowAction: { fontSize: 12 },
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
