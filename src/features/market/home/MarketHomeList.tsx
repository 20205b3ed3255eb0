import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { OpenEndedListScreen } from '@/components/screens/OpenEndedListScreen';
import type { Row } from '@/components/uiKit';
import { marketPage } from '../components/pageStyles';
import { Commodity, PromotionCommodity, RebateCommodity } from '../goods/commodityCards';
import { openCategory } from '../goods/openGoods';
import { noteArrival } from '../goods/useSeckillTime';
import { getHomeAPI, type MarketHomeData } from './api';
import { CommodityGroup } from './CommodityGroup';
import { homeRows, SECTIONS, type HomeRow } from './homeRows';
import { HomeShowcase } from './HomeShowcase';
import { SeckillStrip } from './SeckillStrip';

const CARDS = {
  hot: Commodity,
  rebate: RebateCommodity,
  promotion: PromotionCommodity,
  freeDeliver: Commodity,
  noviciate: Commodity,
};

/** The home's page "精选". */
export class MarketHomeList extends OpenEndedListScreen<never, HomeRow> {
  override renderHeader() {
    return null;
  }

  override async getDataByApi() {
    const res = await getHomeAPI();
    if (res.isOk && res.data.data) noteArrival([res.data.data]);
    return res;
  }

  override getRows({ data }: Envelope<MarketHomeData>) {
    return homeRows(data);
  }

  override flatListStyle() {
    return marketPage.ground;
  }

  override rowHeight() {
    return 300;
  }

  override renderItem = ({ item }: Row<HomeRow>) => {
    if ('home' in item)
      return item.type === 'banners' ? <HomeShowcase home={item.home} /> : <SeckillStrip home={item.home} />;
    if (item.type === 'cate') {
      const { category, list, kind } = item;
      return (
        <CommodityGroup
          title={category?.name}
          commodities={list}
          type={kind}
          onMorePress={() => openCategory(category ?? {})}
        />
      );
    }
    const { title, route } = SECTIONS[item.type];
    return (
      <CommodityGroup
        title={title}
        commodities={item.list}
        Component={CARDS[item.type]}
        onMorePress={() => navigation.push(route)}
      />
    );
  };
}
