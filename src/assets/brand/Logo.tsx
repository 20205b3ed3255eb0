import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Artwork } from '../Artwork';
import { colors } from '../colors';
import { OwlFace } from './OwlFace';

type Props = {
  width?: number;
  /** `light` is the white logo, for dark grounds. */
  tone?: 'dark' | 'light';
  style?: StyleProp<ViewStyle>;
};

export function Logo({ width = 200, tone = 'dark', style }: Props) {
  const [color, eyes] = tone === 'dark' ? [colors.night, colors.white] : [colors.white, colors.night];
  return (
    <View accessibilityRole="image" accessibilityLabel="Quorlin 标志" style={[styles.logo, { width }, style]}>
      <Artwork width={width * 0.46} viewBox="0 0 64 64">
        <OwlFace feathers={color} eyes={eyes} />
      </Artwork>
      <Text allowFontScaling={false} style={[styles.word, { color, fontSize: width * 0.19 }]}>
        Quorlin
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  logo: { alignItems: 'center' },
  // The regular weight: the first screen would otherwise wait for a second font.
  word: { letterSpacing: 2 },
});
