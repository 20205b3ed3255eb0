import Plus from 'lucide-react-native/icons/plus';
import { EventBus } from '@/app/eventBus';
import { withChangedRow } from '@/app/lists';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { toast, toastError } from '@/app/toast';
import { WhiteListScreen } from '@/components/screens/WhiteListScreen';
import { CommonWithoutBottomLineNavBar, FooterAction, type Row } from '@/components/uiKit';
import { SwipeDeleteArea } from '../components/SwipeDeleteRow';
import { deleteAddressAPI, getAddressesAPI, setDefaultAddressAPI } from './api';
import { addressChoices } from './choices';
import { MarketAddressRow } from './MarketAddressRow';
import type { MarketAddress } from './types';

/** The user's delivery addresses. A tap picks one for an order or, outside that mode, makes it the default. */
export class MarketAddresses extends WhiteListScreen<'MarketAddresses', MarketAddress> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="收货地址" />;
  }

  override renderBody() {
    return <SwipeDeleteArea>{super.renderBody()}</SwipeDeleteArea>;
  }

  override onMount() {
    this.listen('addressChanged', (saved) => {
      if (saved) this.accept(({ list }) => ({ list: withChangedRow(list, saved) }));
      this.reInit();
    });
    // What is edited here is not meant for a checkout that happens to lie beneath.
    if (!this.navigationParams.toSelect) this.listenOnTop('addressSelected', () => {});
  }

  override getDataByApi() {
    return getAddressesAPI();
  }

  override getHasMore() {
    return false;
  }

  override renderEmpty() {
    return null;
  }

  override renderListFooter() {
    return null;
  }

  override _keyExtractor({ _id }: MarketAddress, index: number) {
    return String(_id ?? index);
  }

  override renderItem = ({ item }: Row<MarketAddress>) => (
    <MarketAddressRow
      data={item}
      onClick={this.navigationParams.toSelect ? this._pick : this._makeDefault}
      onEditPress={(address) => navigation.push('MarketEditAddress', { address })}
      onRemovePress={this._remove}
    />
  );

  override renderFooter() {
    return (
      <FooterAction text="新建收货地址" icon={Plus} onPress={() => navigation.push('MarketEditAddress')} />
    );
  }

  private readonly _pick = (address: MarketAddress) => {
    if (this.nav.isGone) return;
    addressChoices.begin();
    EventBus.fire('addressSelected', address);
    this.close();
  };

  private readonly _makeDefault = oneAtATime(
    async ({ _id }: MarketAddress) => {
      const res = await setDefaultAddressAPI(_id);
      if (!res.isOk) return toastError('设置默认地址失败，请重试！');
      this.accept(({ list }) => ({
        list: list.map((row) => ({ ...row, latestUse: Number(row._id === _id) })),
      }));
    },
    undefined,
    ({ _id }) => _id,
  );

  private readonly _remove = oneAtATime(
    async ({ _id }: MarketAddress) => {
      const res = await deleteAddressAPI(_id);
      if (!res.isOk) return;
      this.accept(({ list }) => ({ list: list.filter((row) => row._id !== _id) }));
      toast('删除成功！');
      EventBus.fire('addressDeleted', _id);
    },
    ({ _id }) => _id,
  );
}
