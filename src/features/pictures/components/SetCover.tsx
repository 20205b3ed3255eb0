import Images from 'lucide-react-native/icons/images';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { NetImage } from '@/components/uiKit';

type Props = { cover?: string; size: number; radius?: number };

/** A set's square cover, or a glyph while it has none. */
export function SetCover({ cover, size, radius = 0 }: Props) {
  const square = [styles.square, { width: size, height: size, borderRadius: radius }];
  if (cover) return <NetImage source={cover} style={square} />;
  return (
    <View accessibilityRole="image" accessibilityLabel="暂无封面" style={[commonStyles.center, square]}>
      <Images size={Math.max(18, size / 4)} color={colors.faint} strokeWidth={1.5} />
    </View>
  );
}

const styles = StyleSheet.create({
  square: { backgroundColor: colors.ground },
});
