/*
 * Draws a white title centred over a picture as wide as the window.
 */
import { StyleSheet, View } from 'react-native';
import { SecurityBanner } from '@/assets/login/SecurityBanner';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';

/**
 * Keeps the picture's proportion of 750 to 168 at any window width, cut to a whole number: a width
 * of 390 gives 87.36, so 87.
 */
const HEIGHT = Math.trunc((168 * windowWidth) / 750);

export function Banner({ title }: { title: string }) {
  return (
    <View style={[commonStyles.center, styles.banner]}>
      <SecurityBanner width={windowWidth} height={HEIGHT} style={StyleSheet.absoluteFill} />
      <Text style={styles.title}>{title}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { height: HEIGHT },
  title: { fontSize: 17, fontWeight: 'bold', color: colors.white },
});
