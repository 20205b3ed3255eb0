/*
 * Shows the two dialogs in which a user accepts or refuses the service agreement and the privacy
 * policy. Both put their texts and the shared pair of buttons into a `DialogFrame`. The login
 * dialog hands both answers to its caller, while the first-launch dialog deals with a refusal
 * itself and reports only consent. Neither keeps state: the owner closes them by changing
 * `visible`.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Logout } from '@/app/host/Logout';
import { NativeUserAgreemen } from '@/app/host/NativeUserAgreemen';
import { DialogButtons } from '@/components/dialogs/DialogButtons';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { AgreementText, privacyPolicy, userAgreement } from './AgreementText';

interface AnswerProps {
  /**
   * The `unknown` results let a handler be plain or async.
   */
  onCancel: () => unknown;
  onAgree: () => unknown;
}

interface Props extends AnswerProps {
  visible: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
}

const WELCOME =
  '欢迎使用Quorlin！请您务必审慎阅读充分理解“服务协议”和“隐私条款”各条款包括但不限于为了向你提供即时通讯、内容分享等服务，我们需要收集你的设备信息、操作日志等个人信息。你可以在“设置”中查看、变更、删除个人信息';

/**
 * Fixes the confirming word and both button styles, so the dialogs can differ only in the word for
 * refusing.
 */
function Answers({ cancelText, onCancel, onAgree }: AnswerProps & { cancelText: string }) {
  return (
    <DialogButtons
      height={50}
      cancelText={cancelText}
      confirmText="同意"
      cancelStyle={styles.refuse}
      confirmStyle={styles.agree}
      onCancel={onCancel}
      onConfirm={onAgree}
    />
  );
}

/** Asks for the agreements before a login goes on. */
export function ProtocolPrivacyDialog({ visible, wrapperStyle, ...answers }: Props) {
  // `answers` holds just the two handlers here. The back key gets the same handler as the refusing
  // button, so leaving that way counts as a refusal.
  return (
    <DialogFrame visible={visible} wrapperStyle={wrapperStyle} onBackKey={answers.onCancel}>
      <View style={styles.texts}>
        <AgreementText
          pieces={[
            '请您认真阅读',
            userAgreement(),
            '和',
            privacyPolicy(),
            '的全部条款，接受后可开始使用我们的服务',
          ]}
          style={styles.paragraph}
        />
      </View>
      <Answers {...answers} cancelText="不同意" />
    </DialogFrame>
  );
}

/** The question of the first launch. After a refusal it stays: the host decides what follows. */
export function ServiceAgreementDialog({ visible, onAgree }: Omit<Props, 'onCancel'>) {
  // Neither call touches `visible`, which is why the dialog is still there after a refusal.
  const refuse = () => {
    NativeUserAgreemen.cancelUserAgreement();
    Logout.notAgree();
  };

  // Font scaling is off for these texts, so a large system font does not change how they wrap in
  // the fixed width.
  return (
    <DialogFrame visible={visible} style={styles.wideBox}>
      <View style={styles.texts}>
        <Text allowFontScaling={false} style={styles.title}>
          服务协议和隐私政策
        </Text>
        <Text allowFontScaling={false} style={styles.paragraph}>
          {WELCOME}
        </Text>
        <AgreementText
          allowFontScaling={false}
          pieces={[
            '你可阅读完整版',
            userAgreement('《服务协议》', '服务协议'),
            ' 和',
            privacyPolicy(),
            '了解详细信息。如你同意，请点击“同意”开始接受我们的服务',
          ]}
          style={styles.paragraph}
        />
      </View>
      <Answers cancelText="拒绝" onCancel={refuse} onAgree={onAgree} />
    </DialogFrame>
  );
}

/**
 * The wide box leaves its texts at most 256 units: 300 less the padding of 22 on both sides.
 */
const styles = StyleSheet.create({
  wideBox: { width: 300 },
  texts: { gap: 12, padding: 22 },
  title: { fontSize: 17, fontWeight: 'bold', color: colors.ink, textAlign: 'center' },
  paragraph: { fontSize: 14, lineHeight: 22, color: colors.text, textAlign: 'left' },
  refuse: { fontSize: 15, color: colors.muted },
  agree: { fontSize: 15, fontWeight: '600', color: colors.accent },
});
