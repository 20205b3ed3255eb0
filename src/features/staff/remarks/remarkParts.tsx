/*
 * Shared pieces for showing the remarks that staff keep on a user: the push to the remark thread,
 * the maintainer's name with a button, and a bubble with a one-line variant. The components hold
 * no state and take their press handler from the caller. `RemarkLine` draws itself inside
 * `RemarkBubble`, so both have the same frame and pointer.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { UserInfo } from '@/app/records/user';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, PillButton, Text, Touchable } from '@/components/uiKit';
import type { PlanType } from '../types';

export function openRemarks(user: UserInfo | undefined, type: PlanType) {
  // The thread is opened by user id, so a press does nothing while there is no user or the id is
  // undefined. `type` travels along so that the thread belongs to the same plan.
  if (user?.userId !== undefined) navigation.push('RemarkDetail', { userId: user.userId, type });
}

/** The staff member in charge of a user, and the button to the user's remarks. */
export function RemarkActions({ maintainer, onPress }: { maintainer?: string; onPress: () => unknown }) {
  // An empty or missing name leaves out the pill, while the button stays. The `!!` turns an empty
  // string into false, because React Native does not accept a bare string outside a `Text`.
  return (
    <>
      {!!maintainer && (
        <View style={[commonStyles.center, styles.maintainer]}>
          <Text numberOfLines={1} style={styles.maintainerName}>
            {maintainer}
          </Text>
        </View>
      )}
      <PillButton outlined text="备注" height={24} style={styles.button} onPress={onPress} />
    </>
  );
}

/** A grey box that points at the avatar above it. */
export function RemarkBubble({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <View style={[styles.bubble, style]}>
      <View style={styles.pointer} />
      {children}
    </View>
  );
}

export function RemarkLine({ text, time, onPress }: { text: string; time?: string; onPress: () => unknown }) {
  return (
    <RemarkBubble>
      <Touchable style={[commonStyles.row, styles.line]} onPress={onPress}>
        <Text numberOfLines={1} style={styles.lineText}>
          {text}
        </Text>
        <Text style={styles.lineTime}>{time}</Text>
        <Arrow size={12} />
      </Touchable>
    </RemarkBubble>
  );
}

/**
 * The pointer is a 10 by 10 square turned by 45 degrees. With `top: -4` its centre lies 1 below
 * the bubble's upper edge and half its diagonal is about 7, so the tip rises about 6, which is
 * just what `marginTop: 6` leaves free.
 */
const styles = StyleSheet.create({
  maintainer: {
    maxWidth: 66,
    height: 24,
    paddingHorizontal: 7,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.mist,
  },
  maintainerName: { fontSize: 11, color: colors.secondary },
  button: { minWidth: 46 },
  bubble: {
    marginTop: 6,
    marginBottom: 14,
    marginHorizontal: pageMargin2,
    borderRadius: 6,
    backgroundColor: colors.ground,
  },
  pointer: {
    position: 'absolute',
    top: -4,
    left: 17,
    width: 10,
    height: 10,
    backgroundColor: colors.ground,
    transform: [{ rotate: '45deg' }],
  },
  line: { height: 36, gap: 4, paddingHorizontal: 10 },
  lineText: { flex: 1, fontSize: 13, color: colors.secondary },
  lineTime: { fontSize: 11, color: colors.muted },
});
