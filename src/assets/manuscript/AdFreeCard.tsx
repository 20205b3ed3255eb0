import MegaphoneOff from 'lucide-react-native/icons/megaphone-off';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '../colors';

const GROUNDS = { 6: colors.green, 24: colors.accent, 48: colors.slate };

/** The right third is left free for a button. */
export function AdFreeCard({ hours }: { hours: keyof typeof GROUNDS }) {
  return (
    <View style={[styles.card, { backgroundColor: GROUNDS[hours] }]}>
      <MegaphoneOff size={26} color={colors.white} strokeWidth={1.6} />
      <View>
        <Text style={styles.hours}>{`${hours}小时`}</Text>
        <Text style={styles.name}>免广告卡</Text>
      </View>
    </View>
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
