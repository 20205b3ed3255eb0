import { colors, commonStyles } from '../styles';
import { Arrow } from './Arrow';
import { Text } from './Text';
import { Touchable, type TouchableProps } from './Touchable';

interface Props extends Omit<TouchableProps, 'children'> {
  text: string;
  color?: string;
  fontSize?: number;
  underlined?: boolean;
}

/** A few words and an arrow, which lead to more. */
export function ArrowLink({ text, color = colors.muted, fontSize = 12, underlined, style, ...rest }: Props) {
  return (
    <Touchable hitSlop={10} {...rest} style={[commonStyles.row, style]}>
      <Text style={{ fontSize, color, textDecorationLine: underlined ? 'underline' : 'none' }}>{text}</Text>
      <Arrow size={fontSize + 2} color={color} />
    </Touchable>
  );
}
