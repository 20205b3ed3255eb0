import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';

type Props = { text: string; icon?: Icon; style?: StyleProp<ViewStyle>; onPress: () => unknown };

/** The dark pill of a screen's main action. */
export function WideButton({ text, icon: Glyph, style, onPress }: Props) {
  return (
    <Touchable style={[commonStyles.row, styles.button, style]} onPress={onPress}>
      {Glyph && <Glyph size={16} color={colors.white} />}
      <Text style={styles.text}>{text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 46,
    justifyContent: 'center',
    gap: 6,
    marginHorizontal: 24,
    borderRadius: 23,
    backgroundColor: colors.ink,
  },
  text: { fontSize: 15, fontWeight: '600', color: colors.white },
});
