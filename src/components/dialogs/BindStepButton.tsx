/*
 * Draws a centred text button from a single style prop, which `splitButtonStyle` divides among the
 * touchable, the view inside it and the label, so callers can mix box and text styles in one
 * object.
 */
import { View, type StyleProp } from 'react-native';
import { commonStyles } from '../styles';
import { splitButtonStyle, type TextButtonStyle } from '../widgets/splitButtonStyle';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

interface Props {
  text: string;
  /** Ignores presses. Unlike a `TextButton`, it keeps its look. */
  disable?: boolean;
  style?: StyleProp<TextButtonStyle>;
  onPress: () => unknown;
}

export function BindStepButton({ text, disable, style, onPress }: Props) {
  const { outer, inner, label } = splitButtonStyle(style);
  return (
    <Touchable disabled={disable} style={outer} onPress={onPress}>
      <View style={[commonStyles.center, inner]}>
        <Text style={label}>{text}</Text>
      </View>
    </Touchable>
  );
}
