/*
 * Draws a recommended tattooist as a card: a square picture beside a column with a title band
 * above a panel of facts. `type` picks the emblem and colours of that panel, while the layout
 * stays the same. All heights derive from `SIDE`, so that picture and column end on one line. A
 * tap anywhere opens the profile.
 */
import Crown from 'lucide-react-native/icons/crown';
import Sparkles from 'lucide-react-native/icons/sparkles';
import { StyleSheet, View } from 'react-native';
import type { RecommendedTattooer } from '@/app/api/rankings';
import { openProfile } from '@/app/navigation/openProfile';
import { metals } from '@/assets/colors';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';

/**
 * The keys are strings, so a caller holding the number 1 must convert it to satisfy
 * `RecommendType`. A further kind needs only another entry here.
 */
const LOOKS = {
  '1': { Emblem: Crown, ground: colors.mist, ink: colors.slate },
  '2': { Emblem: Sparkles, ground: metals.gold.light, ink: metals.gold.deep },
};

/** "1" the showcase of leading tattooists, "2" the rising ones. */
export type RecommendType = keyof typeof LOOKS;

interface Props {
  item: RecommendedTattooer;
  type: RecommendType;
}

/**
 * The picture takes 7/11 of the window width less 45: at a width of 375 that is 330 * 7 / 11 =
 * 210. It is worked out once, when the module loads.
 */
const SIDE = ((windowWidth - 45) * 7) / 11;

/**
 * A missing picture list gives an undefined source, and a missing `workYear` reads as 从业0年.
 */
export function RecommendedTattooerCard({ item, type }: Props) {
  const { Emblem, ground, ink } = LOOKS[type];
  return (
    <Touchable activeOpacity={0.85} style={styles.card} onPress={() => openProfile(item.userId)}>
      <NetImage source={item.images?.[0]} style={styles.picture} />
      <View style={styles.column}>
        <View style={[commonStyles.center, styles.band]}>
          <Text numberOfLines={2} style={styles.title}>
            {item.title}
          </Text>
        </View>
        <View style={[commonStyles.center, styles.facts, { backgroundColor: ground }]}>
          <Text numberOfLines={1} style={styles.shop}>
            {item.companyName}
          </Text>
          <Text style={styles.fact}>{item.role}</Text>
          <Emblem size={28} color={ink} strokeWidth={1.5} />
          <Text style={styles.fact}>从业{item.workYear ?? 0}年</Text>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The column is as tall as the picture. After its gap of 5, the band gets 8/23 of the height and
 * the facts the remaining 15/23: with a side of 210, about 71 and 134.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: pageMargin2, marginHorizontal: pageMargin2, marginTop: pageMargin2 },
  picture: { width: SIDE, height: SIDE, borderRadius: 6, backgroundColor: colors.line },
  column: { flex: 1, height: SIDE, gap: 5 },
  band: {
    height: ((SIDE - 5) * 8) / 23,
    paddingHorizontal: 6,
    borderRadius: 6,
    backgroundColor: colors.night,
  },
  // The inset leaves room for the slant of the last character.
  title: {
    paddingHorizontal: 4,
    fontSize: 20,
    fontWeight: 'bold',
    fontStyle: 'italic',
    color: colors.white,
    textAlign: 'center',
  },
  facts: { flex: 1, gap: 6, paddingHorizontal: 6, borderRadius: 6 },
  shop: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  fact: { fontSize: 12, color: colors.secondary },
});
