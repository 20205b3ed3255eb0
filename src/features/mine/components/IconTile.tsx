import { View } from 'react-native';
import { commonStyles } from '@/components/styles';
import type { Icon } from '@/components/widgets/IconButton';

interface Props {
  icon: Icon;
  /** As "#rrggbb". */
  tint: string;
  size?: number;
}

/** A coloured glyph on a rounded square of the same colour, paled. */
export function IconTile({ icon: Glyph, tint, size = 30 }: Props) {
  const square = { width: size, height: size, borderRadius: size * 0.32, backgroundColor: `${tint}1f` };
  return (
    <View style={[commonStyles.center, square]}>
      <Glyph size={size * 0.58} color={tint} strokeWidth={1.9} />
    </View>
  );
}
