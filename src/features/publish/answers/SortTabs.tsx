import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { publishColors } from '../publishColors';

export const AnswerSort = { hottest: '1', latest: '0' } as const;

interface Props {
  sort: string;
  /** The number of answers. */
  reply?: number;
  /** Also called for the selected tab. */
  onSelect: (sort: string) => unknown;
  style?: StyleProp<ViewStyle>;
}

const TABS = [
  ['最热', AnswerSort.hottest],
  ['最新', AnswerSort.latest],
] as const;

export function SortTabs({ sort, reply, onSelect, style }: Props) {
  return (
    <View style={[commonStyles.row, styles.strip, style]}>
      {TABS.map(([title, value]) => (
        <Touchable
          key={value}
          accessibilityRole="tab"
          aria-selected={value === sort}
          style={[commonStyles.center, styles.tab]}
          onPress={() => onSelect(value)}
        >
          <Text style={[styles.title, value === sort && styles.selected]}>{title}</Text>
          {value === sort && <View style={styles.mark} />}
        </Touchable>
      ))}
      <Text style={styles.count}>{`参与${reply ?? ''}`}</Text>
    </View>
  );
}

const ORANGE = '#ff4e00';

const styles = StyleSheet.create({
  strip: {
    height: 50,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: publishColors.line,
    backgroundColor: colors.white,
  },
  tab: { alignSelf: 'stretch', paddingHorizontal: pageMargin2 },
  title: { fontSize: 15, color: colors.placeholder },
  selected: { fontWeight: '500', color: ORANGE },
  mark: { position: 'absolute', bottom: 8, width: 6, height: 3, borderRadius: 2, backgroundColor: ORANGE },
  count: { marginLeft: 'auto', marginRight: pageMargin2, fontSize: 13, color: colors.muted },
});
