import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseRing } from '@/components/dialogs/CloseRing';
import { Overlay } from '@/components/dialogs/Overlay';
import { colors } from '@/components/styles';
import { PillButton, Text } from '@/components/uiKit';

interface Props {
  visible?: boolean;
  title: string;
  button: string;
  onPress: () => unknown;
  /** Adds a round close button under the card. */
  onClose?: () => unknown;
  children: ReactNode;
}

/** The frame of the consultation dialogs: a title, the content and one wide button, over a dark dim. */
export function NoticeCard({ visible, title, button, onPress, onClose, children }: Props) {
  return (
    <Overlay visible={visible} dim={0.7} onBackKey={onClose}>
      <View role="dialog" testID="dialog" style={styles.card}>
        <Text style={styles.title}>{title}</Text>
        {children}
        <PillButton text={button} height={42} style={styles.button} onPress={onPress} />
      </View>
      {onClose && <CloseRing onPress={onClose} />}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 300,
    maxHeight: '78%',
    gap: 14,
    padding: 22,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  title: { fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: colors.ink },
  button: { marginTop: 6 },
});
