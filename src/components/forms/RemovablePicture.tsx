/*
 * Draws a square picture in stacked layers, where a later sibling lies above an earlier one:
 * image, optional tap area, the caller's children, then the delete badge. The badge comes last, so
 * it stays pressable over the rest. The badge is also exported for other tiles, and it positions
 * itself absolutely inside its parent.
 */
import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, pageBgColor } from '../styles';
import { IconButton } from '../widgets/IconButton';
import { NetImage } from '../widgets/NetImage';
import { Touchable } from '../widgets/Touchable';

type Props = {
  uri: string;
  size: number;
  radius: number;
  /**
   * Left out, it reaches the badge as undefined, so the default of 20 there applies.
   */
  badgeSize?: number;
  style?: StyleProp<ViewStyle>;
  /** Drawn over the picture. */
  children?: ReactNode;
  onDelete: () => unknown;
  onPress?: () => unknown;
};

/** A square picture with a delete badge at its top right corner. */
export function RemovablePicture({
  uri,
  size,
  radius,
  badgeSize,
  style,
  children,
  onDelete,
  onPress,
}: Props) {
  const square = { width: size, height: size };
  return (
    <View testID="picked-picture" style={[styles.cell, square, { borderRadius: radius }, style]}>
      <NetImage source={uri} cut={false} style={square} />
      {onPress && (
        <Touchable accessibilityLabel="查看图片" style={StyleSheet.absoluteFill} onPress={onPress} />
      )}
      {children}
      <DeleteBadge label="删除图片" size={badgeSize} onPress={onDelete} />
    </View>
  );
}

export function DeleteBadge({
  label,
  size = 20,
  onPress,
}: {
  label: string;
  /**
   * The glyph takes 70% of this: 20 gives a glyph of 14 in a badge of 20.
   */
  size?: number;
  onPress: () => unknown;
}) {
  return (
    <IconButton
      icon={X}
      label={label}
      size={size * 0.7}
      color={colors.white}
      style={[styles.badge, { width: size, height: size }]}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  cell: { overflow: 'hidden', backgroundColor: pageBgColor },
  badge: { position: 'absolute', top: 0, right: 0, borderBottomLeftRadius: 6, backgroundColor: '#0009' },
});
