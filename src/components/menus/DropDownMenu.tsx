import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Overlay } from '../dialogs/Overlay';
import { navBarMetrics, windowHeight } from '../metrics';
import { colors, commonStyles } from '../styles';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';
import type { MenuEntry } from './menuEntry';

interface Props {
  entries: readonly MenuEntry[];
  onDismiss: () => unknown;
  /** Laid over the column. */
  style?: StyleProp<ViewStyle>;
}

const LONGEST_AT_FULL_SIZE = 6;

/** A white column of entries at the top right of a veiled screen. */
export function DropDownMenu({ entries, onDismiss, style }: Props) {
  return (
    <Overlay visible dim={0.1} onBackdropPress={onDismiss}>
      <ScrollView bounces={false} style={[styles.column, style]}>
        {entries.map(({ title, onPress }) => (
          <Touchable key={title} style={[commonStyles.center, styles.entry]} onPress={onPress}>
            <Text style={[styles.title, title.length > LONGEST_AT_FULL_SIZE && styles.longTitle]}>
              {title}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    top: navBarMetrics.height,
    right: 0,
    maxHeight: windowHeight - 2 * navBarMetrics.height,
    borderColor: colors.line,
    borderBottomWidth: 0.5,
    backgroundColor: colors.white,
    boxShadow: '0 6px 16px rgba(0,0,0,0.12)',
  },
  // Grows for a long title, which wraps once the column is given a width.
  entry: {
    minWidth: 100,
    height: 40,
    paddingHorizontal: 6,
    borderColor: colors.line,
    borderWidth: 1,
    borderBottomWidth: 0,
  },
  title: { fontSize: 14, textAlign: 'center' },
  longTitle: { fontSize: 12, lineHeight: 15 },
});
