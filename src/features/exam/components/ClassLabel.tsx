import { StyleSheet } from 'react-native';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';

/** The small pill at the end of a class's or a lesson's row. */
export function ClassLabel({ text, fill }: { text: string; fill: string }) {
  return <Text style={[styles.label, { backgroundColor: fill }]}>{text}</Text>;
}

const styles = StyleSheet.create({
  label: {
    minWidth: 60,
    marginLeft: 'auto',
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 24,
    color: colors.white,
    textAlign: 'center',
  },
});
