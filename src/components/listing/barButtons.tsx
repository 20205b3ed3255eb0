import { StyleSheet } from 'react-native';
import { colors, commonStyles } from '../styles';
import type { Icon } from '../widgets/IconButton';
import { PillButton } from '../widgets/PillButton';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

interface BarButtonProps {
  title: string;
  onPress: () => unknown;
}

/** Takes an equal share of what the main button leaves. */
export function BarIconButton({
  icon: Glyph,
  title,
  on,
  onPress,
}: BarButtonProps & { icon: Icon; on?: boolean }) {
  const color = on ? colors.accent : colors.secondary;
  return (
    <Touchable style={[commonStyles.row, styles.button]} onPress={onPress}>
      <Glyph size={18} color={color} fill={on ? color : 'none'} />
      <Text numberOfLines={1} style={[styles.title, { color }]}>
        {title}
      </Text>
    </Touchable>
  );
}

export function BarMainButton({
  title,
  confirmBtnWidth,
  ...button
}: BarButtonProps & { confirmBtnWidth: number; color?: string }) {
  return (
    <PillButton {...button} text={title} height={38} style={[styles.main, { width: confirmBtnWidth }]} />
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', gap: 4 },
  title: { fontSize: 14 },
  // On narrow phones the title needs nearly all of the width.
  main: { paddingHorizontal: 4 },
});
