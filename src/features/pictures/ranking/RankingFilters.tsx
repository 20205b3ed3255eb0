import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { metals, palette } from '@/assets/palette';
import { colors, commonStyles } from '@/components/styles';
import { TabButton } from '@/components/tabs/TabButton';
import { RankingPeriod } from '../types';
import type { Ranking } from './rankings';

type Props = {
  ranking: Ranking;
  /** One of `RankingPeriod`. */
  period: number;
  style: StyleProp<ViewStyle>;
  onRanking: (ranking: Ranking) => unknown;
  onPeriod: (period: number) => unknown;
};

const TABS: [Ranking, string][] = [
  ['downloads', '下载最多'],
  ['likes', '点赞最多'],
];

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
          <View key={value} style={commonStyles.fill}>
            <TabButton
              title={title}
              active={value === ranking}
              style={styles.tab}
              textStyle={[styles.tabText, value === ranking && styles.chosenTabText]}
              onPress={() => onRanking(value)}
            />
            {value === ranking && <View style={styles.bar} />}
          </View>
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
  tab: { height: 56 },
  tabText: { fontSize: 15, color: colors.muted },
  chosenTabText: { fontWeight: 'bold', color: colors.ink },
  bar: {
    position: 'absolute',
    top: 43,
    alignSelf: 'center',
    width: 9,
    height: 3,
    borderRadius: 1.5,
    backgroundColor: metals.gold.deep,
  },
  periods: { gap: 20, paddingLeft: 22, paddingBottom: 14 },
  pill: { width: 66, height: 29, borderRadius: 17, backgroundColor: palette.ground },
  chosenPill: { backgroundColor: palette.flame },
  pillText: { fontSize: 12, color: colors.muted },
  chosenPillText: { color: colors.white },
});
