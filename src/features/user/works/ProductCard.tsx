import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { Product } from '@/app/records/product';
import { windowWidth } from '@/components/metrics';
import { colors, pageMargin2 } from '@/components/styles';
import { NetImage, Text, TextButton, Touchable } from '@/components/uiKit';
import { ProductTopMenu } from './ProductTopMenu';

interface Props {
  data: Product;
  /** The place in a grid of two columns. */
  index: number;
  /** Offers the pin menu. */
  isMine?: boolean;
}

const HALF_GAP = 5;
const COVER = { width: windowWidth / 2 - pageMargin2 - HALF_GAP, height: 238 };

export function ProductCard({ data, index, isMine }: Props) {
  const menu = useRef<ProductTopMenu>(null);
  const { _id, title, images = [] } = data;
  const top = Math.max(data.top ?? 0, 0);
  const isLeft = index % 2 === 0;

  return (
    <View style={[styles.card, isLeft ? styles.left : styles.right]}>
      <View>
        <Touchable
          accessibilityLabel={`查看作品${title ?? ''}`}
          activeOpacity={0.85}
          style={styles.cover}
          onPress={() => navigation.push('ProductDetail', { _id })}
        >
          <NetImage source={images[0]} style={COVER} />
        </Touchable>
        <View style={[styles.caption, isMine && styles.besideBadge]}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Text style={styles.count}>{`${images.length} 张图`}</Text>
        </View>
        {isMine && (
          <>
            <View style={styles.badgePlace}>
              <TextButton
                text={`置顶${top || ''}`}
                style={[styles.badge, top > 0 && styles.pinned]}
                onPress={() => menu.current?.toggle()}
              />
            </View>
            <ProductTopMenu ref={menu} id={_id} topNum={top} />
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: windowWidth / 2, paddingBottom: 16 },
  // An earlier card lies above a later one, and its open menu with it.
  left: { paddingLeft: pageMargin2, paddingRight: HALF_GAP, zIndex: 1 },
  right: { paddingLeft: HALF_GAP, paddingRight: pageMargin2 },
  cover: { ...COVER, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.ground },
  caption: { marginTop: 8, gap: 2 },
  besideBadge: { paddingRight: 56 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: colors.ink },
  count: { fontSize: 11, lineHeight: 16, color: colors.muted },
  badgePlace: { position: 'absolute', right: 0, bottom: 7 },
  badge: {
    width: 50,
    height: 24,
    paddingHorizontal: 0,
    borderRadius: 12,
    fontSize: 11,
    color: colors.secondary,
    backgroundColor: colors.ground,
  },
  pinned: { color: colors.accent, backgroundColor: colors.accentPale },
});
