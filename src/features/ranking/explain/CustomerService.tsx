/*
 * Puts a floating button over a page and, behind it, a dialog that shows a WeChat id and copies
 * it. The button's component owns the open state and reads the id from the app settings; the
 * dialog only receives both and asks to be closed. The dialog stays mounted while hidden, so
 * opening and closing is just a change of `visible`.
 */
import Headset from 'lucide-react-native/icons/headset';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { copyText } from '@/app/clipboard';
import { useAppState } from '@/app/store/useAppState';
import { toast, toastError } from '@/app/toast';
import { NameApprovePicture } from '@/assets/manuscript/NameApprovePicture';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { navBarMetrics } from '@/components/metrics';
import { colors } from '@/components/styles';
import { IconButton, PillButton, Text } from '@/components/uiKit';

interface DialogProps {
  visible: boolean;
  /**
   * Undefined while the settings are absent or hold no id.
   */
  wxKefu?: string;
  closeAlert: () => unknown;
}

/**
 * The default keeps the word "undefined" out of the line that shows the id.
 */
function CopyKefuWxDialog({ visible, wxKefu = '', closeAlert }: DialogProps) {
  // Copies only when there is an id, so the success toast cannot appear for a missing one.
  // `explain.test.tsx` holds this rule.
  function copy() {
    if (wxKefu) {
      copyText(wxKefu);
      toast('复制成功');
    } else toastError('暂无客服微信');
    // Runs in both cases: the dialog also closes when there was nothing to copy, and the toast
    // tells the outcome.
    closeAlert();
  }

  return (
    <DialogFrame visible={visible} dim={0.3} style={styles.box} onClose={closeAlert}>
      <Text style={styles.title}>联系客服</Text>
      <Text style={styles.line}>{`疑问请添加官方微信：${wxKefu}`}</Text>
      <NameApprovePicture />
      <Text style={styles.tip}>
        提示：为保证纹身安全，请未认证的纹身师尽快提交认证信息，享受更多免费服务。
      </Text>
      <PillButton text="复制客服微信" height={42} color={colors.blue} style={styles.copy} onPress={copy} />
    </DialogFrame>
  );
}

/** The floating button that leads a tattooist to the certification desk's WeChat id. */
export function CustomerService() {
  const [isOpen, setIsOpen] = useState(false);
  // `setting` may be missing, hence the optional chaining; the dialog then gets undefined and
  // falls back to its default.
  const wxKefu = useAppState((app) => app.setting?.signTattooistKefuWx);
  return (
    <>
      <IconButton
        icon={Headset}
        label="客服"
        size={24}
        color={colors.white}
        style={styles.button}
        onPress={() => setIsOpen(true)}
      />
      <CopyKefuWxDialog visible={isOpen} wxKefu={wxKefu} closeAlert={() => setIsOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 16,
    bottom: 30 + navBarMetrics.IphoneXTH,
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: colors.accent,
    boxShadow: '0 2px 6px rgba(0,0,0,0.25)',
  },
  box: { width: 290, alignItems: 'center', gap: 14, paddingVertical: 24, paddingHorizontal: 16 },
  title: { fontSize: 17, fontWeight: 'bold', color: colors.ink },
  line: { fontSize: 13, textAlign: 'center' },
  tip: { fontSize: 12, lineHeight: 19, color: colors.muted },
  copy: { alignSelf: 'stretch' },
});
