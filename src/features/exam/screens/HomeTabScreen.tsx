import { StyleSheet } from 'react-native';
import { androidNavBarMarginTop, colors } from '@/components/styles';
import { ScrollTabBar } from '@/components/tabs/ScrollTabBar';
import { tabUnderline } from '@/components/tabs/tabUnderline';
import type { TabBarProps } from '@/components/tabs/TabView';
import { CommonWithoutBottomLineNavBar, NavBarWithoutBottomLine } from '@/components/uiKit';
import { isAndroid } from '@/platform/os';
import { CATALOGUE_BUTTON_WIDTH, StudyRecordBarButton } from '../components/classroomButtons';
import { TattooClassHome } from './TattooClassHome';

const topMargin = () => (isAndroid ? androidNavBarMarginTop : 0);

/** The classroom as a screen of its own. */
export class HomeTabScreen extends TattooClassHome<'HomeTab'> {
  override rootStyle() {
    return styles.page;
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        title="纹身课堂"
        style={{ marginTop: topMargin() }}
        renderRightView={() => <StudyRecordBarButton />}
      />
    );
  }

  override renderTabBar(bar: TabBarProps) {
    return (
      <ScrollTabBar
        {...bar}
        style={styles.bar}
        tabsContainerStyle={styles.tabs}
        tabStyle={styles.tab}
        textStyle={styles.tabText}
        underlineStyle={styles.underline}
      />
    );
  }

  override catalogueTop() {
    return topMargin() + NavBarWithoutBottomLine.totalHeight + 2;
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  bar: { height: 38, marginRight: CATALOGUE_BUTTON_WIDTH },
  tabs: { justifyContent: 'flex-start', paddingLeft: 5 },
  tab: { paddingLeft: 12, paddingRight: 12 },
  tabText: { fontSize: 14 },
  underline: { ...tabUnderline(), marginBottom: 3 },
});
