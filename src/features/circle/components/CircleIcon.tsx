import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';
import { colors } from '@/components/styles';
import { NetImage } from '@/components/uiKit';

type Props = {
  /** The first is drawn. */
  pictures?: (string | undefined)[];
  size: number;
  radius?: number;
  style?: StyleProp<ImageStyle>;
};

/** The rounded square picture of a circle, or of anything listed like one. */
export function CircleIcon({ pictures, size, radius = 6, style }: Props) {
  return (
    <NetImage
      source={pictures?.[0]}
      style={[styles.ground, { width: size, height: size, borderRadius: radius }, style]}
    />
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.line },
});
