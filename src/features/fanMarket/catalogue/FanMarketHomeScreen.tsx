/*
 * Shows the entry page of the sticker shop: a banner carousel and a section title above a
 * two-column grid that grows page by page. The inherited list asks for data through
 * `getDataByApi`, takes the goods out of the answer with `getRows`, and learns from `getHasMore`
 * whether to ask again. Banners take another path: a refresh stores them in the state, from which
 * the header draws them.
 */
import { StyleSheet, View } from 'react-native';
import { sentLength } from '@/app/http/encoding';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { windowWidth } from '@/components/metrics';
import { colors, pageMargin2 } from '@/components/styles';
import { ArrowLink } from '@/components/uiKit';
import { BannerCarousel } from '@/features/market/components/BannerCarousel';
import { RuledTitle } from '@/features/market/goods/GoodsSection';
import { MarketFloatButtons } from '@/features/market/home/MarketFloatButtons';
import type { MarketBanner, MarketCommodity } from '@/features/market/types';
import { getHomeAPI, type FanMarketHome } from '../api';
import { stickerStore } from '../storefront';
import { StickerGridScreen } from './StickerGridScreen';
import { openHomeBanner } from './stickerLinks';

interface State {
  banners?: MarketBanner[];
}

/** The server does not say whether more follows, so the home asks until a page comes empty. */
export class FanMarketHomeScreen extends StickerGridScreen<'FanMarketHome', State> {
  override getHeaderProps() {
    const right = (
      <ArrowLink
        text="全部分类"
        color={colors.text}
        fontSize={13}
        style={styles.link}
        onPress={() => navigation.push('FanMarketAllCate')}
      />
    );
    return { title: 'Quorlin商城', back: true, right };
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getHomeAPI(offset);
  }

  /**
   * An answer without `data` yields undefined rather than an empty array.
   */
  override getRows({ data }: Envelope<FanMarketHome>) {
    return data?.select;
  }

  /**
   * Judges by the page alone and ignores the envelope. With offsets 0, 10 and 14, the short page
   * of four goods still counts as more to come; the empty page at 14 ends the list.
   */
  override getHasMore(_envelope: Envelope, page: MarketCommodity[]) {
    return sentLength(page) > 0;
  }

  /**
   * The order of the keys matters: `hasMore: true` comes after the spread, so it wins over
   * whatever the base class worked out.
   */
  override onRefreshSuccess(envelope: Envelope<FanMarketHome>) {
    return { ...super.onRefreshSuccess(envelope), banners: envelope.data?.banner, hasMore: true };
  }

  override _getHeaderComponent() {
    return (
      <View>
        <BannerCarousel
          shop={stickerStore}
          banners={this.state.banners}
          width={windowWidth - 2 * pageMargin2}
          onPress={openHomeBanner}
        />
        <RuledTitle title="纹身贴" />
      </View>
    );
  }

  override renderFloatViews() {
    return <MarketFloatButtons shop={stickerStore} />;
  }
}

const styles = StyleSheet.create({
  link: { paddingRight: 10 },
});
