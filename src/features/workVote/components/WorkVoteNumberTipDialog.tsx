/*
 * Shows the rule about the entry number in one of two forms and holds back the main button for a
 * reading time. `custom` picks the form: its presence brings a cancel button and a short question,
 * its absence a longer instruction with a single button. The hook supplies the seconds left, and
 * the label, colour and handler of the main button all follow from them.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import type { Ref } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors, commonStyles } from '@/components/styles';
import { PillButton, Text } from '@/components/uiKit';
import { Highlight } from './emphasis';
import { useReadingTime, type CountdownHandle } from './useReadingTime';

interface Props {
  visible?: boolean;
  /** Seconds before the main button answers. */
  time: number;
  /**
   * Appears only in the informing form.
   */
  workVoteWxNum?: string;
  /** With it, the dialog asks for a confirmation; without, it only informs. */
  custom?: () => unknown;
  onCancel: () => unknown;
  ref?: Ref<CountdownHandle>;
}

/** Every photo and video of an entry must show the printed entry number. */
export function WorkVoteNumberTipDialog({ visible, time, workVoteWxNum, custom, onCancel, ref }: Props) {
  // The caller's `ref` goes to the hook, which gives the caller a handle on the countdown.
  const seconds = useReadingTime(time, ref);
  const label = custom ? '确认' : '开始上传';
  // With 3 seconds left the confirming button reads 确认(3), is faint and has no handler. At 0 it
  // calls `custom`, or `onCancel` in the informing form. The cancel button never waits. A press on
  // the backdrop only hides the keyboard, and the back key gets a handler only when there is
  // something to cancel.
  return (
    <DialogFrame
      visible={visible}
      dim={0.7}
      style={styles.box}
      onBackdropPress={Keyboard.dismiss}
      onBackKey={custom ? onCancel : null}
    >
      <TriangleAlert size={44} color={colors.red} strokeWidth={1.6} />
      {custom ? (
        <View>
          <Text style={styles.line}>
            请确认所有照片/视频均包含<Highlight>参赛编号</Highlight>,
          </Text>
          <Text style={styles.line}>避免参赛失败！</Text>
        </View>
      ) : (
        <>
          <Text style={styles.line}>
            请添加客服微信:{workVoteWxNum}领取<Highlight>电子版参赛编号</Highlight>
            {'\n'}打印<Highlight>电子版参赛编号</Highlight>后再开始创作
          </Text>
          <Text style={styles.line}>
            所有照片和视频中必须包含打印出的<Highlight>电子版参赛编号</Highlight>，否则将取消评选资格。
          </Text>
        </>
      )}
      <View style={[commonStyles.row, styles.buttons]}>
        {custom && <PillButton quiet text="取消" height={40} style={commonStyles.fill} onPress={onCancel} />}
        <PillButton
          text={seconds > 0 ? `${label}(${seconds})` : label}
          height={40}
          color={seconds > 0 ? colors.faint : colors.accent}
          style={commonStyles.fill}
          onPress={seconds > 0 ? undefined : (custom ?? onCancel)}
        />
      </View>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  box: { width: 300, alignItems: 'center', gap: 14, padding: 20 },
  line: { fontSize: 14, lineHeight: 24, textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: 12, marginTop: 4 },
});
