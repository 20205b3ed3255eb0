import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Overlay } from '@/components/dialogs/Overlay';
import { colors } from '@/components/styles';

/** A white page over the whole screen, which draws its own header. */
export function FullPage({ visible, children }: { visible: boolean; children: ReactNode }) {
  return (
    <Overlay visible={visible} style={styles.page}>
      {children}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'stretch', justifyContent: 'flex-start', backgroundColor: colors.white },
});
