/*
 * Draws the backdrop of an ad-free card: two faint white discs and a pale megaphone over the
 * colour that `AD_FREE_COLORS` holds for the given hours.
 */
import MegaphoneOff from 'lucide-react-native/icons/megaphone-off';
import { StyleSheet, View } from 'react-native';
import { Circle } from 'react-native-svg';
import { Artwork } from '../Artwork';
import { colors } from '../colors';
import { AD_FREE_COLORS } from '../manuscript/AdFreeCard';

/** Fills the tile that holds it, in the colour of its kind of card. */
export function CardGround({ hours }: { hours: keyof typeof AD_FREE_COLORS }) {
  return (
    <View style={[styles.ground, { backgroundColor: AD_FREE_COLORS[hours] }]}>
      <Artwork width={190} height={100} viewBox="0 0 190 100">
        <Circle cx={130} cy={70} r={92} fill={colors.white} fillOpacity={0.07} />
        <Circle cx={130} cy={70} r={58} fill={colors.white} fillOpacity={0.08} />
      </Artwork>
      <View style={styles.glyph}>
        <MegaphoneOff size={64} color={colors.white} strokeWidth={1.2} />
      </View>
    </View>
  );
}

/**
 * The ground is absolute and takes its size from the tile. The glyph hangs 10 points below the
 * ground's lower edge, so a tile that should cut it off has to clip its children.
 */
const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, alignItems: 'flex-end', justifyContent: 'center' },
  glyph: { position: 'absolute', right: 92, bottom: -10, opacity: 0.13 },
});
