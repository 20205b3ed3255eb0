/*
 * Draws a pressable logo with a caption beneath, for the pages that create a shop or change its
 * logo. A freshly picked picture wins over the stored one, so the user sees the choice before it
 * is saved.
 */
import Camera from 'lucide-react-native/icons/camera';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import { ShopLogo } from './ShopLogo';

interface Props {
  /** The path of a picture that has just been picked. */
  picked?: string;
  /** The address of the stored logo. */
  stored?: string;
  /** Lays a camera over the picture. */
  veiled?: boolean;
  caption: string;
  onPress: () => unknown;
}

/**
 * Both branches share this size and radius, so the picture does not jump when a picked one
 * replaces the stored one.
 */
const SIZE = 96;
const RADIUS = 14;

export function LogoSlot({ picked, stored, veiled, caption, onPress }: Props) {
  return (
    <Touchable style={styles.slot} onPress={onPress}>
      <View>
        {picked ? (
          <NetImage source={picked} cut={false} style={styles.picked} />
        ) : (
          <ShopLogo source={stored} size={SIZE} radius={RADIUS} />
        )}
        {veiled && (
          <View style={[StyleSheet.absoluteFill, commonStyles.center, styles.veil]}>
            <Camera size={28} color={colors.white} strokeWidth={1.6} />
          </View>
        )}
      </View>
      <Text style={styles.caption}>{caption}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  slot: { alignSelf: 'center', alignItems: 'center', gap: 12, marginVertical: 32 },
  picked: { width: SIZE, height: SIZE, borderRadius: RADIUS },
  veil: { borderRadius: RADIUS, backgroundColor: '#0005' },
  caption: { fontSize: 13, color: colors.muted },
});
