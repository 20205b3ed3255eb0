/*
 * Two stateless pieces for a picture grid: a dashed tile with a glyph for adding, and a slanted
 * cover ribbon. Neither handles presses itself.
 */
import ImageIcon from 'lucide-react-native/icons/image';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '../styles';
import { Text } from '../widgets/Text';

type AddTileProps = { glyph: 'plus' | 'picture'; radius: number; inset: boolean };

export function AddTile({ glyph, radius, inset }: AddTileProps) {
  // The capital letter matters: JSX takes a lower-case tag for a built-in element.
  const Glyph = glyph === 'plus' ? Plus : ImageIcon;
  return (
    <View style={[commonStyles.center, styles.tile, inset && styles.inset, { borderRadius: radius }]}>
      <Glyph size={32} color={colors.placeholder} strokeWidth={1.4} />
    </View>
  );
}

/** A ribbon across the top left corner of the first picture. */
export function CoverBadge() {
  return (
    <View style={styles.corner}>
      <Text style={styles.ribbon}>封面</Text>
    </View>
  );
}

/**
 * The ribbon's centre is at -19 + 35 = 16 across and 8 + 8 = 16 down, so it turns around a point
 * on the corner's diagonal. The corner box clips both ends and lets touches through to the
 * picture.
 */
const styles = StyleSheet.create({
  tile: {
    flex: 1,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.mist,
    backgroundColor: colors.ground,
  },
  inset: { marginLeft: 8 },
  corner: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 45,
    height: 45,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  ribbon: {
    position: 'absolute',
    top: 8,
    left: -19,
    width: 70,
    fontSize: 10,
    lineHeight: 16,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: colors.accent,
    transform: [{ rotate: '-45deg' }],
  },
});
