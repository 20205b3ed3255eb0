import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Grid } from '../layout/Grid';
import { colors, commonStyles, pageMargin2 } from '../styles';
import { Text } from '../widgets/Text';

interface BlockProps {
  title: string;
  /** Drawn at the right end of the title's row. */
  action?: ReactNode;
  children: ReactNode;
}

export function WordBlock({ title, action, children }: BlockProps) {
  return (
    <View style={styles.block}>
      <View style={[commonStyles.row, styles.heading]}>
        <Text style={styles.title}>{title}</Text>
        {action}
      </View>
      <Grid style={styles.chips}>{children}</Grid>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: pageMargin2, paddingBottom: 8 },
  heading: { height: 48, justifyContent: 'space-between' },
  title: { fontSize: 15, fontWeight: '600', color: colors.ink },
  chips: { gap: 10 },
});
