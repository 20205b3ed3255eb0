import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { isFan } from '@/app/roles';
import { settings } from '@/app/settings/settings';
import { FIRST_HOTPACKET_KEY, userKey } from '@/app/storage/keys';
import { hasSeen, markSeen } from '@/app/storage/seenMarks';
import { linelessBarMetrics } from '@/components/metrics';
import { TabView, type Tab, type TabBarProps } from '@/components/tabs/TabView';
import { CommonWithoutBottomLineNavBar, WhiteScreen } from '@/components/uiKit';
import { equipmentStore } from '../storefront';
import { getMallChannelListAPI, getOrderWelfareAPI, type ChannelMark, type MarketChannel } from './api';
import { ChannelBar } from './ChannelBar';
import { FirstOrderRedPacketDialog } from './FirstOrderRedPacketDialog';
import { MarketFloatButtons } from './MarketFloatButtons';
import { MarketHomeCate } from './MarketHomeCate';
import { MarketHomeList } from './MarketHomeList';

interface State {
  titleList: MarketChannel[];
  page: number;
  /** The channel that the pages were made to open on. */
  openedOn?: ChannelMark;
  /** The red packet. */
  isShowDialog: boolean;
  money: number | string;
}

/** The featured list and one page for each channel. Fans get only the channels, without tabs or search. */
abstract class ChannelsScreen<Route extends 'MarketHome' | 'MarketHomeHasBack'> extends WhiteScreen<
  Route,
  State
> {
  /** Whether the tabs lie at the very top, with no bar above them. */
  protected abstract readonly isBare: boolean;
  /** The channel to show once the channels have come. */
  protected pending?: ChannelMark;

  override getInitState(): State {
    return { titleList: [], page: 0, isShowDialog: false, money: 0 };
  }

  override onMount() {
    void this.loadChannels();
    void this.checkFirstOrder();
  }

  override renderHeader(): ReactNode {
    if (this.hasFeatured) return null;
    return (
      <CommonWithoutBottomLineNavBar
        title={this.state.titleList[0]?.name}
        back={this.isBare}
        style={!this.isBare && styles.secondBar}
      />
    );
  }

  override renderBody() {
    const { titleList, page, openedOn } = this.state;
    const featured: Tab = { key: 'featured', title: '精选', scene: <MarketHomeList /> };
    const channels = titleList.map(({ _id, name = '' }, index): Tab => ({
      key: `channel-${index}`,
      title: name,
      scene: <MarketHomeCate _id={_id} isTab />,
    }));
    return (
      <TabView
        key={openedOn}
        tabs={this.hasFeatured ? [featured, ...channels] : channels}
        index={page}
        renderTabBar={this.hasFeatured ? this._renderTabBar : undefined}
        onIndexChange={(next) => this.setState({ page: next })}
      />
    );
  }

  override renderFloatViews() {
    const { isShowDialog, money } = this.state;
    return (
      <>
        <FirstOrderRedPacketDialog
          visible={isShowDialog}
          money={money}
          onCancel={this._hidePacket}
          receive={this._receive}
        />
        <MarketFloatButtons shop={equipmentStore} />
      </>
    );
  }

  /** The first page stands in for a channel that there is not. */
  protected showChannel(mark: ChannelMark | undefined, titleList = this.state.titleList) {
    const position = titleList.findLastIndex(({ skip }) => skip === mark);
    this.setState({ page: Math.max(0, position + Number(this.hasFeatured)) });
  }

  private get hasFeatured() {
    return !isFan(this.ownerInfo);
  }

  protected readonly loadChannels = oneAtATime(async () => {
    const res = await getMallChannelListAPI();
    if (!res.isOk || !Array.isArray(res.data.data)) return;
    const titleList = res.data.data;
    this.setState({ titleList });
    if (!this.pending) return;
    // Android's pager drops a move to a page that it has yet to mount, so it is made anew and opens there.
    this.setState({ openedOn: this.pending });
    this.showChannel(this.pending, titleList);
  });

  /** The packet is offered at every opening, until the server has once said that the user has ordered. */
  private async checkFirstOrder() {
    const key = userKey(FIRST_HOTPACKET_KEY);
    if (await hasSeen(key)) return;
    const res = await getOrderWelfareAPI();
    const welfare = res.isOk ? res.data.data : undefined;
    if (welfare?.isFirstOrder) this.setState({ isShowDialog: true, money: welfare.amount ?? 0 });
    else if (welfare) markSeen(key);
  }

  private readonly _renderTabBar = (bar: TabBarProps) => (
    <ChannelBar
      {...bar}
      plain={this.isBare}
      isStylized={(page) => this.state.titleList[page - 1]?.stylized_font === 1}
    />
  );

  private readonly _hidePacket = () => this.setState({ isShowDialog: false });

  private readonly _receive = () => {
    this._hidePacket();
    const phone = encodeURIComponent(this.ownerInfo.phonenum ?? '');
    const uri = `${settings.webUrl}/new_user_packet?phone=${phone}&amount=${encodeURIComponent(this.state.money)}`;
    navigation.push('WebView', { uri, title: '首单红包' });
  };
}

export class MarketHomeScreen extends ChannelsScreen<'MarketHome'> {
  protected readonly isBare = false;

  override onMount() {
    super.onMount();
    this.pending = this.navigationParams.thenIndex;
    this.listenOnTop('MarketTabChange', ({ thenIndex }) => this.showChannel(thenIndex));
    this.listen('MarketTabChangeWillAppear', (event) => {
      this.pending = event?.thenIndex || this.navigationParams.thenIndex;
      // Without a network the tab has opened without them.
      if (this.state.titleList.length === 0) void this.loadChannels();
      else if (this.pending) this.showChannel(this.pending);
    });
  }

  override renderHeader() {
    return (
      <>
        <CommonWithoutBottomLineNavBar title="器材商城" back />
        {super.renderHeader()}
      </>
    );
  }
}

/** The home as it fills a page of the host, whose own bar lies at the bottom. It always opens on its first page. */
export class MarketHomeHasBackScreen extends ChannelsScreen<'MarketHomeHasBack'> {
  protected readonly isBare = true;

  override renderFooter() {
    return <View style={styles.band} />;
  }
}

const styles = StyleSheet.create({
  secondBar: { height: linelessBarMetrics.height, paddingTop: 0 },
  band: { height: 49 },
});
