/*
 * Two ways to show the same offer, as a full-width row and as a cell of a two-column grid, both
 * opening the offer's detail page. The grid's sizes are worked out from the window so that two
 * cells and the gap between them fill its width exactly.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { SpecialType, type SpecialTattoo } from '@/app/records/specialTattoo';
import { OfferLabel } from '@/assets/home/OfferLabel';
import { Prices } from '@/components/listing/Prices';
import { scaled, windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';

const COLUMN_GAP = 5;
/**
 * In a window 375 wide this is (375 - 5) / 2 = 185, and 185 + 5 + 185 gives the full width again.
 */
const CELL_WIDTH = (windowWidth - COLUMN_GAP) / 2;
const CELL_PICTURE = scaled(165);

/**
 * Passes on the id alone, so the detail page does not depend on the fields that a list happens to
 * carry.
 */
const openOffer = ({ _id }: SpecialTattoo) => navigation.push('SalesDetail', { _id });

/** A row of the shop's page. */
export function ShopSpecialTattooCard({ item }: { item: SpecialTattoo }) {
  // Without `image_urls` the picture is left out and the texts take the whole row. The stock is
  // shown for flash sales only, where a missing count reads as 0.
  return (
    <Touchable style={styles.row} onPress={() => openOffer(item)}>
      {item.image_urls && <NetImage source={item.image_urls[0]} style={styles.rowPicture} />}
      <View style={styles.rowTexts}>
        <View style={[commonStyles.row, styles.heading]}>
          <OfferLabel specialType={item.specialType} />
          <Text numberOfLines={1} style={styles.title}>
            {item.title}
          </Text>
        </View>
        <Text numberOfLines={2} style={styles.content}>
          {item.content}
        </Text>
        <View style={styles.foot}>
          <Prices sign="¥ " size={18} price={item.price} cost={item.cost} />
          {item.specialType === SpecialType.flashSale && (
            <Text style={styles.stock}>{`剩余名额 ${item.stock ?? 0}`}</Text>
          )}
        </View>
      </View>
    </Touchable>
  );
}

/** A cell of the two-column list. */
export function ShopSpecialCard({ data, index }: { data: SpecialTattoo; index: number }) {
  const { size, color = '', content = '' } = data;
  // Even indexes fall in the left column: cells 0 and 2 carry the gap on their right, 1 and 3 do
  // not. This holds only while the list has two columns.
  return (
    <Touchable style={[styles.cell, index % 2 === 0 && styles.leftCell]} onPress={() => openOffer(data)}>
      <NetImage source={data.image_urls?.[0]} style={styles.cellPicture} />
      <Text numberOfLines={2} style={styles.cellTitle}>
        {size ? `${size}、${color}、${content}` : ''}
      </Text>
      <Prices sign="¥" size={18} price={data.price} cost={data.cost} />
    </Touchable>
  );
}

/**
 * The cell's padding is half of what the picture leaves over, which centres it: a cell of 185 with
 * a picture of 165 gets 10 on each side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: pageMargin2, paddingVertical: 6 },
  rowPicture: { width: 120, height: 120, borderRadius: 6 },
  rowTexts: { flex: 1, gap: 8, paddingVertical: 2 },
  heading: { gap: 6 },
  title: { flex: 1, fontSize: 15, fontWeight: '600', color: colors.ink },
  content: { fontSize: 13, lineHeight: 19, color: colors.secondary },
  foot: {
    marginTop: 'auto',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
  },
  stock: { fontSize: 11, color: colors.muted },
  cell: {
    width: CELL_WIDTH,
    gap: 6,
    marginBottom: COLUMN_GAP,
    padding: (CELL_WIDTH - CELL_PICTURE) / 2,
    backgroundColor: colors.white,
  },
  leftCell: { marginRight: COLUMN_GAP },
  cellPicture: { width: CELL_PICTURE, height: CELL_PICTURE, borderRadius: 6 },
  // It grows with its row, so that prices side by side stay level.
  cellTitle: { flexGrow: 1, minHeight: 38, fontSize: 13, lineHeight: 19 },
});
