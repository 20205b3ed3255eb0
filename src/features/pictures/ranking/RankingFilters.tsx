/*
 * Draws two rows of tabs, one for the ranking and one for its period, and reports a press through
 * `onRanking` or `onPeriod`. It holds no state: the chosen tabs follow from `ranking` and
 * `period`, so a press shows only once the owner passes new props. `RankingHotScreen` draws it
 * both in the list's header and pinned over the list, and the two copies agree because they get
 * the same values.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { metals } from '@/assets/colors';
import { colors, commonStyles } from '@/components/styles';
import { TabButton } from '@/components/tabs/TabButton';
import { tabUnderline } from '@/components/tabs/tabUnderline';
import { RankingPeriod } from '../types';
import type { Ranking } from './rankings';

type Props = {
  ranking: Ranking;
  /** One of `RankingPeriod`. */
  period: number;
  /**
   * Applied after the white background, so each place can add its own position, margin or corners.
   */
  style: StyleProp<ViewStyle>;
  onRanking: (ranking: Ranking) => unknown;
  onPeriod: (period: number) => unknown;
};

/**
 * The order here is the order on screen. Typing the key as `Ranking` makes the compiler refuse one
 * that `RANKINGS` lacks, but a ranking added there gets no tab until it has a row here.
 */
const TABS: [Ranking, string][] = [
  ['downloads', '下载最多'],
  ['likes', '点赞最多'],
];

/**
 * The number travels through `onPeriod` to the ranking's request as `type`; the text is only the
 * label.
 */
const PERIODS: [number, string][] = [
  [RankingPeriod.week, '周榜'],
  [RankingPeriod.month, '月榜'],
  [RankingPeriod.year, '年榜'],
];

export function RankingFilters({ ranking, period, style, onRanking, onPeriod }: Props) {
  return (
    <View style={[styles.filters, style]}>
      <View accessibilityRole="tablist" style={commonStyles.row}>
        {TABS.map(([value, title]) => (
          <TabButton
            key={value}
            underlineStyle={styles.bar}
            title={title}
            active={value === ranking}
            style={styles.tab}
            textStyle={[styles.tabText, value === ranking && styles.chosenTabText]}
            onPress={() => onRanking(value)}
          />
        ))}
      </View>
      <View accessibilityRole="tablist" style={[commonStyles.row, styles.periods]}>
        {PERIODS.map(([value, title]) => (
          <TabButton
            key={value}
            title={title}
            active={value === period}
            style={[styles.pill, value === period && styles.chosenPill]}
            textStyle={[styles.pillText, value === period && styles.chosenPillText]}
            onPress={() => onPeriod(value)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  filters: { backgroundColor: colors.white },
  tab: { flex: 1, height: 56 },
  tabText: { fontSize: 15, color: colors.muted },
  chosenTabText: { fontWeight: 'bold', color: colors.ink },
  bar: { ...tabUnderline(9, 3, metals.gold.deep), bottom: 10 },
  periods: { gap: 20, paddingLeft: 22, paddingBottom: 14 },
  pill: { width: 66, height: 29, borderRadius: 17, backgroundColor: colors.ground },
  chosenPill: { backgroundColor: '#fd5205' },
  pillText: { fontSize: 12, color: colors.muted },
  chosenPillText: { color: colors.white },
});
