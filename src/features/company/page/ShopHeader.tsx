/*
 * Draws a shop's identity block over a blurred, shaded copy of its first environment photo: logo,
 * name, popularity, address and introduction. Its data comes from the `shop` prop, and the one
 * piece of state is whether the introduction is unfolded. Pressing the address row opens the map
 * for the shop.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import MapPin from 'lucide-react-native/icons/map-pin';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openShopMap } from '@/app/navigation/openShopMap';
import type { Company } from '@/app/records/company';
import { ShopBadge } from '@/assets/badges/ShopBadge';
import { wholeNumber } from '@/components/countFormat';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Divider, IconButton, NetImage, Text, Touchable } from '@/components/uiKit';
import { ShopLogo } from '../components/ShopLogo';
import { addressLine, isCertified } from '../shopRules';

/**
 * White at about 75% opacity (bf is 191 of 255), shared by the secondary text and icons so that
 * they match.
 */
const DIMMED = '#ffffffbf';

export function ShopHeader({ shop }: { shop: Company }) {
  // Starts folded, which limits the introduction to two lines; unfolded, the limit is undefined
  // and the whole text shows. The toggle depends on `faith` being non-empty, not on its length, so
  // a one-line introduction has it too, while the placeholder text does not.
  const [isUnfold, setIsUnfold] = useState(false);
  // The map receives these raw address fields, while the row displays the text built by
  // addressLine, so changing one does not change the other.
  const { faith, cityName, address } = shop;

  return (
    <View style={styles.header}>
      <NetImage source={shop.environment?.[0]} blurRadius={30} style={styles.backdrop} />
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
      <View style={[commonStyles.row, styles.identity]}>
        <ShopLogo source={shop.logo} size={80} radius={8} />
        <View style={styles.lines}>
          <View style={[commonStyles.row, styles.line]}>
            <Text numberOfLines={1} style={styles.name}>
              {shop.name}
            </Text>
            {isCertified(shop) && <ShopBadge shop={shop} height={17} style={styles.badge} />}
          </View>
          <Text style={styles.note}>{`${wholeNumber(shop.hot)}人气`}</Text>
        </View>
      </View>
      <Touchable
        style={[commonStyles.row, styles.address]}
        onPress={() => openShopMap(shop, { cityName, address })}
      >
        <MapPin size={12} color={DIMMED} />
        <Text numberOfLines={1} style={[styles.note, commonStyles.fill]}>
          {addressLine(shop)}
        </Text>
        <Arrow size={14} color={DIMMED} />
      </Touchable>
      <Divider color="#ffffff33" />
      <Text style={styles.title}>店铺简介</Text>
      <Text numberOfLines={isUnfold ? undefined : 2} style={styles.faith}>
        {faith || '暂无介绍，等待店铺完善店铺信息'}
      </Text>
      {!!faith && (
        <IconButton
          icon={isUnfold ? ChevronUp : ChevronDown}
          label={isUnfold ? '收起简介' : '展开简介'}
          size={18}
          color={DIMMED}
          style={styles.fold}
          onPress={() => setIsUnfold(!isUnfold)}
        />
      )}
    </View>
  );
}

/**
 * The backdrop and shade are absolutely placed and come first in the tree, so the later content
 * paints over them, and `overflow` clips them to the header. The name may shrink, so a long one is
 * cut to leave room for the badge. The automatic top margin on `fold` pushes the toggle to the
 * bottom when the content is shorter than the minimum height.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: 225,
    paddingHorizontal: pageMargin2,
    overflow: 'hidden',
    backgroundColor: colors.slate,
  },
  // With a width, so that the CDN is asked for a small copy.
  backdrop: { position: 'absolute', top: 0, left: 0, width: windowWidth, height: '100%' },
  shade: { backgroundColor: '#171a2299' },
  identity: { gap: 12, paddingTop: 14 },
  lines: { flex: 1, gap: 7 },
  line: { gap: 8 },
  name: { flexShrink: 1, fontSize: 19, fontWeight: '600', color: colors.white },
  badge: { paddingHorizontal: 4, borderWidth: StyleSheet.hairlineWidth, borderColor: '#ffffff66' },
  note: { fontSize: 12, color: DIMMED },
  address: { height: 36, gap: 3 },
  title: {
    marginTop: 12,
    marginBottom: 5,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '600',
    color: colors.white,
  },
  faith: { fontSize: 13, lineHeight: 20, color: DIMMED },
  fold: { height: 24, marginTop: 'auto' },
});
