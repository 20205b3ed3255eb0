import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Crown from 'lucide-react-native/icons/crown';
import HeartHandshake from 'lucide-react-native/icons/heart-handshake';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { HomeBackdrop } from '@/assets/market/backdrops';
import { marketColors } from '@/assets/market/marketColors';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Divider, Grid, NetImage, Text, Touchable } from '@/components/uiKit';
import { BannerCarousel } from '../components/BannerCarousel';
import { equipmentStore } from '../storefront';
import type { MarketCategory } from '../types';
import type { MarketHomeData } from './api';
import { openHomeBanner } from './bannerLinks';

const PROMISES = [
  ['品质保障', ShieldCheck],
  ['优选品牌', BadgeCheck],
  ['售后无忧', HeartHandshake],
  ['会员专享', Crown],
] as const;

// A sub-category's goods open on top at once, so the screen between is not slid in.
const openCate = (item: MarketCategory) => navigation.push('Cate', { item }, false, !item.parent_id);

function Cell({ name, onPress, children }: { name?: string; onPress: () => unknown; children: ReactNode }) {
  return (
    <Touchable style={styles.cell} onPress={onPress}>
      {children}
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </Touchable>
  );
}

/** The top of the featured list: banners, promises and categories. */
export function HomeShowcase({ home }: { home: MarketHomeData }) {
  return (
    <View style={styles.showcase}>
      <HomeBackdrop style={StyleSheet.absoluteFill} />
      <BannerCarousel
        shop={equipmentStore}
        banners={home.banner}
        width={windowWidth - 2 * pageMargin2}
        onPress={openHomeBanner}
      />
      <View style={[commonStyles.row, styles.promises]}>
        {PROMISES.map(([text, Glyph], index) => (
          <Fragment key={text}>
            {index > 0 && <Divider vertical inset={13} color={colors.faint} />}
            <View style={[commonStyles.row, styles.promise]}>
              <Glyph size={13} color={marketColors.action} />
              <Text style={styles.promiseText}>{text}</Text>
            </View>
          </Fragment>
        ))}
      </View>
      <Grid style={styles.grid}>
        {home.category?.map((category, index) => (
          <Cell key={index} name={category.name} onPress={() => openCate(category)}>
            <NetImage source={category.pic} style={styles.picture} />
          </Cell>
        ))}
        <Cell name="全部" onPress={() => navigation.push('Cate')}>
          <View style={[commonStyles.center, styles.picture]}>
            <LayoutGrid size={22} color={marketColors.action} />
          </View>
        </Cell>
      </Grid>
    </View>
  );
}

const styles = StyleSheet.create({
  showcase: { paddingTop: 10, paddingHorizontal: pageMargin2 },
  promises: { height: 38 },
  promise: { flex: 1, justifyContent: 'center', gap: 3 },
  promiseText: { fontSize: 11, color: colors.secondary },
  grid: { rowGap: 12, paddingVertical: 14, borderRadius: 6, backgroundColor: colors.white },
  cell: { width: '20%', alignItems: 'center', gap: 6 },
  picture: { width: 46, height: 46, borderRadius: 16, backgroundColor: colors.accentPale },
  name: { fontSize: 11 },
});
