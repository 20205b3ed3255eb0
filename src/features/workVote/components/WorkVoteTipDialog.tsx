/*
 * Shows a short message with either one button or a cancel and confirm pair. The dialog holds no
 * state: its buttons only call the handlers, and the caller hides it by changing `visible`. The
 * back key does the same as cancelling, also in the single-button form.
 */
import { StyleSheet, View } from 'react-native';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { TitleStrip } from '@/components/dialogs/TitleStrip';
import { colors } from '@/components/styles';
import { Divider, Horizontal, Text, TextButton } from '@/components/uiKit';

interface Props {
  visible?: boolean;
  /**
   * An empty string counts as missing, here and for both button labels, because the defaults are
   * chosen with `||`.
   */
  title?: string;
  content?: string;
  /** Leaves a single "知道了", which calls `onCancel`. */
  aloneButton?: boolean;
  cancelText?: string;
  onCancel?: () => unknown;
  /** The dark button's label and handler. */
  customText?: string;
  custom?: () => unknown;
}

export function WorkVoteTipDialog(props: Props) {
  const { visible, title, content, aloneButton, cancelText, onCancel, customText, custom } = props;
  return (
    <DialogFrame visible={visible} style={styles.box} onBackKey={onCancel}>
      <TitleStrip title={title || '温馨提示'} inset={30} />
      <View style={styles.block}>
        <Text style={styles.content}>{content}</Text>
      </View>
      <Divider thickness={1} inset={15} />
      <Horizontal style={styles.buttons}>
        {aloneButton ? (
          <TextButton text="知道了" style={[styles.button, styles.dark, styles.wide]} onPress={onCancel} />
        ) : (
          <>
            <TextButton text={cancelText || '取消'} style={styles.button} onPress={onCancel} />
            <TextButton text={customText || '确定'} style={[styles.button, styles.dark]} onPress={custom} />
          </>
        )}
      </Horizontal>
    </DialogFrame>
  );
}

/**
 * The single button is as wide as the pair with its gap: 125 + 16 + 125 = 266. `wide` has to come
 * after `button` in the style list to win over its 125. The block's 270 is the box's 300 less 15
 * on each side, in line with the divider.
 */
const styles = StyleSheet.create({
  box: { width: 300, borderRadius: 2, overflow: 'hidden' },
  block: {
    width: 270,
    minHeight: 60,
    alignSelf: 'center',
    justifyContent: 'center',
    padding: 10,
    paddingLeft: 15,
  },
  content: { fontSize: 14, lineHeight: 18 },
  buttons: { justifyContent: 'center', gap: 16, paddingVertical: 15 },
  button: {
    width: 125,
    height: 38,
    borderWidth: 1,
    borderColor: colors.ink,
    borderRadius: 2,
    color: colors.ink,
  },
  dark: { color: colors.white, backgroundColor: colors.ink },
  wide: { width: 266 },
});
