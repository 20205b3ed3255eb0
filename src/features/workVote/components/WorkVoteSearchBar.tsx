/*
 * Keeps the typed word in its own state and hands it over on the keyboard's search key or the
 * button. The caller's `value` is only a suggestion that fills an empty field, so it never
 * overwrites typing.
 */
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles, layers, pageMargin2 } from '@/components/styles';
import { IconButton, Input } from '@/components/uiKit';

interface Props {
  placeholder?: string;
  /** Fills the field whenever the caller draws it again while it is empty. */
  value?: string;
  /** Lays the bar over the top of its parent. */
  position?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Gets no word from a field that was never typed into. */
  onSubmit: (word?: string) => unknown;
}

export function WorkVoteSearchBar(props: Props) {
  const { placeholder, value, position, style, onSubmit } = props;
  const [word, setWord] = useState<string>();
  // Starts as the current props, so the first draw does not take up `value`.
  const [lastProps, setLastProps] = useState(props);
  // React passes a new props object when the caller draws again, but the same one after a change
  // of own state. With the value 'rose', a field cleared by the user stays empty until the
  // caller's next draw, then shows 'rose'. Storing the props first ends the repeated render;
  // without it this would loop.
  if (props !== lastProps) {
    setLastProps(props);
    if (!word) setWord(value);
  }

  // A cleared field submits '', not undefined.
  const submit = () => onSubmit(word);
  return (
    <View style={[styles.bar, position && styles.floating, style]}>
      <View style={[commonStyles.row, styles.box]}>
        <Input
          returnKeyType="search"
          placeholder={placeholder}
          value={word ?? ''}
          style={styles.field}
          onChangeText={setWord}
          onSubmitEditing={submit}
        />
        <IconButton
          icon={Search}
          label="搜索"
          size={17}
          color={colors.white}
          style={styles.button}
          onPress={submit}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 64,
    justifyContent: 'center',
    paddingHorizontal: pageMargin2,
    backgroundColor: colors.white,
  },
  floating: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: layers.floatingBar },
  box: { height: 34, paddingRight: 1, borderRadius: 17, backgroundColor: colors.ground },
  field: { flex: 1, height: 34, paddingHorizontal: pageMargin2 },
  button: {
    width: 60,
    height: 32,
    borderTopRightRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: colors.ink,
  },
});
