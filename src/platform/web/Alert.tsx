import { createRoot } from 'react-dom/client';
import { Modal, Pressable, StyleSheet, Text, View, type AlertButton, type AlertOptions } from 'react-native';
import { isIOS } from '../os';

interface Props {
  title: string;
  message?: string;
  buttons: AlertButton[];
  onChoose: (button: AlertButton) => void;
  onBackKey?: () => void;
}

function AlertDialog({ title, message, buttons, onChoose, onBackKey }: Props) {
  const inRow = buttons.length === 2;
  return (
    <Modal transparent onRequestClose={onBackKey}>
      <View style={styles.backdrop}>
        <View role="alertdialog" aria-label={title} style={styles.card}>
          <View style={styles.texts}>
            {title ? <Text style={styles.title}>{title}</Text> : null}
            {message ? <Text style={styles.message}>{message}</Text> : null}
          </View>
          <View style={[styles.buttons, inRow && styles.row]}>
            {buttons.map((button) => (
              <Pressable
                key={button.text}
                role="button"
                style={[styles.button, inRow && styles.half]}
                onPress={() => onChoose(button)}
              >
                <Text style={[styles.label, button.style === 'destructive' && styles.destructive]}>
                  {button.text}
                </Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

export default {
  alert(title: string, message?: string, buttons?: AlertButton[], { cancelable }: AlertOptions = {}) {
    // The modal places itself in the document.
    const root = createRoot(document.createElement('div'));
    const choose = ({ onPress }: AlertButton) => {
      root.unmount();
      onPress?.();
    };
    const choices = buttons?.length ? buttons : [{ text: '确定' }];
    root.render(
      <AlertDialog
        title={title}
        message={message}
        buttons={choices}
        onChoose={choose}
        onBackKey={cancelable && !isIOS ? () => root.unmount() : undefined}
      />,
    );
  },
};

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  card: { width: 270, borderRadius: 14, overflow: 'hidden', backgroundColor: '#fff' },
  texts: { gap: 6, padding: 20 },
  title: { fontSize: 17, fontWeight: '600', textAlign: 'center', color: '#111' },
  message: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: '#333' },
  buttons: { gap: 1, paddingTop: 1, backgroundColor: '#e5e5e5' },
  row: { flexDirection: 'row' },
  button: { height: 44, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  half: { flex: 1 },
  label: { fontSize: 17, color: '#007aff' },
  destructive: { color: '#ff3b30' },
});
