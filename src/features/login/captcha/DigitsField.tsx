import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import type { InputProps } from '@/components/widgets/Input';
import { CAPTCHA_LENGTH } from '../fields/checks';
import { ClearButton, FieldInput, FieldRow } from '../fields/parts';

interface Props extends InputProps {
  value: string;
  onChangeText: (text: string) => unknown;
}

const PLACES = Array.from({ length: CAPTCHA_LENGTH }, (_, place) => place);

/** One input over a mark for each digit. The digits start at the left, so that each lands on its mark. */
export function DigitsField(input: Props) {
  const typed = input.value.length;
  return (
    <FieldRow pill style={styles.field}>
      <View style={styles.places}>
        <View style={[commonStyles.row, styles.marks]}>
          {PLACES.map((place) => (
            <View
              key={place}
              style={[styles.mark, place < typed && styles.filled, place === typed && styles.next]}
            />
          ))}
        </View>
        <FieldInput {...input} accessibilityLabel="验证码" allowFontScaling={false} style={styles.digits} />
      </View>
      <View style={styles.clear}>{typed > 0 && <ClearButton onPress={() => input.onChangeText('')} />}</View>
    </FieldRow>
  );
}

const FONT_SIZE = 28;
/** Near enough for the tabular digits of both systems' fonts. */
const DIGIT_WIDTH = FONT_SIZE * 0.6;
const PITCH = 32;
const MARK_WIDTH = 24;
const MARKS_WIDTH = PITCH * (CAPTCHA_LENGTH - 1) + MARK_WIDTH;
/** The input would scroll if the cursor had no room after the last digit. */
const CURSOR_ROOM = 18;
const CLEAR_WIDTH = 24;

const styles = StyleSheet.create({
  field: { height: 60, justifyContent: 'center', borderRadius: 14, backgroundColor: colors.ground },
  places: { width: MARKS_WIDTH + CURSOR_ROOM, height: '100%', marginLeft: CURSOR_ROOM + CLEAR_WIDTH },
  marks: { position: 'absolute', bottom: 10, gap: PITCH - MARK_WIDTH, pointerEvents: 'none' },
  mark: { width: MARK_WIDTH, height: 2, borderRadius: 1, backgroundColor: colors.faint },
  filled: { backgroundColor: colors.ink },
  next: { backgroundColor: colors.accent },
  digits: {
    paddingLeft: (MARK_WIDTH - DIGIT_WIDTH) / 2,
    paddingBottom: 4,
    fontSize: FONT_SIZE,
    fontWeight: '600',
    fontVariant: ['tabular-nums'],
    letterSpacing: PITCH - DIGIT_WIDTH,
  },
  clear: { width: CLEAR_WIDTH },
});
