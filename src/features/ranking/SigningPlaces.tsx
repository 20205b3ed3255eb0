import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';

/** How many more tattooists of the user's city can sign. */
export function SigningPlaces({ count, tail }: { count?: number; tail: string }) {
  return (
    <View style={[commonStyles.row, styles.line]}>
      <Text style={styles.words}>你所在的城市仅剩</Text>
      <View style={[commonStyles.center, styles.box]}>
        <Text style={styles.count}>{count}</Text>
      </View>
      <Text style={styles.words}>{tail}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { gap: 3 },
  words: { fontSize: 12 },
  box: { minWidth: 17, height: 17, paddingHorizontal: 3, borderRadius: 3, backgroundColor: colors.red },
  count: { fontSize: 12, fontWeight: 'bold', color: colors.white },
});
