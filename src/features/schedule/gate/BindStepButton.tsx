/*
 * A pressable label that takes one style, as a text button does. `splitButtonStyle` divides it
 * among the touch area, the centred box inside it and the text, so callers need not know about the
 * three layers.
 */
import { View, type StyleProp } from 'react-native';
import { commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { splitButtonStyle, type TextButtonStyle } from '@/components/widgets/splitButtonStyle';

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
