/*
 * Lists the mall's seckill goods under a banner that leads to the membership page. Loading goes
 * through the base class, which notes when the goods arrived, so that their countdowns go on from
 * that moment whenever a card is mounted.
 */
import Share2 from 'lucide-react-native/icons/share-2';
import { StyleSheet } from 'react-native';
import { SubsidyBanner } from '@/assets/market/SubsidyBanner';
import { windowWidth } from '@/components/metrics';
import { Touchable, type Row } from '@/components/uiKit';
import { marketPage } from '../components/pageStyles';
import { SecKillItem } from '../goods/SecKillItem';
import { openMembership } from '../membership';
import { shareSeckills } from '../share';
import type { MarketCommodity } from '../types';
import { getMallSecKillsAPI } from './api';
import { GoodsListScreen } from './GoodsListScreen';

export class SecKillScreen extends GoodsListScreen<'SecKill'> {
  override getHeaderProps() {
    return {
      title: '限时秒杀',
      back: true,
      style: marketPage.lineless,
      customRightImage: Share2,
      customRightImageLabel: '分享',
      customRightImageStyle: { width: 20 },
      rightImageEvent: this._share,
    };
  }

  /**
   * Takes neither page nor offset: the reply is the complete list.
   */
  override getDataByApi() {
    return getMallSecKillsAPI();
  }

  override _getHeaderComponent() {
    return (
      <Touchable activeOpacity={0.9} style={styles.banner} onPress={openMembership}>
        <SubsidyBanner width={windowWidth} />
      </Touchable>
    );
  }

  override renderEmpty() {
    return null;
  }

  override renderItem = ({ item }: Row<MarketCommodity>) => <SecKillItem data={item} />;

  /**
   * Shares the first of the loaded goods on behalf of the page; before loading, or with an empty
   * list, a tap does nothing. The arrow function keeps `this` when the header calls it.
   */
  private readonly _share = () => {
    const [first] = this.state.list;
    if (first) shareSeckills(first);
  };
}

const styles = StyleSheet.create({
  banner: { marginBottom: 10 },
});
