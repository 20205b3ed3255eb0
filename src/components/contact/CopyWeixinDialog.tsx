/*
 * Asks the viewer to copy a WeChat id and, on a second press of the same button, hides itself and
 * opens WeChat. The owner opens it with `show` through the reference; cancel, the back key and the
 * second press close it. The component stays mounted while hidden, so its copy state outlives a
 * closing and `show` has to clear it.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { DialogButtons } from '../dialogs/DialogButtons';
import { DialogFrame } from '../dialogs/DialogFrame';
import { colors } from '../styles';
import { Text } from '../widgets/Text';
import { useWeixinCopy } from './weixinCopy';

/** What a reference to the dialog holds. */
export interface CopyWeixinDialog {
  show(): void;
}

interface Props {
  title?: string;
  content?: string;
  wxNum?: string;
  cancelText?: string;
  ref?: Ref<CopyWeixinDialog>;
}

/** Copies a WeChat id, then opens WeChat. It keeps the texts that it was created with, so create it once the id is known. */
export function CopyWeixinDialog({ ref, ...firstTexts }: Props) {
  // The state has no setter, so props that change later are ignored; a different id needs a new
  // mount, for example through a new `key`.
  const [{ title, content, wxNum, cancelText }] = useState(firstTexts);
  const [visible, setVisible] = useState(false);
  const hide = () => setVisible(false);
  // `hide` is passed as the step that runs just before WeChat opens, so the first press, which
  // only copies, leaves the dialog up with its button relabelled.
  const weixin = useWeixinCopy(wxNum, hide);

  useImperativeHandle(ref, () => ({
    show() {
      // Without this, a dialog closed after a copy would open again with '已复制，打开微信', and its first
      // press would skip the copying.
      weixin.reset();
      setVisible(true);
    },
  }));

  return (
    <DialogFrame visible={visible} dim={0.7} style={styles.box} onBackKey={hide}>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {content ? <Text style={styles.content}>{content}</Text> : null}
      </View>
      <DialogButtons
        height={49}
        cancelText={cancelText}
        confirmText={weixin.isCopy ? '已复制，打开微信' : '复制微信'}
        cancelStyle={styles.label}
        confirmStyle={styles.label}
        onCancel={hide}
        onConfirm={weixin.press}
      />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  box: { width: 253, borderRadius: 6 },
  texts: { gap: 12, paddingVertical: 24, paddingHorizontal: 18 },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink, textAlign: 'center' },
  content: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
  label: { fontSize: 15, color: '#346afd' },
});
