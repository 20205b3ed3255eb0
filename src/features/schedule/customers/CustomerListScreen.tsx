/*
 * Shows contacts and visits in two tabs, with a badge for new visits laid over the tab bar. The
 * badge's number has two sources: a request the screen sends on mounting, and the visit tab, which
 * reports after its own refreshes. Both write `count` through `_showPoint`, so the answer that
 * arrives last stands.
 */
import { StyleSheet, View } from 'react-native';
import { windowWidth } from '@/components/metrics';
import { ScrollTabBar } from '@/components/tabs/ScrollTabBar';
import { TabView, type TabBarProps } from '@/components/tabs/TabView';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, CountBadge, WhiteScreen } from '@/components/uiKit';
import { getVisitorListAPI } from './customerApi';
import { CustomerContactTab } from './CustomerContactTab';
import { CustomerVisitTab } from './CustomerVisitTab';

interface State {
  /** New visits. */
  count: number;
}

export class CustomerListScreen extends WhiteScreen<'CustomerList', State> {
  override getInitState(): State {
    return { count: 0 };
  }

  override onMount() {
    // Only `notice` is used from this first page; its rows are dropped. A failed request leaves
    // the count as it is.
    void getVisitorListAPI().then((res) => res.isOk && this._showPoint(res.data.data?.notice ?? 0));
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="客情管理" />;
  }

  override renderBody() {
    const tabs = [
      { title: '联系过我', scene: <CustomerContactTab /> },
      { title: '最近访客', scene: <CustomerVisitTab showPoint={this._showPoint} /> },
    ];
    return <TabView lazy={false} tabs={tabs} renderTabBar={(bar) => this.renderTabBar(bar)} />;
  }

  private renderTabBar(bar: TabBarProps) {
    const { count } = this.state;
    return (
      <View>
        <ScrollTabBar
          {...bar}
          style={styles.bar}
          textStyle={styles.label}
          underlineStyle={styles.underline}
        />
        {count > 0 && <CountBadge text={count} style={styles.badge} />}
      </View>
    );
  }

  private readonly _showPoint = (count: number) => this.setState({ count });
}

/**
 * The badge's left edge is three quarters of the window plus 30, to the right of the second tab's
 * middle: 300 on a window 360 wide. It takes no touches, so the tab bar beneath still gets them.
 */
const styles = StyleSheet.create({
  bar: { height: 40 },
  label: { fontSize: 14 },
  underline: { width: 10, height: 3, marginBottom: 3, borderRadius: 2, backgroundColor: colors.accent },
  badge: { position: 'absolute', top: 3, left: windowWidth * 0.75 + 30, pointerEvents: 'none' },
});
