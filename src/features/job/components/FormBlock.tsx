/*
 * Stacks form rows in one block, where each row after the first brings the divider above it.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, pageMargin, pageMargin2 } from '@/components/styles';
import { Divider } from '@/components/uiKit';

/** Rows of a form on white, with a line between each two. */
export function FormBlock({ children }: { children: ReactNode }) {
  // `Children.map` also accepts a lone row, and gives each fragment the key that React needs.
  return (
    <View style={styles.block}>
      {Children.map(children, (row, index) => (
        <>
          {index > 0 && <Divider inset={pageMargin2} />}
          {row}
        </>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: pageMargin, backgroundColor: colors.white },
});
