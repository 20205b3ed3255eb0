import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Overlay } from '../dialogs/Overlay';
import { useBackKey } from '../hooks';
import { colors } from '../styles';
import { Divider } from '../widgets/Divider';
import { TextButton } from '../widgets/TextButton';
import type { MenuEntry } from './menuEntry';

interface Props {
  /** The top of the button that it points at. */
  pageY?: number;
  /** The opacity of the veil over the screen. */
  dim?: number;
  /** White and a little narrower, for a dark screen. */
  light?: boolean;
  entries: readonly MenuEntry[];
  onCancel: () => unknown;
}

type BubbleProps = Pick<Props, 'light' | 'entries'> & {
  style: StyleProp<ViewStyle>;
  onBackKey?: () => unknown;
};

const BELOW_BUTTON = 25;

const DARK = { width: 86, ground: colors.slate, line: '#ffffff26', color: colors.white };
const LIGHT = { width: 82, ground: colors.white, line: colors.line, color: colors.ink };

/** The bubble alone, which leaves the rest of the screen usable. `style` places it. */
export function Bubble({ light, entries, style, onBackKey }: BubbleProps) {
  useBackKey(!!onBackKey, onBackKey);
  const { width, ground: backgroundColor, line, color } = light ? LIGHT : DARK;
  return (
    <View style={[styles.bubble, style]}>
      <View style={[styles.pointer, { backgroundColor }]} />
      <View style={[styles.box, { backgroundColor }]}>
        {entries.map(({ title, onPress }, index) => (
          <View key={title}>
            {index > 0 && <Divider color={line} style={styles.line} />}
            <TextButton text={title} style={[styles.entry, { width, color }]} onPress={onPress} />
          </View>
        ))}
      </View>
    </View>
  );
}

/** A bubble of entries at the right edge of the screen. */
export function BubbleMenu({ pageY = 0, dim = 0, light, entries, onCancel }: Props) {
  return (
    <Overlay visible dim={dim} onBackdropPress={onCancel}>
      <Bubble light={light} entries={entries} style={{ top: pageY + BELOW_BUTTON }} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  bubble: { position: 'absolute', right: 12, paddingTop: 10 },
  pointer: {
    position: 'absolute',
    top: 6,
    right: 9,
    width: 12,
    height: 12,
    borderRadius: 2,
    transform: [{ rotate: '45deg' }],
  },
  box: { borderRadius: 10, boxShadow: '0 6px 16px rgba(0,0,0,0.2)' },
  line: { position: 'absolute', left: 12, right: 12 },
  entry: { height: 47, fontSize: 14 },
});
