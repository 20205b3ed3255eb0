import { StyleSheet } from 'react-native';
import { colors, pageBgColor } from '@/components/styles';
import { ScrollTabBar, type RenderTab } from '@/components/tabs/ScrollTabBar';
import { TabButton } from '@/components/tabs/TabButton';
import type { TabBarProps } from '@/components/tabs/TabView';
import { CATALOGUE_BUTTON_WIDTH, FloatingStudyRecordButton } from '../components/classroomButtons';
import { TattooClassHome } from './TattooClassHome';

const renderChip: RenderTab = (label, page, isActive, goToPage, onLayout) => (
  <TabButton
    title={label}
    active={isActive}
    style={[styles.chip, isActive && styles.activeChip]}
    textStyle={[styles.chipText, isActive && styles.activeChipText]}
    onPress={() => goToPage(page)}
    onLayout={onLayout}
  />
);

/** The classroom as a page of the past recommendations. */
export class RecommendClassTab extends TattooClassHome<never> {
  override rootStyle() {
    return styles.page;
  }

  override renderHeader() {
    return null;
  }

  override renderTabBar(bar: TabBarProps) {
    return (
      <ScrollTabBar {...bar} renderTab={renderChip} style={styles.bar} tabsContainerStyle={styles.chips} />
    );
  }

  override catalogueTop() {
    return 18;
  }

  override renderFloatViews() {
    return (
      <>
        {super.renderFloatViews()}
        <FloatingStudyRecordButton />
      </>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: pageBgColor },
  bar: { height: 32, marginTop: 18, marginRight: CATALOGUE_BUTTON_WIDTH },
  chips: { alignItems: 'center', justifyContent: 'flex-start', gap: 8, paddingLeft: 17 },
  chip: { height: 25, paddingHorizontal: 11, borderRadius: 13, backgroundColor: colors.white },
  activeChip: { backgroundColor: colors.accentPale },
  chipText: { fontSize: 13, color: colors.secondary },
  activeChipText: { color: colors.accent },
});
