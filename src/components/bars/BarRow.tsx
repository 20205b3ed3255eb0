import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { colors, commonStyles } from '../styles';
import { Text } from '../widgets/Text';

/** "black" is for dark backgrounds: it turns texts and glyphs white. */
export type BarTheme = 'white' | 'black';

export const barInk = (theme?: BarTheme) => (theme === 'black' ? colors.white : colors.ink);

interface Props {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  theme?: BarTheme;
  left?: ReactNode;
  right?: ReactNode;
  /** Drawn in place of the title. */
  children?: ReactNode;
}

/** A bar's content: a centred title, and a group pinned to either edge. */
export function BarRow({ title, titleStyle, theme, left, right, children }: Props) {
  const heading = title ? (
    <Text
      accessibilityRole="header"
      numberOfLines={1}
      style={[styles.title, { color: barInk(theme) }, titleStyle]}
    >
      {title}
    </Text>
  ) : null;
  return (
    <View style={[commonStyles.fill, commonStyles.row]}>
      <View style={[styles.group, styles.left]}>{left}</View>
      <View style={[commonStyles.row, styles.centre]}>{children ?? heading}</View>
      <View style={[styles.group, styles.right]}>{right}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  centre: { flex: 1, justifyContent: 'center', marginHorizontal: 50 },
  title: { flexShrink: 1, fontSize: 17, fontWeight: 'bold', textAlign: 'center' },
  group: { position: 'absolute', top: 0, bottom: 0, zIndex: 1, flexDirection: 'row', alignItems: 'center' },
  left: { left: 0 },
  right: { right: 0 },
});
