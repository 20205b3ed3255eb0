import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { ScreenBackground } from '@/assets/brand/ScreenBackground';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { NetImage } from '@/components/uiKit';

// The header and the top bar ask the CDN for the same copy.
const PICTURE = { width: windowWidth, height: 480 };

/** Fills its parent with a profile's picture, or the app's own, darkened for white text. */
export function ProfileBackground({ picture }: { picture?: string }) {
  return (
    <View style={styles.frame}>
      {picture ? <NetImage source={picture} style={styles.picture} /> : <ScreenBackground />}
      <LinearGradient colors={['#0b0d1459', '#0b0d14a6', '#0b0d14e6']} style={StyleSheet.absoluteFill} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    pointerEvents: 'none',
    backgroundColor: colors.night,
  },
  picture: { ...PICTURE, minHeight: '100%' },
});
