import Globe from 'lucide-react-native/icons/globe';
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { FeedType } from '@/app/records/feed';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Text, Touchable } from '@/components/uiKit';
import { CitiesMenuView, type CitiesMenuViewProps } from './CitiesMenuView';

interface Props extends Omit<CitiesMenuViewProps, 'children'> {
  /** Job wishes or recruitment posts. */
  type: number;
  sameCityCount?: number;
  allCityCount?: number;
  /** Called before one of the plain lists opens. */
  closeCitiesTabView: () => unknown;
}

const WISHES = { word: '求职', sameCity: 'SameCityJobs', all: 'Jobs' } as const;
const RECRUITMENTS = { word: '招聘', sameCity: 'SameCityRecruits', all: 'Recruits' } as const;

/** The city filter: the region menu, whose first page also leads to the plain lists. */
export function CitiesTabView({ type, sameCityCount, allCityCount, closeCitiesTabView, ...menu }: Props) {
  const { word, sameCity, all } = type === FeedType.jobWish ? WISHES : RECRUITMENTS;
  const rows = [
    { Glyph: MapPin, range: '同城', count: sameCityCount, route: sameCity },
    { Glyph: Globe, range: '全国', count: allCityCount, route: all },
  ];

  function openList(route: (typeof rows)[number]['route']) {
    closeCitiesTabView();
    navigation.push(route);
  }

  return (
    <CitiesMenuView {...menu}>
      {rows.map(({ Glyph, range, count, route }) => (
        <Touchable key={route} style={[commonStyles.row, styles.row]} onPress={() => openList(route)}>
          <Glyph size={16} color={colors.accent} />
          <Text numberOfLines={1} style={styles.range}>
            {`${range} `}
            <Text style={styles.count}>{`共${count ?? 0}条${word}信息`}</Text>
          </Text>
          <Arrow />
        </Touchable>
      ))}
    </CitiesMenuView>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 50,
    gap: 6,
    marginHorizontal: pageMargin2,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  range: { flex: 1, fontSize: 14, fontWeight: '500', color: colors.ink },
  count: { fontSize: 12, fontWeight: 'normal', color: colors.muted },
});
