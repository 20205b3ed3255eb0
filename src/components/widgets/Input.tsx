import { memo, type Ref } from 'react';
import { StyleSheet, TextInput, type KeyboardTypeOptions, type TextInputProps } from 'react-native';
import { colors, maxTextScale } from '../styles';
import { useWordLimit } from './wordLimit';

/** What a reference to an `Input` holds: `focus`, `blur`, `clear` and `isFocused`. */
export type Input = TextInput;

export interface InputProps extends TextInputProps {
  ref?: Ref<Input>;
  /** For a number, which may be pasted with gaps: shortens a text longer than `maxLength` before it is cut. */
  clean?: (text: string) => string;
}

/** For a phone number of any kind. The phone offers the user's own. */
export const PHONE_INPUT = { keyboardType: 'phone-pad', autoComplete: 'tel' } as const;

/** A pasted "1,000" stays a thousand. */
const commaToPoint = (text: string) => text.replace(/,(?=\d{0,2}$)/, '.');

/** An iPhone offers and copies a number with gaps, between marks that nobody sees. Not every dialler takes those. */
const dropGaps = (text: string) => text.replace(/[\s\u202a-\u202e]/g, '');

/** An iPhone shows its decimal pad for the first two. In many countries that has a comma in place of the point. */
const TIDIED: { [Keyboard in KeyboardTypeOptions]?: (text: string) => string } = {
  numeric: commaToPoint,
  'decimal-pad': commaToPoint,
  'phone-pad': dropGaps,
};

export const Input = memo(function Input({ style, clean, ...rest }: InputProps) {
  const limited = useWordLimit(rest, clean);
  const { keyboardType = 'default', onChangeText } = { ...rest, ...limited };
  const tidy = TIDIED[keyboardType];
  return (
    <TextInput
      maxFontSizeMultiplier={maxTextScale}
      placeholderTextColor={colors.placeholder}
      underlineColorAndroid="transparent"
      {...rest}
      {...limited}
      {...(tidy && { onChangeText: (text) => onChangeText?.(tidy(text)) })}
      style={[styles.input, defaultInsets(style), rest.multiline && styles.multiline, style]}
    />
  );
});

// An axis inset beats `padding` whatever their order, so the defaults step aside for it.
const defaultInsets = (style: InputProps['style']) =>
  StyleSheet.flatten(style)?.padding === undefined && styles.insets;

const styles = StyleSheet.create({
  input: {
    minWidth: 0,
    fontSize: 14,
    color: colors.text,
    textAlignVertical: 'center',
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  insets: { paddingHorizontal: 10, paddingVertical: 0 },
  multiline: { textAlignVertical: 'top' },
});
