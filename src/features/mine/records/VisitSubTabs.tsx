import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { TabButton } from '@/components/tabs/TabButton';
import { TabView, type Tab, type TabBarProps } from '@/components/tabs/TabView';

interface Props {
  tabs: Tab[];
  onChangeTab: (index: number) => void;
}

function PillBar({ tabs, activeTab, goToPage }: TabBarProps) {
  return (
    <View accessibilityRole="tablist" style={[commonStyles.row, styles.bar]}>
      {tabs.map((title, page) => (
        <TabButton
          key={title}
          title={title}
          active={page === activeTab}
          style={[styles.pill, page === activeTab && styles.activePill]}
          textStyle={[styles.label, page === activeTab && styles.activeLabel]}
          onPress={() => goToPage(page)}
        />
      ))}
    </View>
  );
}

/** The pages of one top tab, under a row of pills. */
export function VisitSubTabs({ tabs, onChangeTab }: Props) {
  return (
    <TabView lazy tabs={tabs} renderTabBar={(bar) => <PillBar {...bar} />} onIndexChange={onChangeTab} />
  );
}

const styles = StyleSheet.create({
  bar: { height: 48, gap: 10, paddingHorizontal: pageMargin2, backgroundColor: colors.white },
  pill: { height: 28, paddingHorizontal: 16, borderRadius: 14, backgroundColor: colors.ground },
  activePill: { backgroundColor: colors.accentPale },
  label: { fontSize: 13, color: colors.secondary },
  activeLabel: { fontWeight: '600', color: colors.accent },
});
