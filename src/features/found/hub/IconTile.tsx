/*
 * Draws an icon centred on a tile, with all measures derived from `size`: 22 gives a corner radius
 * of 6.6 and a glyph of 13.
 */
import { View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import type { Icon } from '@/components/widgets/IconButton';

interface Props {
  icon: Icon;
  color: string;
  size: number;
}

/** A white glyph on a coloured, rounded square. */
export function IconTile({ icon: Glyph, color, size }: Props) {
  const box = { width: size, height: size, borderRadius: size * 0.3, backgroundColor: color };
  return (
    <View style={[commonStyles.center, box]}>
      <Glyph size={size / 2 + 2} color={colors.white} />
    </View>
  );
}
