/*
 * Shows an author's products as a horizontal strip of tiles, each opening its product page. When
 * showMore is set, a last tile leads to the full list of that author's products. It holds no state
 * and expects the caller to leave it out when there are no products, because the heading is drawn
 * in any case.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { Id } from '@/app/records/common';
import type { Product } from '@/app/records/product';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, Strip, Text, Touchable } from '@/components/uiKit';
import { CircleIcon } from '../components/CircleIcon';

type Props = { products: Product[]; authorId?: Id; showMore: boolean };

/**
 * The default for authorId keeps String() from turning a missing id into the word undefined in the
 * route parameters.
 */
export function HotWorks({ products, authorId = '', showMore }: Props) {
  // A product without images still gets its tile, with a count of 0.
  return (
    <View style={styles.block}>
      <Text style={styles.heading}>Ta热门作品集</Text>
      <Strip contentContainerStyle={styles.strip}>
        {products.map(({ _id, images, title }, index) => (
          <Touchable
            key={index}
            style={[commonStyles.row, styles.tile]}
            onPress={() => navigation.push('ProductDetail', { _id })}
          >
            <CircleIcon pictures={images} size={64} radius={0} />
            <View style={styles.texts}>
              <Text numberOfLines={2} style={styles.title}>
                {title}
              </Text>
              <Text style={styles.small}>{`${images?.length ?? 0}张图`}</Text>
            </View>
          </Touchable>
        ))}
        {showMore && (
          <Touchable
            style={[commonStyles.row, styles.tile, styles.moreTile]}
            onPress={() => navigation.push('TattooProducts', { userId: String(authorId) })}
          >
            <Text style={styles.small}>查看全部</Text>
            <Arrow />
          </Touchable>
        )}
      </Strip>
    </View>
  );
}

/**
 * The icon is drawn with radius 0, and the tile's own rounding with hidden overflow clips its
 * outer corners. A product tile is 64 + 84 = 148 wide.
 */
const styles = StyleSheet.create({
  block: { paddingBottom: 15 },
  heading: { marginLeft: 15, marginBottom: 10, fontSize: 13, fontWeight: '600', color: colors.ink },
  strip: { gap: 8, paddingHorizontal: 15 },
  tile: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.ground },
  moreTile: { paddingLeft: 14, paddingRight: 8 },
  texts: { width: 84, gap: 3, paddingHorizontal: 8 },
  title: { fontSize: 12, lineHeight: 16 },
  small: { fontSize: 11, color: colors.muted },
});
