/*
 * Draws one pressable tab title, capped to a single line and to a maximum font scale, and reports
 * its selected state to accessibility services. The underline needs both an active tab and an
 * underlineStyle, so a bar that animates its own underline just omits the style.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { maxLabelScale } from '../styles';
import { Text } from '../widgets/Text';
import { Touchable, type TouchableProps } from '../widgets/Touchable';

interface Props extends TouchableProps {
  title: string;
  active: boolean;
  textStyle?: StyleProp<TextStyle>;
  /** Drawn while it is active, for a bar that has no gliding underline. */
  underlineStyle?: StyleProp<ViewStyle>;
}

/** One title of a tab bar. */
export function TabButton({ title, active, textStyle, underlineStyle, style, ...rest }: Props) {
  // The rest props are spread first, so a caller can't replace the role, label or selected state
  // set after them.
  return (
    <Touchable
      {...rest}
      accessibilityRole="tab"
      accessibilityLabel={title}
      aria-selected={active}
      style={[styles.tab, style]}
    >
      <Text numberOfLines={1} maxFontSizeMultiplier={maxLabelScale} style={textStyle}>
        {title}
      </Text>
      {active && underlineStyle ? <View style={[styles.underline, underlineStyle]} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tab: { alignItems: 'center', justifyContent: 'center' },
  underline: { position: 'absolute', bottom: 3 },
});
