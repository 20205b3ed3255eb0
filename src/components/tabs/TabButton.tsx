import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '../widgets/Text';
import { Touchable, type TouchableProps } from '../widgets/Touchable';

interface Props extends TouchableProps {
  title: string;
  active: boolean;
  textStyle?: StyleProp<TextStyle>;
}

/** One title of a tab bar. */
export function TabButton({ title, active, textStyle, style, ...rest }: Props) {
  return (
    <Touchable
      {...rest}
      accessibilityRole="tab"
      accessibilityLabel={title}
      aria-selected={active}
      style={[styles.tab, style]}
    >
      <Text numberOfLines={1} style={textStyle}>
        {title}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tab: { alignItems: 'center', justifyContent: 'center' },
});
