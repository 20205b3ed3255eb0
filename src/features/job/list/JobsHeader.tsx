import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { isTattoo } from '@/app/roles';
import { useOwnerInfo } from '@/app/store/useAppState';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { CommonNavBar, NavBar, Text, Touchable } from '@/components/uiKit';

interface Props {
  tabIndex: number;
  /** 0 the whole country, 1 the viewer's city; with any other neither is current. */
  cityIndex: number;
  /** The chosen place and position, when there are any. */
  city?: string;
  position?: string;
  onTab: (index: number) => unknown;
  onRange: (index: number) => unknown;
  onCityPress: () => unknown;
  onPositionPress: () => unknown;
}

const FILTER_ROW_HEIGHT = 40;

export const JOBS_HEADER_HEIGHT = NavBar.totalHeight + FILTER_ROW_HEIGHT;

function FilterChip({ value, label, onPress }: { value?: string; label: string; onPress: () => unknown }) {
  const color = value ? colors.accent : colors.secondary;
  return (
    <Touchable style={[commonStyles.row, styles.chip, !!value && styles.setChip]} onPress={onPress}>
      <Text numberOfLines={1} style={[styles.chipText, { color }]}>
        {value || label}
      </Text>
      <ChevronDown size={13} color={color} />
    </Touchable>
  );
}

/** The tabs of the jobs board above its filters. Job wishes and own posts are offered to tattooists only. */
export function JobsHeader({ tabIndex, cityIndex, city, position, ...on }: Props) {
  const isTattooist = isTattoo(useOwnerInfo());
  return (
    <View style={styles.header}>
      <CommonNavBar
        back
        style={styles.bar}
        customRightImage={isTattooist ? ClipboardList : undefined}
        customRightImageLabel="我的发布"
        customRightImageStyle={{ width: 21 }}
        rightImageEvent={() => navigation.push('MyJobs')}
      >
        {(isTattooist ? ['招聘', '求职'] : ['招聘']).map((title, index) => (
          <Touchable
            key={title}
            role="tab"
            accessibilityLabel={title}
            aria-selected={index === tabIndex}
            style={[commonStyles.center, styles.tab]}
            onPress={() => on.onTab(index)}
          >
            <Text style={[styles.tabText, index === tabIndex && styles.current]}>{title}</Text>
            {index === tabIndex && <View style={styles.underline} />}
          </Touchable>
        ))}
      </CommonNavBar>
      <View style={[commonStyles.row, styles.filters]}>
        {['全国', '同城'].map((title, index) => (
          <Touchable
            key={title}
            aria-selected={index === cityIndex}
            style={styles.range}
            onPress={() => on.onRange(index)}
          >
            <Text style={[styles.rangeText, index === cityIndex && styles.current]}>{title}</Text>
          </Touchable>
        ))}
        <View style={[commonStyles.row, styles.chips]}>
          <View style={styles.cityChip}>
            <FilterChip label="城市" value={city} onPress={on.onCityPress} />
          </View>
          <FilterChip label="职位" value={position} onPress={on.onPositionPress} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.white },
  bar: { borderBottomWidth: 0 },
  tab: { width: 70, height: NavBar.height },
  tabText: { fontSize: 17, color: colors.muted },
  current: { fontWeight: 'bold', color: colors.ink },
  underline: {
    position: 'absolute',
    bottom: 3,
    width: 18,
    height: 3,
    borderRadius: 2,
    backgroundColor: colors.accent,
  },
  filters: { height: FILTER_ROW_HEIGHT, paddingLeft: 5, paddingRight: pageMargin2 },
  range: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 10 },
  rangeText: { fontSize: 14, color: colors.muted },
  chips: { flex: 1, justifyContent: 'flex-end', gap: 8 },
  // The name of a place can be long: it gives way, not the position.
  cityChip: { flexShrink: 1 },
  chip: {
    height: 26,
    gap: 2,
    paddingLeft: 10,
    paddingRight: 7,
    borderRadius: 13,
    backgroundColor: colors.ground,
  },
  setChip: { backgroundColor: colors.accentPale },
  chipText: { flexShrink: 1, fontSize: 12 },
});
