import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Overlay } from '@/components/dialogs/Overlay';
import { colors } from '@/components/styles';

interface Props {
  visible: boolean;
  /** What its arrow does. */
  onBack: () => unknown;
  children: ReactNode;
}

/** A white page over the whole screen, which draws its own header. */
export function FullPage({ visible, onBack, children }: Props) {
  return (
    <Overlay visible={visible} style={styles.page} onBackKey={onBack}>
      {children}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'stretch', justifyContent: 'flex-start', backgroundColor: colors.white },
});
