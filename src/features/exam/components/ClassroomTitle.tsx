import { StyleSheet } from 'react-native';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';

/** What the classroom's pages keep free at either side. */
export const CLASSROOM_MARGIN = 17;

/** Heads a part of a page. */
export const ClassroomTitle = ({ children }: { children?: string }) => (
  <Text style={styles.title}>{children}</Text>
);

const styles = StyleSheet.create({
  title: {
    marginTop: 20,
    marginBottom: 12,
    marginHorizontal: CLASSROOM_MARGIN,
    fontSize: 17,
    fontWeight: 'bold',
    color: colors.ink,
  },
});
