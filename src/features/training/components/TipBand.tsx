import { StyleSheet } from 'react-native';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';

/** A red hint across the top of a form or list. */
export const TipBand = ({ text }: { text: string }) => <Text style={styles.tip}>{text}</Text>;

const styles = StyleSheet.create({
  tip: {
    padding: 10,
    backgroundColor: colors.accentPale,
    fontSize: 12,
    color: colors.red,
    textAlign: 'center',
  },
});
