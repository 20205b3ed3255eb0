/*
 * Holds the text of a search field and reports it as it is typed and when it is submitted. The
 * text has three sources: typing, the `value` prop and the `searchTabTap` event. The keyboard's
 * submit key and the button share one handler.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { useBusEventOnTop } from '../hooks';
import { colors, commonStyles } from '../styles';
import { BackButton, BarButton } from './BarButton';
import { NavBar, type NavBarProps } from './NavBar';
import { SearchField } from './SearchField';

/**
 * Adds the event to the bus's own type, so that its name and payload are checked wherever it is
 * used.
 */
declare module '@/app/eventBus' {
  interface Events {
    /** The global search is searching for this word. */
    searchTabTap: { searchWord: string };
  }
}

export interface NewSearchBarProps extends Omit<NavBarProps, 'children'> {
  placeholder?: string;
  /** Put into the field at first and whenever it changes. */
  value?: string;
  onChangeText?: (text: string) => unknown;
  /** Never called with an empty field. */
  onSubmit?: (word: string) => unknown;
  /** Replaces going back. */
  goBack?: () => unknown;
  /** False gives the field the focus at once. */
  dimissKeybord?: boolean;
  inputStyle?: StyleProp<TextStyle>;
}

/** The header of the search screens. */
export function NewSearchBar(props: NewSearchBarProps) {
  const {
    placeholder,
    value = '',
    onChangeText,
    onSubmit,
    goBack,
    dimissKeybord = true,
    inputStyle,
    ...bar
  } = props;
  const [text, setText] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  // Compares with the last prop, not with the text, so typing survives a redraw. With `value` "a"
  // and "ab" typed, the field keeps "ab" until the prop becomes, say, "b". Storing `lastValue`
  // ends the comparison after one extra render.
  if (value !== lastValue) {
    setLastValue(value);
    setText(value);
  }
  // Only the field changes: neither `onChangeText` nor `onSubmit` is called for a word from the
  // bus.
  useBusEventOnTop('searchTabTap', ({ searchWord }) => setText(searchWord));

  function change(typed: string) {
    setText(typed);
    onChangeText?.(typed);
  }

  // An empty text stops here, but one of spaces alone is submitted, since nothing is trimmed.
  const submit = () => text && onSubmit?.(text);

  return (
    <NavBar {...bar}>
      <View style={[commonStyles.fill, commonStyles.row]}>
        <BackButton style={styles.back} onPress={goBack} />
        <SearchField
          iconColor={colors.muted}
          autoFocus={!dimissKeybord}
          placeholder={placeholder}
          selectionColor={colors.accent}
          value={text}
          style={[styles.field, inputStyle]}
          onChangeText={change}
          onSubmitEditing={submit}
        />
        <BarButton label="搜索" color={colors.black} textStyle={styles.submit} onPress={submit} />
      </View>
    </NavBar>
  );
}

const styles = StyleSheet.create({
  back: { paddingRight: 6 },
  field: { height: 34 },
  submit: { marginLeft: 2, fontWeight: '500' },
});
