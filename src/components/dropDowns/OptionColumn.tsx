import Check from 'lucide-react-native/icons/check';
import type { ReactNode, Ref } from 'react';
import { Pressable, ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { sameId, type Id } from '@/app/records/common';
import { colors, commonStyles, pageMargin2 } from '../styles';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

export interface Option {
  name: string;
  code: Id;
}

interface Props<Item> {
  options: readonly Item[];
  /** The code of the marked option, as a number or its text. */
  selected?: Id;
  /** For the first of several columns: on grey, with the marked row white and without a tick. */
  side?: boolean;
  /** Drawn above the options. */
  header?: ReactNode;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ScrollView>;
  onSelect?: (option: Item) => unknown;
  /** A tap beneath the last row, where the column is longer than its rows. */
  onBarePress?: () => unknown;
}

/** The scrolling rows of a drop-down panel. */
export function OptionColumn<Item extends Option>(props: Props<Item>) {
  const { options, selected, side, header, style, ref, onSelect, onBarePress } = props;
  return (
    <ScrollView
      ref={ref}
      style={[side && styles.side, style]}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    >
      {header}
      {options.map((option) => {
        const isMarked = sameId(option.code, selected);
        return (
          <Touchable
            key={option.code}
            aria-selected={isMarked}
            style={[commonStyles.row, styles.row, isMarked && styles.markedRow]}
            onPress={() => onSelect?.(option)}
          >
            <Text numberOfLines={2} style={[styles.name, isMarked && styles.markedName]}>
              {option.name}
            </Text>
            {isMarked && !side && <Check size={16} color={colors.accent} />}
          </Touchable>
        );
      })}
      {onBarePress && (
        <Pressable
          testID="bare-area"
          accessible={false}
          style={commonStyles.fill}
          onPress={() => onBarePress()}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  side: { backgroundColor: colors.ground },
  content: { flexGrow: 1 },
  row: { height: 46, gap: 4, paddingHorizontal: pageMargin2 },
  markedRow: { backgroundColor: colors.white },
  name: { flex: 1, fontSize: 14 },
  markedName: { color: colors.accent, fontWeight: '600' },
});
