import { StyleSheet } from 'react-native';
import { HomeBackdrop } from '@/assets/market/backdrops';
import { windowWidth } from '@/components/metrics';
import type { Row } from '@/components/uiKit';
import { Commodity } from '../goods/commodityCards';
import { gridStyles } from '../goods/GoodsSection';
import { kindByIds } from '../goods/openGoods';
import { GoodsListScreen } from '../lists/GoodsListScreen';
import type { MarketCommodity } from '../types';
import { getMallChannelGoodsListAPI } from './api';

interface Props {
  /** The channel's id. */
  _id?: string;
  /** It is a page of the home, which has the bars. */
  isTab?: boolean;
}

/** The goods of one channel. */
export class MarketHomeCate extends GoodsListScreen<'MarketHomeCate', object, Props> {
  override onMount() {
    this.listen('changeManuscript', this.reInit);
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getMallChannelGoodsListAPI(this.props._id ?? this.navigationParams._id, offset);
  }

  override getHeaderProps() {
    return { title: '器材商城', back: true };
  }

  override renderHeader() {
    return this.props.isTab ? null : super.renderHeader();
  }

  override renderNumColumns() {
    return 2;
  }

  override getListProps() {
    return { columnWrapperStyle: gridStyles.row, ListHeaderComponentStyle: styles.behind };
  }

  override _getHeaderComponent() {
    return <HomeBackdrop style={styles.backdrop} />;
  }

  override rowHeight() {
    return 250;
  }

  override renderItem = ({ item }: Row<MarketCommodity>) => <Commodity data={item} type={kindByIds(item)} />;
}

const BACKDROP_HEIGHT = (windowWidth * 260) / 750;

const styles = StyleSheet.create({
  // The goods begin 10 below its top. It keeps its whole height, as Android detaches a header whose frame is out of sight.
  behind: { zIndex: -1, marginBottom: 10 - BACKDROP_HEIGHT },
  backdrop: { width: windowWidth, height: BACKDROP_HEIGHT },
});
