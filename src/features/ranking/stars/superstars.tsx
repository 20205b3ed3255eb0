/*
 * Draws a recommended tattooist either as a wide photo card or as a cell of a two-column grid.
 * Both take their three lines from linesOf, so the wording stays the same, and differ in the
 * order: the row puts the skills before the shop, the grid after it.
 */
import { StyleSheet, View } from 'react-native';
import type { RecommendedTattooer } from '@/app/api/rankings';
import { openProfile } from '@/app/navigation/openProfile';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { NetImage, Text, Touchable, type Row } from '@/components/uiKit';
import { Tag } from '../rows/marks';
import { PhotoCard } from '../rows/PhotoCard';
import { Note } from '../rows/tattooistParts';

type Props = Row<RecommendedTattooer>;

/**
 * A window of 375 gives 350 / 2 - 7 = 168. Two cards with the grid's margins of 16 and 7 then fill
 * 359, which leaves 16 at the right as well.
 */
const CARD_WIDTH = (windowWidth - 25) / 2 - 7;

/**
 * Without a style, skills is false, which React draws as nothing. A missing company or role just
 * shortens the shop line.
 */
function linesOf({ workYear = '', tattooStyle, companyName = '', role = '' }: RecommendedTattooer) {
  return {
    years: <Note>{`从业年限：${workYear}年`}</Note>,
    skills: !!tattooStyle && <Tag look="accent" text={`擅长：${tattooStyle}`} />,
    shop: <Note>{`${companyName}${role}`}</Note>,
  };
}

export function SuperstarRow({ item }: Pick<Props, 'item'>) {
  const { years, skills, shop } = linesOf(item);
  return (
    <PhotoCard userId={item.userId} photo={item.images?.[0]}>
      <View style={styles.plate}>
        <Text numberOfLines={1} style={[styles.title, styles.plateTitle]}>
          {item.title}
        </Text>
      </View>
      {years}
      {skills}
      {shop}
    </PhotoCard>
  );
}

/**
 * An even index is the left column, with a margin of 16, an odd one the right, with 7. The first
 * two cards form the top row and get no margin above.
 */
export function SuperstarGridItem({ item, index }: Props) {
  const { years, skills, shop } = linesOf(item);
  return (
    <Touchable
      activeOpacity={0.8}
      style={[styles.card, { marginLeft: index % 2 ? 7 : 16, marginTop: index < 2 ? 0 : 7 }]}
      onPress={() => openProfile(item.userId)}
    >
      <NetImage source={item.images?.[0]} style={styles.picture} />
      <View style={styles.lines}>
        <Text numberOfLines={1} style={styles.title}>
          {item.title}
        </Text>
        {years}
        {shop}
        {skills}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  plate: {
    maxWidth: '100%',
    paddingVertical: 3,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: colors.slate,
  },
  title: { maxWidth: '100%', fontSize: 15, fontWeight: 'bold', color: colors.ink },
  plateTitle: { fontSize: 14, color: colors.cream },
  card: { width: CARD_WIDTH, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.white },
  picture: { width: CARD_WIDTH, height: CARD_WIDTH, backgroundColor: colors.ground },
  lines: { alignItems: 'center', gap: 5, paddingVertical: 10, paddingHorizontal: 6 },
});
