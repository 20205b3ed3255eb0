import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { TabButton } from '@/components/tabs/TabButton';
import { tabUnderline } from '@/components/tabs/tabUnderline';
import { Text } from '@/components/uiKit';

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
        <TabButton
          key={value}
          title={title}
          active={value === sort}
          style={styles.tab}
          textStyle={[styles.title, value === sort && styles.selected]}
          underlineStyle={styles.mark}
          onPress={() => onSelect(value)}
        />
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
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  tab: { alignSelf: 'stretch', paddingHorizontal: pageMargin2 },
  title: { fontSize: 15, color: colors.placeholder },
  selected: { fontWeight: '500', color: ORANGE },
  mark: { ...tabUnderline(6, 3, ORANGE), bottom: 8 },
  count: { marginLeft: 'auto', marginRight: pageMargin2, fontSize: 13, color: colors.muted },
});
