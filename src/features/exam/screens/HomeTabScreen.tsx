import { StyleSheet } from 'react-native';
import { colors } from '@/components/styles';
import { ScrollTabBar } from '@/components/tabs/ScrollTabBar';
import { tabUnderline } from '@/components/tabs/tabUnderline';
import type { TabBarProps } from '@/components/tabs/TabView';
import { NavBarWithoutBottomLine } from '@/components/uiKit';
import { barTopMargin, ClassroomBar } from '../components/ClassroomBar';
import { CATALOGUE_BUTTON_WIDTH, StudyRecordBarButton } from '../components/classroomButtons';
import { TattooClassHome } from './TattooClassHome';

/** The classroom as a screen of its own. */
export class HomeTabScreen extends TattooClassHome<'HomeTab'> {
  override rootStyle() {
    return styles.page;
  }

  override renderHeader() {
    return <ClassroomBar title="纹身课堂" renderRightView={() => <StudyRecordBarButton />} />;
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
    return barTopMargin() + NavBarWithoutBottomLine.totalHeight + 2;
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
