/*
 * Draws a touchable card with a photo on the left and whatever lines the caller passes as children
 * on the right.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import type { Id } from '@/app/records/common';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { NetImage, Touchable } from '@/components/uiKit';

interface Props {
  /**
   * Handed to `openProfile` as it is, undefined included.
   */
  userId?: Id;
  photo?: string;
  children: ReactNode;
}

/** A large photo beside centred lines. A tap opens the profile. */
export function PhotoCard({ userId, photo, children }: Props) {
  return (
    <Touchable
      activeOpacity={0.8}
      style={[commonStyles.row, styles.card]}
      onPress={() => openProfile(userId)}
    >
      <NetImage source={photo} style={styles.photo} />
      <View style={styles.lines}>{children}</View>
    </Touchable>
  );
}

/**
 * The least height of 136 is the photo's 116 plus the padding of 10 above and below, so change the
 * three together.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 136,
    gap: 8,
    marginTop: 10,
    marginHorizontal: pageMargin2,
    padding: 10,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  photo: { width: 116, height: 116, borderRadius: 6, backgroundColor: colors.ground },
  lines: { flex: 1, alignItems: 'center', gap: 8 },
});
