import Search from 'lucide-react-native/icons/search';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

export const openSearch = () => navigation.push('MarketSearchProducts');

/** Looks like a search field, and opens the search. It fills the free width of its row. */
export function SearchHint() {
  return (
    <Touchable style={[commonStyles.row, styles.field]} onPress={openSearch}>
      <Search size={15} color={colors.muted} />
      <Text numberOfLines={1} style={styles.hint}>
        大家都在搜“power-v纹身机
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1, height: 31, gap: 6, paddingHorizontal: 12, borderRadius: 16, backgroundColor: '#efeff1' },
  hint: { flex: 1, fontSize: 13, color: colors.muted },
});
