import PenLine from 'lucide-react-native/icons/pen-line';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Composer } from '@/components/inputs/Composer';
import { useBlurWithKeyboard } from '@/components/inputs/keyboard';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Input, Text, Touchable } from '@/components/uiKit';
import { keepFocus } from '@/platform/keepFocus';

interface Props {
  /** What is written here answers. */
  place: string;
  placeholder: string;
  /** Answers whether the server took it. By then the user may have begun another text, and the field is not free. */
  onSend: (content: string, isFree: () => boolean) => Promise<boolean>;
  onBlur: () => unknown;
}

const EMPTY = { text: '' };

/** Takes the place of an article's bar while a comment is written. The text goes with it, unless it was refused. */
export function WriteBar({ place, placeholder, onSend, onBlur }: Props) {
  const field = useRef<Input>(null);
  const [{ text }, setDraft] = useState(EMPTY);
  const [composer] = useState(() => new Composer(EMPTY, setDraft));
  useEffect(() => composer.open(place), [composer, place]);
  useBlurWithKeyboard(field);

  const send = () => composer.send((draft) => onSend(draft.text, () => composer.isFree));

  return (
    <View style={styles.bar}>
      <View style={commonStyles.row}>
        <PenLine size={17} color={colors.muted} />
        <Input
          ref={field}
          multiline
          autoFocus
          value={text}
          {...composer.hint(placeholder)}
          style={styles.field}
          onChangeText={(typed) => composer.change({ text: typed })}
          onBlur={() => onBlur()}
        />
        <Touchable {...keepFocus} style={styles.button} onPress={send}>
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
