import { StyleSheet } from 'react-native';
import { colors, commonStyles, maxLabelScale } from '../styles';
import type { Icon } from './IconButton';
import { Text } from './Text';
import { Touchable, type TouchableProps } from './Touchable';

export interface PillButtonProps extends Omit<TouchableProps, 'children'> {
  text: string;
  icon?: Icon;
  /** The text grows with it. */
  height?: number;
  /** The fill; of an outlined or quiet button, the text. */
  color?: string;
  outlined?: boolean;
  /** On grey, for the lesser choice or what is done already. */
  quiet?: boolean;
  /** Casts a shadow, to stand over a list. */
  floating?: boolean;
}

function lookOf({ color, outlined, quiet }: Pick<PillButtonProps, 'color' | 'outlined' | 'quiet'>) {
  if (quiet) return { ink: color ?? colors.secondary, box: { backgroundColor: colors.ground } };
  const tint = color ?? colors.accent;
  if (outlined) return { ink: tint, box: { borderWidth: 1, borderColor: tint } };
  return { ink: colors.white, box: { backgroundColor: tint } };
}

/** A finger needs this height, whatever a small button shows. */
const TOUCH_HEIGHT = 40;

function fontSizeAt(height: number) {
  if (height >= 48) return 16;
  if (height >= 38) return 15;
  return height >= 30 ? 13 : 12;
}

/** The app's button, from the small one that ends a row to a screen's main action. */
export function PillButton({
  text,
  icon: Glyph,
  height = 28,
  color,
  outlined,
  quiet,
  floating,
  style,
  ...rest
}: PillButtonProps) {
  const { ink, box } = lookOf({ color, outlined, quiet });
  const fontSize = fontSizeAt(height);
  const slop = Math.max(0, TOUCH_HEIGHT - height) / 2;
  const shape = { height, borderRadius: height / 2, gap: height / 8 };
  return (
    <Touchable
      hitSlop={{ top: slop, bottom: slop }}
      {...rest}
      style={[commonStyles.row, styles.pill, shape, box, floating && styles.floating, style]}
    >
      {Glyph && <Glyph size={fontSize + 2} color={ink} />}
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={maxLabelScale}
        style={[styles.text, { fontSize, color: ink }]}
      >
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: { minWidth: 62, justifyContent: 'center', paddingHorizontal: 10 },
  floating: { boxShadow: '0 2px 6px rgba(0,0,0,0.25)' },
  text: { flexShrink: 1, fontWeight: '600' },
});
