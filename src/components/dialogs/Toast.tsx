import { useEffect, useEffectEvent } from 'react';
import { Modal, Pressable, StyleSheet, Text } from 'react-native';
import { colors } from '../styles';
import { useDeviceEvent } from './useDeviceEvent';

const SHOWN_MS = 1000;

/** Shows the `text` of each `toast` device event. Screens use the host's toast instead. */
export function Toast() {
  const [event, hide] = useDeviceEvent<{ text?: string }>('toast');
  const expire = useEffectEvent(hide);

  useEffect(() => {
    const timer = event && setTimeout(() => expire(), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [event]);

  if (!event) return null;
  return (
    <Modal transparent onRequestClose={hide}>
      <Pressable style={styles.layer} onPress={hide}>
        <Text style={styles.box}>{event.text}</Text>
      </Pressable>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 40,
    paddingBottom: 70,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  box: { padding: 12, borderRadius: 10, overflow: 'hidden', color: colors.white, backgroundColor: '#000c' },
});
