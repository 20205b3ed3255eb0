import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface Props {
  title?: string;
  /** Ends the title's row. */
  link?: ReactNode;
  children: ReactNode;
}

/** One section of an entry's page. */
export function Block({ title, link, children }: Props) {
  return (
    <View style={styles.block}>
      {!!title && (
        <View style={commonStyles.row}>
          <Text style={styles.title}>{title}</Text>
          {link}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, padding: pageMargin2, borderTopWidth: 8, borderTopColor: colors.band },
  title: { flex: 1, fontSize: 16, fontWeight: '700', color: colors.ink },
});
