/*
 * Lays out the part of the home page above the hot posts from one server record. Some blocks are
 * drawn by the host, which gets the whole record as JSON text, and the others are React components
 * fed with single fields. A block whose field is missing is left out, while the banner view and
 * the two tiles are drawn regardless. Most links are wrapped in `counted`, which ties a usage
 * event to the press.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReVoravaduz } from '@/app/host/ReVoravaduz';
import { navigation } from '@/app/navigation/navigation';
import type { AdBanner } from '@/app/records/adBanner';
import type { Company } from '@/app/records/company';
import { SpecialType } from '@/app/records/specialTattoo';
import { isTattoo } from '@/app/roles';
import { GalleryTile, NearbyTile } from '@/assets/home/tiles';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { NetImage, SectionHeading, Touchable } from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import type { HomePageData } from '../homeApi';
import { ShopRow } from '../rows/ShopRow';
import { ConsultationBlock } from './ConsultationBlock';
import { counted } from '@/app/counted';
import { RCTHomeBannerView, RCTHomeFanShowView, RCTHomeSpecialTattooView, RCTNoticesView } from './hostViews';
import { bannerFrame, BLOCK_MARGIN, BLOCK_WIDTH } from './layout';
import { Notices } from './Notices';

interface Props {
  home: HomePageData;
  /** The link beside the heading of the hot posts. */
  onAllHotFeeds: () => void;
}

/**
 * The 36 covers both side margins of 12 and a gap of about 12 between the tiles. On a window 375
 * wide, (375 - 36) / 2 is cut to 169, and the height becomes 169 * 236 / 338 = 118.
 */
const TILE_WIDTH = Math.trunc((windowWidth - 36) / 2);
const TILE = { width: TILE_WIDTH, height: Math.trunc((TILE_WIDTH * 236) / 338) };

/**
 * These handlers need nothing from the record, so they are built once here and stay the same
 * across renders.
 */
const openGallery = counted('home_gallery', () => navigation.push('RNGallery'));
const openFanShows = counted('home_all_fanshow', () => navigation.push('fanShow'));
const openShopRanking = counted('home_near_company_all', () => navigation.push('StoreRank'));
const openOffers = counted('home_sales', () =>
  navigation.push('SalesTattooList', { specialType: SpecialType.groupBuy }),
);

/** Everything above the hot posts. */
export const HomeBlocks = memo(function HomeBlocks({ home, onAllHotFeeds }: Props) {
  // Notices, ad strip and shops need at least one entry. The fan show needs only its field, so an
  // empty list still brings its heading and host view.
  const { notices, questionsList, reBanner, companyRecommendation: shops } = home;
  // Serialized once and shared by the host views. `memo` spares this work when the page renders
  // again for its own state, as long as `home` and `onAllHotFeeds` keep their identity.
  const data = JSON.stringify(home);
  // The consultation block goes by the `sector` in the record, not by the locally stored user, and
  // is hidden from tattooists. `specialTattoo` governs two places: the offers, and the heading
  // that leads over to the hot posts in the list below.
  return (
    <View style={styles.page}>
      <RCTHomeBannerView data={data} style={[styles.banner, bannerFrame()]} />
      {!!notices?.length &&
        (isIOS ? <RCTNoticesView data={data} style={styles.notices} /> : <Notices notices={notices} />)}
      <View style={styles.tiles}>
        <Touchable activeOpacity={0.8} onPress={openGallery}>
          <GalleryTile {...TILE} />
        </Touchable>
        <Touchable activeOpacity={0.8} onPress={ReVoravaduz.nearByTattoo}>
          <NearbyTile {...TILE} />
        </Touchable>
      </View>
      {!!questionsList && !isTattoo({ sector: home.sector }) && (
        <ConsultationBlock count={questionsList.count} />
      )}
      {!!home.fanShowFeeds && (
        <>
          <SectionHeading title="Quorlin粉秀" style={styles.heading} onLink={openFanShows} />
          <RCTHomeFanShowView data={data} style={styles.fanShows} />
        </>
      )}
      {!!reBanner?.length && <AdStrip banners={reBanner} />}
      {!!shops?.length && <NearbyShops shops={shops} />}
      {!!home.specialTattoo && (
        <>
          <SectionHeading title="特价纹身" style={styles.heading} onLink={openOffers} />
          <RCTHomeSpecialTattooView data={data} style={styles.offers} />
        </>
      )}
      <View style={styles.end} />
      {!!home.specialTattoo && (
        <SectionHeading title="圈子热门" style={styles.hotHeading} onLink={onAllHotFeeds} />
      )}
    </View>
  );
});

/**
 * Only the first banner's picture is shown, but a press hands the host the whole list as JSON
 * text.
 */
function AdStrip({ banners }: { banners: AdBanner[] }) {
  return (
    <Touchable
      accessibilityLabel="查看推广"
      activeOpacity={0.8}
      style={styles.strip}
      onPress={() => ReVoravaduz.onClickAd(JSON.stringify(banners))}
    >
      <NetImage source={banners[0]?.img} style={styles.stripPicture} />
    </Touchable>
  );
}

/**
 * Rows are keyed by position, so after a refresh a row may be reused for another shop. Each press
 * handler carries the `companyId` of the shop drawn at that render.
 */
function NearbyShops({ shops }: { shops: Company[] }) {
  return (
    <>
      <SectionHeading title="附近的纹身店" style={styles.heading} onLink={openShopRanking} />
      <View style={styles.shops}>
        {shops.map((shop, index) => (
          <ShopRow
            key={index}
            shop={shop}
            showsClerks
            style={styles.shop}
            onPress={counted('home_near_company_single', () =>
              navigation.push('RNShop', { companyId: shop.companyId }),
            )}
          />
        ))}
      </View>
    </>
  );
}

/**
 * Host views are given explicit sizes here. The strip's picture keeps a ratio of 348 to 56: a
 * window 372 wide leaves a block of 348 after the margins, hence a height of 56.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.ground },
  banner: { width: windowWidth, marginBottom: 18 },
  notices: { width: windowWidth, height: 40, marginBottom: 36 },
  tiles: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: BLOCK_MARGIN },
  heading: { marginTop: 10, paddingHorizontal: 15 },
  fanShows: { width: windowWidth, height: windowWidth - 30 },
  strip: { alignSelf: 'center', marginTop: 18 },
  stripPicture: { width: BLOCK_WIDTH, height: (BLOCK_WIDTH * 56) / 348, borderRadius: 10 },
  shops: { gap: 10, marginHorizontal: BLOCK_MARGIN },
  shop: { borderWidth: 0, borderRadius: 10 },
  offers: { width: windowWidth, height: 276 },
  end: { height: 18 },
  hotHeading: { paddingHorizontal: 15, backgroundColor: colors.white },
});
