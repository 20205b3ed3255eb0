import PenLine from 'lucide-react-native/icons/pen-line';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBlurWithKeyboard } from '@/components/inputs/keyboard';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Input, Text, Touchable } from '@/components/uiKit';
import { keepFocus } from '@/platform/keepFocus';

interface Props {
  placeholder: string;
  /** `clear` empties the field if it still holds that text, and answers whether it did. */
  onSend: (content: string, clear: () => boolean) => unknown;
  onBlur: () => unknown;
}

/** Takes the place of an article's bar while a comment is written. The text goes with it. */
export function WriteBar({ placeholder, onSend, onBlur }: Props) {
  const field = useRef<Input>(null);
  const [content, setContent] = useState('');
  const latest = useRef('');
  useBlurWithKeyboard(field);

  function change(text: string) {
    latest.current = text;
    setContent(text);
  }

  function clear() {
    const isUntouched = latest.current === content;
    if (isUntouched) change('');
    return isUntouched;
  }

  return (
    <View style={styles.bar}>
      <View style={commonStyles.row}>
        <PenLine size={17} color={colors.muted} />
        <Input
          ref={field}
          multiline
          autoFocus
          value={content}
          placeholder={placeholder}
          style={styles.field}
          onChangeText={change}
          onBlur={() => onBlur()}
        />
        <Touchable {...keepFocus} style={styles.button} onPress={() => onSend(content, clear)}>
          <Text style={styles.send}>评论</Text>
        </Touchable>
      </View>
      <KeyboardSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingLeft: pageMargin2,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  field: {
    flex: 1,
    minHeight: 36,
    maxHeight: 110,
    marginVertical: 7,
    marginLeft: 10,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: colors.ground,
  },
  button: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: pageMargin2 },
  send: { fontSize: 15, fontWeight: '500', color: colors.accent },
});
