import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { colors } from '../styles';
import { Text } from '../widgets/Text';
import { DialogButtons } from './DialogButtons';
import { DialogFrame } from './DialogFrame';

interface MessageDialogProps {
  visible?: boolean;
  zIndex?: number;
  content?: string;
  confirmText?: string;
  onCancel?: () => unknown;
  onConfirm?: () => unknown;
}

export interface DialogProps extends MessageDialogProps {
  title?: string;
  /** Laid over the box. */
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<TextStyle>;
  onBackdropPress?: () => unknown;
}

/** A title, a text or both, above "取消" and a confirm button. */
export function Dialog({
  visible,
  zIndex,
  title,
  content,
  style,
  contentStyle,
  onBackdropPress,
  ...buttons
}: DialogProps) {
  return (
    <DialogFrame
      visible={visible}
      zIndex={zIndex}
      style={[styles.box, style]}
      onBackdropPress={onBackdropPress}
      onBackKey={onBackdropPress ?? buttons.onCancel}
    >
      {title ? <Text style={[styles.title, Boolean(content) && styles.titleOverText]}>{title}</Text> : null}
      {content ? (
        <Text style={[styles.content, !title && styles.contentAlone, contentStyle]}>{content}</Text>
      ) : null}
      <DialogButtons {...buttons} height={51} ruleStyle={styles.rule} />
    </DialogFrame>
  );
}

/** Asks whether the outside accounts bound to a login should be unbound. Neither answer is a way out. */
export function LogoutDialog({ visible, zIndex, content, confirmText, ...buttons }: MessageDialogProps) {
  return (
    <DialogFrame visible={visible} zIndex={zIndex} style={[styles.box, styles.narrowBox]}>
      <Text style={styles.message}>{content}</Text>
      <DialogButtons
        {...buttons}
        height={48}
        cancelText="继续使用"
        confirmText={confirmText || '解除绑定'}
        cancelStyle={styles.largeLabel}
        confirmStyle={styles.largeLabel}
      />
    </DialogFrame>
  );
}

export function OrangeDialog({ visible, zIndex, content, ...buttons }: MessageDialogProps) {
  return (
    <DialogFrame
      visible={visible}
      zIndex={zIndex}
      style={[styles.box, styles.narrowBox]}
      onBackKey={buttons.onCancel}
    >
      <Text style={[styles.message, styles.roomyMessage]}>{content}</Text>
      <DialogButtons
        {...buttons}
        height={48}
        cancelStyle={styles.quietLabel}
        confirmStyle={styles.orangeLabel}
      />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  box: { width: 281, marginTop: -50, backgroundColor: 'rgba(255,255,255,0.97)' },
  title: {
    marginTop: 22,
    paddingHorizontal: 20,
    fontSize: 16,
    lineHeight: 28,
    color: colors.black,
    textAlign: 'center',
  },
  titleOverText: { marginTop: 5, paddingTop: 14, fontWeight: '700' },
  content: { paddingHorizontal: 20, fontSize: 15, lineHeight: 28, textAlign: 'center' },
  contentAlone: { marginTop: 22 },
  rule: { marginTop: 20 },
  narrowBox: { width: 271, borderRadius: 8 },
  message: { margin: 22, fontSize: 14, lineHeight: 25, color: '#191919', textAlign: 'center' },
  roomyMessage: { marginVertical: 45 },
  largeLabel: { fontSize: 16, color: '#007aff' },
  quietLabel: { fontSize: 13, color: colors.ink },
  orangeLabel: { fontSize: 14, color: colors.accent },
});
