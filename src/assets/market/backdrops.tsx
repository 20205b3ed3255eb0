/*
 * Provides two gradient grounds. HomeBackdrop runs down from white to the page's ground colour, so
 * its lower edge blends into the page, and takes its size from the caller's style. BandBackdrop
 * runs from left to right between its tone's two colours, with a bolt and a disc at the right end.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import { Artwork } from '../Artwork';
import { colors } from '../colors';
import { marketColors } from './marketColors';

const TONES = {
  hot: [marketColors.price, colors.accent],
  waiting: ['#1f9a7f', colors.green],
} as const;

/** The warm glow behind the top of the home's pages. */
export function HomeBackdrop({ style }: { style: StyleProp<ViewStyle> }) {
  return <LinearGradient colors={[colors.white, '#ffe9db', marketColors.ground]} style={style} />;
}

/** Fills the band that holds it. */
export function BandBackdrop({ tone }: { tone: keyof typeof TONES }) {
  return (
    <LinearGradient colors={TONES[tone]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.band}>
      <Artwork width={120} height={70} viewBox="0 0 120 70">
        <Circle cx={96} cy={58} r={46} fill={colors.white} fillOpacity={0.1} />
        <Path d="M62-4 36 38h18L44 76l38-48H62l14-32z" fill={colors.white} fillOpacity={0.14} />
      </Artwork>
    </LinearGradient>
  );
}

/**
 * The absolute fill takes the band out of the layout, so the parent must have a size from
 * elsewhere.
 */
const styles = StyleSheet.create({
  band: { ...StyleSheet.absoluteFill, alignItems: 'flex-end', overflow: 'hidden' },
});
