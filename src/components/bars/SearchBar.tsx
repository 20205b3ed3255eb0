import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { StyleSheet, View, type TextStyle } from 'react-native';
import { useNav } from '@/app/navigation/ScreenNav';
import { isIOS } from '@/platform/os';
import { colors, commonStyles, pageMargin2 } from '../styles';
import { BackButton, BarButton } from './BarButton';
import { barInk, type BarTheme } from './BarRow';
import { NavBar, type NavBarProps } from './NavBar';
import { SearchField } from './SearchField';

export interface SearchBarProps extends Omit<NavBarProps, 'children'> {
  placeholder?: string;
  /** Fills an empty field from the screen's next drawing on. */
  value?: string;
  onSubmit?: (word?: string) => unknown;
}

/** The field's text, absent until something is typed. Each drawing by the screen refills an empty field with the word it had passed before. */
function useFieldText(props: SearchBarProps) {
  const [text, setText] = useState<string>();
  const [lastProps, setLastProps] = useState(props);
  if (props !== lastProps) {
    setLastProps(props);
    if (!text) setText(lastProps.value);
  }
  return [text, setText] as const;
}

/** A field with "搜索" on Android and "取消" on iOS. An empty field submits nothing. */
export function SearchBar(props: SearchBarProps) {
  const nav = useNav();
  const [text, setText] = useFieldText(props);
  const submit = () => text && props.onSubmit?.(text);
  return (
    <NavBar position={props.position} style={props.style}>
      <View style={[commonStyles.fill, commonStyles.row, { paddingLeft: isIOS ? pageMargin2 : 30 }]}>
        <SearchField
          iconColor={colors.ink}
          placeholder={props.placeholder}
          value={text ?? ''}
          onChangeText={setText}
          onSubmitEditing={submit}
        />
        {isIOS ? <BarButton label="取消" onPress={nav.close} /> : <BarButton label="搜索" onPress={submit} />}
      </View>
    </NavBar>
  );
}

interface Look {
  theme: BarTheme;
  fieldStyle?: TextStyle;
  placeholderColor?: string;
  /** Submitting an untouched field turns its absent text into the empty one. */
  settlesEmpty?: boolean;
}

/** Arrow, centred field and magnifier. These bars submit an empty field too. */
const magnifierBar = ({ theme, fieldStyle, placeholderColor = colors.placeholder, settlesEmpty }: Look) =>
  function MagnifierBar(props: SearchBarProps) {
    const [text, setText] = useFieldText(props);
    const color = barInk(theme);

    function submit() {
      if (settlesEmpty && !text) setText('');
      props.onSubmit?.(text);
    }

    return (
      <NavBar position={props.position} style={[theme === 'black' && styles.dark, props.style]}>
        <View style={[commonStyles.fill, commonStyles.row]}>
          <BackButton color={color} style={styles.button} />
          <SearchField
            placeholder={props.placeholder}
            placeholderTextColor={placeholderColor}
            value={text ?? ''}
            style={[styles.centred, { height: isIOS ? 36 : 30 }, fieldStyle]}
            onChangeText={setText}
            onSubmitEditing={submit}
          />
          <BarButton
            label="搜索"
            icon={Search}
            iconSize={20}
            color={color}
            style={styles.button}
            onPress={submit}
          />
        </View>
      </NavBar>
    );
  };

export const SearchBarBgBlack = magnifierBar({ theme: 'black', settlesEmpty: true });

/** @public */
export const SearchBarBgWhite = magnifierBar({ theme: 'white', settlesEmpty: true });

export const SearchBarBgBlack2 = magnifierBar({
  theme: 'black',
  fieldStyle: { fontSize: 15, backgroundColor: colors.white },
  placeholderColor: '#787878',
});

const styles = StyleSheet.create({
  dark: { borderBottomColor: colors.black, backgroundColor: colors.black },
  button: { width: 55 },
  centred: { textAlign: 'center' },
});
