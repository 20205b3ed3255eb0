/*
 * Supplies the small marks that ranking rows are built from: tags, a label for a place in a city's
 * ranking, a ribbon with the row's number, and offer lines. Colours come from two tables, the
 * second of which borrows from the first, so a ranking label matches the tag of the same look.
 * Nothing here holds state; a press on a ranking label goes to the handler the caller gives.
 */
import Flame from 'lucide-react-native/icons/flame';
import Medal from 'lucide-react-native/icons/medal';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { splitTags } from '@/app/lists';
import type { Company } from '@/app/records/company';
import { regionName } from '@/app/regions';
import { metals } from '@/assets/colors';
import { OfferLabel } from '@/assets/home/OfferLabel';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Text, Touchable } from '@/components/uiKit';
import type { CityPlace } from '../types';

/**
 * Compared with an index that starts at zero, so indexes 0 to 2, places 1 to 3, get the gold
 * ribbon.
 */
const PODIUM = 3;

/**
 * `Tag` lays a whole entry over its text as a style, so an entry may hold style properties only.
 */
const TAG_LOOKS = {
  plain: { color: colors.secondary, backgroundColor: colors.ground },
  accent: { color: colors.accent, backgroundColor: colors.accentPale },
  gold: { color: metals.gold.deep, backgroundColor: metals.gold.light },
};

/**
 * `lead` goes between the city and the number: 杭州市 with place 3 reads 杭州市人气榜第3名. As words and icon
 * sit beside the colours here, `RankingLabel` picks the colours out one by one.
 */
const RANKINGS = {
  popularity: { lead: '人气榜第', Glyph: Medal, ...TAG_LOOKS.gold },
  activity: { lead: '活跃榜第', Glyph: Flame, ...TAG_LOOKS.accent },
};

export function Tag({ text, look = 'plain' }: { text: string; look?: keyof typeof TAG_LOOKS }) {
  return <Text style={[styles.tag, TAG_LOOKS[look]]}>{text}</Text>;
}

export function TagRow({ centred, children }: { centred?: boolean; children: ReactNode }) {
  return <View style={[commonStyles.row, styles.tags, centred && styles.centred]}>{children}</View>;
}

/** One tag for each name in a text joined by "#". */
export function StyleTags({ names }: { names?: string }) {
  // Keyed by position, because a name that occurs twice would otherwise give two equal keys.
  return splitTags(names).map((name, place) => <Tag key={place} text={name} />);
}

interface RankingLabelProps {
  kind: keyof typeof RANKINGS;
  place: CityPlace;
  /**
   * Changes the look alone. The label can be pressed with or without it.
   */
  hasArrow: boolean;
  onPress: () => unknown;
}

/** Where a tattooist or a shop stands in one of a city's rankings. */
export function RankingLabel({ kind, place, hasArrow, onPress }: RankingLabelProps) {
  // The icon, the text and the arrow share `color`. A place without a `ranking` leaves the number
  // blank instead of printing undefined.
  const { lead, Glyph, color, backgroundColor } = RANKINGS[kind];
  return (
    <Touchable style={[commonStyles.row, styles.ranking, { backgroundColor }]} onPress={onPress}>
      <Glyph size={12} color={color} />
      <Text style={[styles.rankingText, { color }]}>
        {`${regionName(place.city)}${lead}${place.ranking ?? ''}名`}
      </Text>
      {hasArrow && <Arrow size={12} color={color} />}
    </Touchable>
  );
}

/** The row's place, on a ribbon at its top right. */
export function PlaceMark({ index }: { index: number }) {
  // Index 2 shows a larger 3 on gold, index 3 a plain 4. The ribbon is positioned absolutely and
  // takes no room in the row, so the row must keep its own text clear of it.
  const isOnPodium = index < PODIUM;
  return (
    <View style={[commonStyles.center, styles.place, isOnPodium && styles.podium]}>
      <Text style={[styles.placeNumber, isOnPodium && styles.podiumNumber]}>{index + 1}</Text>
    </View>
  );
}

interface OfferLinesProps {
  /**
   * Taken from the company record's type, so the two cannot drift apart.
   */
  offers: Company['specialTattooList'];
  /** Laid over each line. */
  style?: StyleProp<ViewStyle>;
}

/**
 * Without offers nothing is drawn. The lines come back as a bare array and so become direct
 * children of the caller's layout. `style` is applied last and wins over the line's own, which is
 * how the shop card indents them.
 */
export function OfferLines({ offers = [], style }: OfferLinesProps) {
  return offers.map(({ specialType, title }, place) => (
    <View key={place} style={[commonStyles.row, styles.offer, style]}>
      <OfferLabel specialType={specialType} />
      <Text numberOfLines={1} style={styles.offerTitle}>
        {title}
      </Text>
    </View>
  ));
}

/**
 * `overflow` on `tag` makes the round corners clip the background of a Text on iOS. The ribbon's
 * lower radius of 13 is half its width of 26, which rounds its bottom fully.
 */
const styles = StyleSheet.create({
  tag: {
    maxWidth: '100%',
    paddingHorizontal: 6,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
  },
  tags: { flexWrap: 'wrap', gap: 5 },
  centred: { justifyContent: 'center' },
  ranking: { alignSelf: 'flex-start', height: 20, gap: 3, paddingHorizontal: 6, borderRadius: 3 },
  rankingText: { fontSize: 11 },
  place: {
    position: 'absolute',
    top: 10,
    right: pageMargin2,
    width: 26,
    height: 30,
    borderBottomLeftRadius: 13,
    borderBottomRightRadius: 13,
    backgroundColor: colors.faint,
  },
  podium: { backgroundColor: metals.gold.main },
  placeNumber: { fontSize: 14, fontWeight: 'bold', color: colors.white },
  podiumNumber: { fontSize: 16 },
  offer: { gap: 6, marginTop: 8 },
  offerTitle: { flex: 1, fontSize: 12 },
});
