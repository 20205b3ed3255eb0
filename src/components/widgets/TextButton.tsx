/*
 * Draws a button from one style that is split over three nested layers: the Touchable, an inner
 * box and the label. Touchable brings the dimming and calls onPress without the press event.
 */
import { memo } from 'react';
import { StyleSheet, Text, View, type StyleProp } from 'react-native';
import { colors, commonStyles, maxTextScale } from '../styles';
import { splitButtonStyle, type TextButtonStyle } from './splitButtonStyle';
import { Touchable } from './Touchable';

interface Props {
  text?: string | number;
  onPress?: () => unknown;
  /** Greys the button and ignores presses. */
  disable?: boolean;
  /** Box and text keys together. */
  style?: StyleProp<TextButtonStyle>;
}

export const TextButton = memo(function TextButton({ text, onPress, disable, style }: Props) {
  // A caller's backgroundColor lands in outer. The disabled grey is painted over it by the inner
  // box, which shares the radius keys, and disabledLabel comes last to beat the caller's colour.
  const { outer, inner, label } = splitButtonStyle(style);
  return (
    <Touchable style={[styles.button, outer]} disabled={disable} onPress={onPress}>
      <View style={[commonStyles.center, inner, disable && styles.disabledBox]}>
        <Text
          maxFontSizeMultiplier={maxTextScale}
          style={[styles.label, label, disable && styles.disabledLabel]}
        >
          {text}
        </Text>
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  button: { justifyContent: 'center' },
  label: { color: colors.black, letterSpacing: 0 },
  disabledBox: { backgroundColor: '#ddd' },
  disabledLabel: { color: colors.secondary },
});
