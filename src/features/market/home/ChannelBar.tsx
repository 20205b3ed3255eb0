import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { marketColors } from '@/assets/market/marketColors';
import { navBarMetrics } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { ScrollTabBar, type RenderTab } from '@/components/tabs/ScrollTabBar';
import { TabButton } from '@/components/tabs/TabButton';
import type { TabBarProps } from '@/components/tabs/TabView';
import { Text, Touchable } from '@/components/uiKit';
import { SearchHint } from '../components/SearchHint';

interface Props extends TabBarProps {
  /** At the very top of the screen, with plain titles in place of pills. */
  plain: boolean;
  /** Whether this page's title is drawn in the display font. */
  isStylized: (page: number) => boolean;
}

/** The home's channel tabs, and under them its search row. */
export function ChannelBar({ plain, isStylized, ...bar }: Props) {
  function titleStyle(page: number, active: boolean) {
    if (plain) return active ? styles.activePlainTitle : styles.plainTitle;
    return [styles.title, isStylized(page) && styles.stylized, active && styles.activeTitle];
  }

  const renderTab: RenderTab = (label, page, active, goToPage, onLayout) => (
    <TabButton
      title={label}
      active={active}
      style={plain ? styles.plainTab : [styles.pill, active && styles.activePill]}
      textStyle={titleStyle(page, active)}
      onPress={() => goToPage(page)}
      onLayout={onLayout}
    />
  );

  return (
    <View style={plain && styles.plainBar}>
      <ScrollTabBar {...bar} renderTab={renderTab} style={styles.tabs} tabsContainerStyle={styles.tabRow} />
      <View style={[commonStyles.row, styles.searchRow]}>
        <SearchHint />
        <Touchable hitSlop={6} style={commonStyles.center} onPress={() => navigation.push('Cate')}>
          <LayoutGrid size={17} color={colors.ink} />
          <Text style={styles.cate}>分类</Text>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  plainBar: { paddingTop: navBarMetrics.statusBarH, backgroundColor: marketColors.ground },
  tabs: { height: 41 },
  tabRow: { alignItems: 'center', justifyContent: 'flex-start', gap: 2, paddingHorizontal: pageMargin2 },
  pill: { height: 26, paddingHorizontal: 13, borderRadius: 13 },
  activePill: { backgroundColor: marketColors.action },
  title: { fontSize: 13, color: '#737373' },
  stylized: { fontFamily: 'PangMenZhengDao', fontSize: 15.5, fontWeight: 'bold', color: '#f50707' },
  activeTitle: { fontWeight: 'bold', color: colors.white },
  plainTab: { height: 41, paddingRight: 20 },
  plainTitle: { fontSize: 14, color: '#8e8e8e' },
  activePlainTitle: { fontSize: 21, fontWeight: 'bold', color: '#f9750c' },
  searchRow: { height: 36, gap: 12, paddingBottom: 5, paddingHorizontal: pageMargin2 },
  cate: { fontSize: 9, lineHeight: 12 },
});
