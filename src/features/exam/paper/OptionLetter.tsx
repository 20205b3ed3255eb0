/*
 * Draws the round letter of an answer option, coloured by its mark if it has one.
 */
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';

const LETTERS = ['A', 'B', 'C', 'D'];

/**
 * The spoken text carries the meaning that the colour has for the eye, so a new mark needs both.
 */
const MARKS = {
  chosen: { fill: colors.accent, says: '已选' },
  wrong: { fill: colors.red, says: '你的答案' },
  right: { fill: colors.green, says: '正确答案' },
};

interface Props {
  position: number;
  mark?: keyof typeof MARKS;
}

/** An option past the fourth has none. */
export function OptionLetter({ position, mark }: Props) {
  // Position 1 gives B, which is read out as "选项B" unmarked and as "你的答案B" when marked wrong.
  const letter = LETTERS[position];
  if (!letter) return null;
  const look = mark && MARKS[mark];
  return (
    <View
      accessibilityRole="image"
      accessibilityLabel={`${look?.says ?? '选项'}${letter}`}
      style={[
        commonStyles.center,
        styles.disc,
        look && { borderColor: look.fill, backgroundColor: look.fill },
      ]}
    >
      <Text style={[styles.letter, look && styles.marked]}>{letter}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { width: 28, height: 28, borderRadius: 14, borderWidth: 1, borderColor: colors.faint },
  letter: { fontSize: 14, fontWeight: '600', color: colors.secondary },
  marked: { color: colors.white },
});
