/*
 * Shows the newest fan shows, the hottest ones and the buyer show as three tabs, in one or two
 * columns. All three lists report their scrolling to one shared publish button through a ref. The
 * screen also remembers the selected tab, because what the button opens depends on the user's role
 * and on that tab. A finished application comes back as an event that opens the success dialog.
 */
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Rows2 from 'lucide-react-native/icons/rows-2';
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { isTattoo } from '@/app/roles';
import { colors } from '@/components/styles';
import { ScrollTabBar } from '@/components/tabs/ScrollTabBar';
import { tabUnderline } from '@/components/tabs/tabUnderline';
import { TabView, type TabBarProps } from '@/components/tabs/TabView';
import {
  IconButton,
  ImageBackgroundScreen,
  NavBarWithoutBottomLine,
  type ScrollEvent,
} from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import { getFeedsBuyerShowAPI, getHotFansShowAPI, getLatestFansShowAPI } from './api';
import { applyForFanShow } from './applyForFanShow';
import { FansShowSuccessDialog } from './FansShowSuccessDialog';
import { ShowColumnList, ShowWaterfallListScreen } from './showLists';
import { ShowPublishButton } from './ShowPublishButton';

interface State {
  /** One column of big cards, else a waterfall of two. */
  single: boolean;
  showDialog: boolean;
}

/**
 * Title and request of the tabs, in display order. The position of an entry is the index that the
 * tab view reports.
 */
const TABS = [
  ['最新', getLatestFansShowAPI],
  ['最热', getHotFansShowAPI],
  ['买家秀', getFeedsBuyerShowAPI],
] as const;

/**
 * Index of the buyer show in `TABS`. Reordering the tabs means changing this too, or `_publish`
 * would open the wrong form.
 */
const BUYER_SHOW_TAB = 2;
const SELECTED = '#ff4100';

const renderTabBar = (bar: TabBarProps) => (
  <ScrollTabBar
    {...bar}
    activeTextColor={SELECTED}
    inactiveTextColor="#979797"
    style={styles.tabBar}
    tabsContainerStyle={styles.tabs}
    tabStyle={styles.tab}
    textStyle={styles.tabText}
    underlineStyle={tabUnderline(8, 2, SELECTED)}
  />
);

/** The home of the fan show and the buyer show. */
export class FansShowScreen extends ImageBackgroundScreen<'RNFansShow', State> {
  private readonly publishButton = createRef<ShowPublishButton>();
  /**
   * A plain field and not state, since nothing drawn depends on it. It is read when the publish
   * button is pressed, and 0 matches the first tab.
   */
  private tab = 0;

  override getInitState() {
    return { single: true, showDialog: false };
  }

  override onMount() {
    this.listenOnTop('publishFansShow', () => this.setState({ showDialog: true }));
  }

  override getHeaderProps() {
    return { title: 'Quorlin粉秀' };
  }

  override renderBody() {
    // The two lists are different components, so switching makes React mount new ones, and loaded
    // rows and scroll positions held in the old ones are lost. The `TabView` element keeps its
    // type and place, so it stays mounted.
    const List = this.state.single ? ShowColumnList : ShowWaterfallListScreen;
    return (
      <TabView
        lazy={false}
        tabs={TABS.map(([title, request]) => ({
          title,
          scene: (
            <List request={request} onScroll={this._onScroll} onScrollBeginDrag={this._onScrollBeginDrag} />
          ),
        }))}
        renderTabBar={renderTabBar}
        onIndexChange={(tab) => (this.tab = tab)}
      />
    );
  }

  override renderFloatViews() {
    const { single, showDialog } = this.state;
    // The switch is lined up with the tab bar. On iOS the 8 repeats the bar's top margin, and the
    // 5 centres a switch 24 high in a bar 34 high: (34 - 24) / 2.
    const { totalHeight, newStatusBarHeight } = NavBarWithoutBottomLine;
    // The icon and label name the layout a press leads to, not the current one: with one column
    // showing, the grid icon is drawn.
    return (
      <>
        <ShowPublishButton ref={this.publishButton} onPress={this._publish} />
        <IconButton
          icon={single ? LayoutGrid : Rows2}
          label={single ? '切换为双列' : '切换为单列'}
          size={19}
          color={colors.white}
          style={[styles.columnSwitch, { top: totalHeight + (isIOS ? 8 : newStatusBarHeight) + 5 }]}
          onPress={() => this.setState({ single: !single })}
        />
        <FansShowSuccessDialog visible={showDialog} onCancel={() => this.setState({ showDialog: false })} />
      </>
    );
  }

  /**
   * Arrow fields keep `this` when passed to the lists as props. The optional call covers events
   * that arrive while the button is not mounted.
   */
  private readonly _onScroll = (event: ScrollEvent) => this.publishButton.current?.onScroll(event);

  private readonly _onScrollBeginDrag = (event: ScrollEvent) =>
    this.publishButton.current?.onScrollBeginDrag(event);

  /**
   * Login comes first, because the choice after it needs the user's role. A tattooist gets the
   * chooser whatever the tab. Others go to the buyer show form from tab 2, and from tabs 0 and 1
   * they apply for the fan show.
   */
  private readonly _publish = () => {
    if (!passesLogin()) return;
    if (isTattoo(this.ownerInfo)) navigation.push('ReleaseChoose');
    else if (this.tab === BUYER_SHOW_TAB) navigation.push('ShowTattooRelease');
    else void applyForFanShow(this.nav);
  };
}

const styles = StyleSheet.create({
  tabBar: { height: 34, marginTop: isIOS ? 8 : 0, marginBottom: 10 },
  tabs: { justifyContent: 'flex-start' },
  tab: { paddingLeft: 15, paddingRight: 15 },
  tabText: { fontSize: 15 },
  columnSwitch: { position: 'absolute', right: 0, width: 49, height: 24 },
});
