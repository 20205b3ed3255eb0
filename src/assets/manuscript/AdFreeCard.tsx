/*
 * Shows ad-free vouchers as fixed 245 by 67 strips with a glyph, an amount and a name. The two
 * exported cards choose the content and the ground colour and pass them to the private Card, which
 * owns the layout. The keys of AD_FREE_COLORS also decide which `hours` values compile.
 */
import Download from 'lucide-react-native/icons/download';
import MegaphoneOff from 'lucide-react-native/icons/megaphone-off';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../colors';

/** By the hours that a card is worth. */
export const AD_FREE_COLORS = { 6: colors.green, 24: colors.accent, 48: colors.slate };

type Style = StyleProp<ViewStyle>;

/** The right third is left free for a button. */
function Card({
  icon: Glyph,
  amount,
  name,
  style,
}: {
  icon: typeof MegaphoneOff;
  amount: string;
  name: string;
  style: Style;
}) {
  return (
    <View style={[styles.card, style]}>
      <Glyph size={26} color={colors.white} strokeWidth={1.6} />
      <View>
        <Text style={styles.hours}>{amount}</Text>
        <Text style={styles.name}>{name}</Text>
      </View>
    </View>
  );
}

export function AdFreeCard({ hours, style }: { hours: keyof typeof AD_FREE_COLORS; style?: Style }) {
  // The caller's style stands last, and Card puts this whole array after its own style, so a
  // caller can override the ground colour and even the size.
  return (
    <Card
      icon={MegaphoneOff}
      amount={`${hours}小时`}
      name="免广告卡"
      style={[{ backgroundColor: AD_FREE_COLORS[hours] }, style]}
    />
  );
}

export function OneDownloadCard({ style }: { style?: Style }) {
  return (
    <Card icon={Download} amount="1次" name="免广告下载" style={[{ backgroundColor: colors.blue }, style]} />
  );
}

const styles = StyleSheet.create({
  card: {
    width: 245,
    height: 67,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 16,
    borderRadius: 8,
  },
  hours: { fontSize: 19, fontWeight: '700', color: colors.white },
  name: { fontSize: 11, color: 'rgba(255,255,255,0.85)' },
});
