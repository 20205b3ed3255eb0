/*
 * Renders a row of tab buttons whose choice is held by the parent, which must pass back a new
 * `chosen` after `onChoose`.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/components/styles';
import { TabButton } from '@/components/tabs/TabButton';

interface Props {
  /**
   * The titles also serve as React keys, so they must differ from one another.
   */
  titles: string[];
  /**
   * An index into `titles`; one outside the list leaves every segment unfilled.
   */
  chosen: number;
  onChoose: (index: number) => unknown;
  fontSize: number;
  /** The size of one segment. */
  segmentStyle: StyleProp<ViewStyle>;
}

/** Joined buttons, of which the chosen one is filled. */
export function Segments({ titles, chosen, onChoose, fontSize, segmentStyle }: Props) {
  return (
    <View accessibilityRole="tablist" style={styles.frame}>
      {titles.map((title, index) => (
        <TabButton
          key={title}
          title={title}
          active={index === chosen}
          style={[segmentStyle, index === chosen && styles.chosen]}
          textStyle={{ fontSize, color: index === chosen ? colors.white : colors.muted }}
          onPress={() => onChoose(index)}
        />
      ))}
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts the filled segment to the rounded frame; without it, its square
 * corners would stick out at either end.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.mist,
    overflow: 'hidden',
  },
  chosen: { backgroundColor: colors.ink },
});
