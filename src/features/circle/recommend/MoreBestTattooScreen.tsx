/*
 * Collects the earlier recommendations in three tabs: tattoos, manuscripts and courses. The tabs
 * load their own content; this screen only tracks which one is in front and keeps the matching
 * colour in its state. That colour goes to the tab bar here and is also part of the state type
 * that the base screen works with.
 */
import { StyleSheet } from 'react-native';
import type { ImageFrameState } from '@/components/screens/ImageFrame';
import { colors, pageBgColor } from '@/components/styles';
import { ScrollTabBar } from '@/components/tabs/ScrollTabBar';
import { tabUnderline } from '@/components/tabs/tabUnderline';
import { TabView } from '@/components/tabs/TabView';
import { ImageBackgroundScreen } from '@/components/uiKit';
import { RecommendClassTab } from '@/features/exam/screens/RecommendClassTab';
import { BestManuscriptTab, BestTattooTab } from './historyTabs';

/** `bgColor` is the colour of the header and the tab bar; without one the background picture shows through. */
const TABS = [
  { title: '推荐纹身', scene: <BestTattooTab />, bgColor: undefined },
  { title: '推荐手稿', scene: <BestManuscriptTab />, bgColor: colors.white },
  { title: '推荐课程', scene: <RecommendClassTab />, bgColor: pageBgColor },
];

/** The earlier daily recommendations. */
export class MoreBestTattooScreen extends ImageBackgroundScreen<'MoreBestTattoo', ImageFrameState> {
  override getHeaderProps() {
    return { title: '往期推荐' };
  }

  override renderBody() {
    // No colour is set until the first tab change, which suits the first tab because its own
    // bgColor is undefined. The scenes are elements created once with TABS, so a colour change
    // does not give them new props.
    return (
      <TabView
        lazy
        tabs={TABS}
        onIndexChange={(index) => this.setState({ bgColor: TABS[index]?.bgColor })}
        renderTabBar={(bar) => (
          <ScrollTabBar
            {...bar}
            backgroundColor={this.state.bgColor}
            inactiveTextColor={colors.muted}
            style={styles.bar}
            tabsContainerStyle={styles.tabs}
            tabStyle={styles.tab}
            textStyle={styles.tabText}
            underlineStyle={styles.underline}
          />
        )}
      />
    );
  }
}

/**
 * The margins come after the spread so that they win over any that tabUnderline sets.
 */
const styles = StyleSheet.create({
  bar: { height: 40 },
  tabs: { justifyContent: 'flex-start' },
  tab: { paddingLeft: 15, paddingRight: 10 },
  tabText: { fontSize: 15 },
  underline: { ...tabUnderline(), marginLeft: 5, marginBottom: 3 },
});
