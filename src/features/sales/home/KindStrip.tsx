/*
 * Draws one kind of offer as a tappable heading and, if there are offers, a scrolling row of
 * cards. The heading and the tile at the end of the row lead to the same list, filtered by kind.
 * With no `offers` at all, the defaults leave just the heading with a count of 0.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, NetImage, Strip, Text, Touchable } from '@/components/uiKit';
import { isSeckill, kindName } from '../kinds';
import { NarrowCard, SeckillCard } from './stripCards';

interface Props {
  kind: number;
  /** `count` is of all offers of the kind. */
  offers?: { list?: SpecialTattoo[]; count?: number };
}

/**
 * Shared by the tile and its picture: the picture is positioned absolutely behind the veil and
 * gets the same width as the tile.
 */
const MORE_WIDTH = 120;

/** A heading over a row of cards, which ends in a tile that leads to the whole list. */
export function KindStrip({ kind, offers: { list = [], count = 0 } = {} }: Props) {
  // Flash sales get the wide card, which shows stock and sale state; the other kinds get the
  // narrow one.
  const Card = isSeckill(kind) ? SeckillCard : NarrowCard;
  // The tile borrows a picture from the last offer in the row. That offer's card already shows its
  // first picture, so the second is preferred: `['a', 'b']` gives b, `['a']` gives a. An empty
  // list gives neither, but then the tile isn't drawn.
  const [cover, secondPicture] = list.at(-1)?.image_urls ?? [];
  // The kind travels as text, so kind 3 is pushed as '3'; the helpers in `kinds` accept both
  // forms.
  const openList = () => navigation.push('SalesTattooList', { specialType: String(kind) });
  return (
    <View style={styles.section}>
      <Touchable style={[commonStyles.center, styles.heading]} onPress={openList}>
        <Text style={styles.name}>{kindName(kind)}</Text>
        <View style={commonStyles.row}>
          <Text style={styles.count}>{`全部${count}`}</Text>
          <Arrow size={13} />
        </View>
      </Touchable>
      {list.length > 0 && (
        <Strip contentContainerStyle={styles.cards}>
          {list.map((offer, index) => (
            <Card key={index} offer={offer} />
          ))}
          <Touchable style={styles.more} onPress={openList}>
            <NetImage source={secondPicture ?? cover} style={styles.picture} />
            <View style={[commonStyles.row, styles.veil]}>
              <Text style={styles.moreText}>更多秒杀</Text>
              <Arrow size={14} color={colors.white} />
            </View>
          </Touchable>
        </Strip>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { backgroundColor: colors.white },
  heading: { gap: 4, paddingVertical: 16 },
  name: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
  count: { fontSize: 12, color: colors.muted },
  cards: { gap: 10, paddingHorizontal: pageMargin2, paddingBottom: 18 },
  more: { width: MORE_WIDTH, overflow: 'hidden', borderRadius: 8 },
  picture: { ...StyleSheet.absoluteFill, width: MORE_WIDTH, height: '100%' },
  veil: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.8)' },
  moreText: { fontSize: 14, color: colors.white },
});
