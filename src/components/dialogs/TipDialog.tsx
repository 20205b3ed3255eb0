import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../styles';
import { PillButton } from '../widgets/PillButton';
import { Text } from '../widgets/Text';
import { DialogButtons } from './DialogButtons';
import { DialogFrame } from './DialogFrame';

export interface TipDialogProps {
  visible?: boolean;
  zIndex?: number;
  title?: string;
  content?: string;
  content2?: string;
  /** Replaces a non-empty `content`, hides `contentText` and leaves the single button. */
  finish1?: string;
  /** Replaces a non-empty `content2`. */
  finish2?: string;
  /** A view of the owner's, such as a line with the views left today. */
  contentText?: ReactNode;
  /** Leaves a single "确定", which calls `onCancel`. */
  oneButton?: boolean;
  rightTitle?: string;
  onCancel?: () => unknown;
  onConfirm?: () => unknown;
}

function mainButton({ oneButton, finish1, rightTitle, onCancel, onConfirm }: TipDialogProps) {
  return oneButton || finish1
    ? { single: true, text: '确定', onPress: onCancel }
    : { single: false, text: rightTitle || '确定', onPress: onConfirm };
}

const footnote = ({ finish1, contentText }: TipDialogProps) => (finish1 ? null : contentText);

function Lines({ title, content, content2, finish1, finish2 }: TipDialogProps) {
  return (
    <>
      <Text style={styles.title}>{title}</Text>
      {content ? <Text style={styles.line}>{finish1 || content}</Text> : null}
      {content2 ? <Text style={styles.line}>{finish2 || content2}</Text> : null}
    </>
  );
}

/** A notice above a row of buttons. */
export function TipDialog(props: TipDialogProps) {
  const { single, text, onPress } = mainButton(props);
  return (
    <DialogFrame
      visible={props.visible}
      zIndex={props.zIndex}
      style={styles.plainBox}
      onBackKey={props.onCancel}
    >
      <View style={styles.body}>
        <Lines {...props} />
        {footnote(props)}
      </View>
      <DialogButtons
        single={single}
        confirmText={text}
        cancelStyle={styles.cancel}
        confirmStyle={styles.confirm}
        onCancel={props.onCancel}
        onConfirm={onPress}
      />
    </DialogFrame>
  );
}

function PillTipDialog({ above, below, ...tip }: TipDialogProps & { above: ReactNode; below?: ReactNode }) {
  const { text, onPress } = mainButton(tip);
  return (
    <DialogFrame
      visible={tip.visible}
      zIndex={tip.zIndex}
      dim={0.6}
      style={[styles.body, styles.pillBox]}
      onClose={tip.onCancel}
    >
      <Lines {...tip} />
      {above}
      <PillButton text={text} height={41} style={styles.pill} onPress={onPress} />
      {below}
    </DialogFrame>
  );
}

/** A notice with a close icon and one pill button. */
export function CloseTipDialog(props: TipDialogProps) {
  return <PillTipDialog {...props} above={footnote(props)} />;
}

/** `CloseTipDialog` with the owner's input above the button and `contentText` below it. */
export function WxInputTipDialog({ wxInput, ...tip }: TipDialogProps & { wxInput?: ReactNode }) {
  return <PillTipDialog {...tip} above={wxInput} below={footnote(tip)} />;
}

const styles = StyleSheet.create({
  plainBox: { width: 250 },
  pillBox: { width: 295, paddingHorizontal: 14, paddingTop: 34, paddingBottom: 26, borderRadius: 8 },
  body: { alignItems: 'center', gap: 10, padding: 20 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: colors.ink, textAlign: 'center' },
  line: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
  cancel: { fontSize: 13, color: colors.muted },
  confirm: { fontSize: 13, color: colors.accent, textAlign: 'center' },
  pill: { width: 222, marginTop: 10 },
});
