import Search from 'lucide-react-native/icons/search';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { colors, pageBgColor } from '../styles';
import { Input, type InputProps } from '../widgets/Input';

interface Props extends InputProps {
  /** The magnifier's colour; there is none without it. */
  iconColor?: string;
  /** Laid over the pill. */
  style?: StyleProp<TextStyle>;
}

/** The pill-shaped field of the search bars. It fills the free width of its row. */
export function SearchField({ iconColor, style, ...input }: Props) {
  return (
    <View style={styles.field}>
      <Input
        accessibilityLabel="搜索内容"
        returnKeyType="search"
        {...input}
        style={[styles.pill, iconColor !== undefined && styles.besideIcon, style]}
      />
      {iconColor !== undefined && (
        <View style={styles.icon}>
          <Search size={16} color={iconColor} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1, justifyContent: 'center' },
  pill: { height: 36, borderRadius: 18, color: colors.ink, backgroundColor: pageBgColor },
  besideIcon: { paddingLeft: 34 },
  icon: { position: 'absolute', left: 12, pointerEvents: 'none' },
});
