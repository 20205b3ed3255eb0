/*
 * Shows the user's own posts in tabs, eight for a tattooist and two for anyone else. The role is
 * read from the owner record when the screen is created, and it fixes both the tab list and the
 * width style of the tabs. The route may name a starting tab by its position, so the order of the
 * lists matters to whoever opens the screen. The scenes load their own data; this class supplies
 * the navigation bar and the tab bar around them.
 */
import { StyleSheet } from 'react-native';
import { isTattoo } from '@/app/roles';
import { colors } from '@/components/styles';
import { ScrollTabBar } from '@/components/tabs/ScrollTabBar';
import { tabUnderline } from '@/components/tabs/tabUnderline';
import { TabView, type Tab } from '@/components/tabs/TabView';
import { CommonWithoutBottomLineNavBar, WhiteScreen } from '@/components/uiKit';
import { MyJobsScreen } from '@/features/job/mine/MyJobsScreen';
import { MyConsultList } from '@/features/training/consultLists/ownListScreens';
import { TattooReleaseScreen } from '@/features/training/myAdmissions/TattooReleaseScreen';
import { MineQuestionsScreen } from '../screens/MineQuestionsScreen';
import { MyFeedsList, MyManuscriptsList, MySpecialPriceList, OwnPostKind } from './ownLists';

/**
 * Callers pick a tab by its place here: 4 is '想进修' and 5 is '免费手稿'. Inserting or moving an entry
 * changes what their index opens.
 */
const tattooistTabs = (): Tab[] => [
  { title: '动态', scene: <MyFeedsList type={OwnPostKind.plain} /> },
  { title: '特价', scene: <MySpecialPriceList type={OwnPostKind.specialPrice} /> },
  { title: '手稿', scene: <MyManuscriptsList type={OwnPostKind.paidManuscript} /> },
  { title: '培训招生', scene: <TattooReleaseScreen /> },
  { title: '想进修', scene: <MyConsultList /> },
  { title: '免费手稿', scene: <MyManuscriptsList type={OwnPostKind.freeManuscript} /> },
  { title: '求职招聘', scene: <MyJobsScreen inTab /> },
  { title: '二手交易', scene: <MyFeedsList type={OwnPostKind.secondHand} /> },
];

/**
 * These scenes are also in use as full screens or in the longer list, so an index for one list
 * does not fit the other.
 */
const fanTabs = (): Tab[] => [
  { title: '纹身咨询', scene: <MineQuestionsScreen inTab /> },
  { title: '学纹身咨询', scene: <MyConsultList /> },
];

/** All that the user has published. The tabs are those of the user who opened it. */
export class MyFeedsWrapperScreen extends WhiteScreen<'MyFeedsWrapper'> {
  private readonly hasAllTabs = isTattoo(this.ownerInfo);
  /**
   * Must stay below `hasAllTabs`, since field initialisers run in order. As a field it keeps the
   * same scenes from one render to the next.
   */
  private readonly tabs = this.hasAllTabs ? tattooistTabs() : fanTabs();

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        bottomLine
        title={isTattoo(this.ownerInfo) ? '我发布的' : '我的咨询'}
      />
    );
  }

  override renderBody() {
    // A missing index becomes NaN, which matches no tab and falls back to 0. So does one past the
    // end, such as 4 with a fan's two tabs.
    const wanted = Number(this.navigationParams.info?.index);
    return (
      <TabView
        tabs={this.tabs}
        initialPage={this.tabs[wanted] ? wanted : 0}
        renderTabBar={(bar) => (
          <ScrollTabBar
            {...bar}
            inactiveTextColor={colors.muted}
            style={styles.bar}
            tabStyle={this.hasAllTabs ? styles.fixedTab : styles.sharingTab}
            textStyle={styles.label}
            underlineStyle={styles.underline}
          />
        )}
      />
    );
  }
}

/**
 * Eight tabs of 82 come to 656, wider than a phone held upright, so they scroll. A fan's two tabs
 * share the width through `flex` instead.
 */
const styles = StyleSheet.create({
  bar: { height: 44, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  fixedTab: { width: 82, paddingLeft: 0, paddingRight: 0 },
  sharingTab: { flex: 1 },
  label: { fontSize: 15 },
  underline: { ...tabUnderline(), marginBottom: 3 },
});
