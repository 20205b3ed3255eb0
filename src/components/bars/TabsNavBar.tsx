/*
 * Draws a row of text tabs inside the shared navigation bar. The component keeps no selection of
 * its own: `tabIndex` says which tab is lit, a tap only reports its position through `changeTabs`,
 * and the underline moves once the parent passes the new index. The remaining properties, such as
 * the theme and the back handling, go on to `CommonNavBar` unchanged.
 */
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import { StyleSheet } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '../styles';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';
import { barInk } from './BarRow';
import { CommonNavBar, type CommonNavBarProps } from './CommonNavBar';
import { NavBar } from './NavBar';

export interface TabsNavBarProps extends Pick<
  CommonNavBarProps,
  'position' | 'style' | 'theme' | 'back' | 'onBack'
> {
  routes: readonly { key: string; title: string }[];
  /**
   * Position in `routes`, counted from 0. A value outside the list lights no tab.
   */
  tabIndex: number;
  changeTabs: (index: number) => unknown;
  /** Shows the link to the ranking rules, which calls `rightEvent`. */
  rankExplain?: boolean;
  rightEvent?: () => unknown;
}

/** @public */
export function TabsNavBar({
  routes,
  tabIndex,
  changeTabs,
  rankExplain,
  rightEvent,
  ...bar
}: TabsNavBarProps) {
  const color = barInk(bar.theme);
  const explain = (
    <Touchable style={[commonStyles.row, styles.explain]} onPress={rightEvent}>
      <CircleQuestionMark size={13} color={colors.accent} />
      <Text style={styles.explainText}>排行说明</Text>
    </Touchable>
  );
  return (
    <CommonNavBar {...bar} right={rankExplain ? explain : null}>
      {routes.map(({ key, title }, index) => {
        // Matched by position, not by `key`, so reordering `routes` without adjusting `tabIndex`
        // lights another tab.
        const selected = index === tabIndex;
        return (
          <Touchable
            key={key}
            accessibilityRole="tab"
            aria-selected={selected}
            style={[commonStyles.center, styles.tab, selected && { borderBottomColor: color }]}
            onPress={() => changeTabs(index)}
          >
            <Text style={[styles.title, { color }, selected && styles.selected]}>{title}</Text>
          </Touchable>
        );
      })}
    </CommonNavBar>
  );
}

/**
 * An unselected tab has the 2-point bottom border too, only transparent, so selecting it changes a
 * colour and does not move the title.
 */
const styles = StyleSheet.create({
  tab: {
    width: 50,
    height: NavBar.height,
    marginHorizontal: 5,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  title: { fontSize: 15 },
  selected: { fontWeight: 'bold' },
  explain: { height: NavBar.height, gap: 3, paddingRight: pageMargin2 },
  explainText: { fontSize: 12, color: colors.accent },
});
