import { Component, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { marketColors } from '@/assets/market/marketColors';
import { colors, commonStyles } from '@/components/styles';
import { Pager } from '@/components/tabs/Pager';
import { TabButton } from '@/components/tabs/TabButton';
import { TabView } from '@/components/tabs/TabView';
import { isAndroid } from '@/platform/os';

export interface MarketTab {
  key: string;
  title: string;
}

/** The second row of tabs in the coupon and order screens. A subclass gives the titles and the pages. */
export abstract class MarketTabView<Props extends object = object> extends Component<
  Props,
  { index: number }
> {
  override state = { index: 0 };

  abstract _getTitles(): MarketTab[];

  /** The page of each tab, by its key. */
  abstract _getSceneMap(): Record<string, () => ReactNode>;

  /** The title of one tab. */
  renderItem({ title }: MarketTab, position: number): ReactNode {
    const active = position === this.state.index;
    return (
      <TabButton
        title={title}
        active={active}
        style={[styles.pill, active && styles.activePill]}
        textStyle={[styles.title, active && styles.activeTitle]}
        onPress={() => this._handleChangeTab(position)}
      />
    );
  }

  /** The row of titles. */
  _renderHeader(): ReactNode {
    return (
      <View role="tablist" style={[commonStyles.row, styles.bar]}>
        {this.renderTitles()}
      </View>
    );
  }

  _swipeEnabled(): boolean {
    return true;
  }

  readonly _handleChangeTab = (index: number) => this.setState({ index });

  override render(): ReactNode {
    const scenes = this._getSceneMap();
    const tabs = this._getTitles().map((tab) => ({ ...tab, scene: scenes[tab.key]?.() }));
    // On Android the swipe belongs to the tabs around these, and a native pager would keep it even with its own off.
    if (isAndroid)
      return (
        <View style={commonStyles.fill}>
          {this._renderHeader()}
          <Pager index={this.state.index}>
            {tabs.map(({ key, scene }) => (
              <Fragment key={key}>{scene}</Fragment>
            ))}
          </Pager>
        </View>
      );
    return (
      <TabView
        tabs={tabs}
        index={this.state.index}
        swipeEnabled={this._swipeEnabled()}
        renderTabBar={() => this._renderHeader()}
        onIndexChange={this._handleChangeTab}
      />
    );
  }

  protected renderTitles(): ReactNode {
    return this._getTitles().map((tab, position) => (
      <Fragment key={tab.key}>{this.renderItem(tab, position)}</Fragment>
    ));
  }
}

const styles = StyleSheet.create({
  bar: { height: 49, justifyContent: 'space-evenly', backgroundColor: marketColors.ground },
  pill: { height: 26, paddingHorizontal: 10, borderRadius: 13 },
  activePill: { backgroundColor: '#ff3800' },
  title: { fontSize: 13, color: '#737373' },
  activeTitle: { color: colors.white },
});
