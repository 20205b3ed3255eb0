/*
 * Shows that a phone number already has an account. One dialog lets the user bind it all the same,
 * change it or cancel; the other only has the refusal acknowledged. Neither keeps any state: the
 * screen that owns the dialog sets `visible`, and the callbacks tell it what was pressed.
 */
import { StyleSheet, View } from 'react-native';
import { PhonePicture } from '@/assets/login/PhonePicture';
import { DialogButtons } from '@/components/dialogs/DialogButtons';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { SubmitButton } from '../components/buttons';
import { TextLink } from '../components/TextLink';

interface TipProps {
  visible: boolean;
  /**
   * The result type is `unknown`, so a screen can pass an async handler or an arrow function
   * around `setState` as it is.
   */
  onCancel: () => unknown;
}

interface Props extends TipProps {
  phone: string;
  /**
   * The default wording promises a sign-in to the old account, so a screen where that does not fit
   * passes its own.
   */
  btnText?: string;
  bindPhone: () => unknown;
  /**
   * Must also hide the dialog, since a press on the link calls nothing else.
   */
  changePhone: () => unknown;
}

/** Asks whether to go on with a number that has an account already. */
export function PhoneRegisteredDialog(props: Props) {
  const { visible, phone, btnText = '继续绑定，并登录旧账号', bindPhone, changePhone, onCancel } = props;
  return (
    <DialogFrame visible={visible} style={styles.box} onClose={onCancel}>
      <PhonePicture />
      <Text style={styles.title}>手机号确认</Text>
      <Text style={styles.paragraph}>
        <Text style={styles.accent}>{phone}</Text>
        <Text style={styles.quiet}>已被注册，请确认是否继续绑定此手机号，或</Text>
        <Text style={styles.accent}>“更换其它手机号”</Text>
      </Text>
      <SubmitButton text={btnText} style={styles.button} onPress={bindPhone} />
      <TextLink text="更换其他手机号" onPress={changePhone} />
    </DialogFrame>
  );
}

/** Refuses a number that has an account already. */
export function PhoneRegisteredTipDialog({ visible, onCancel }: TipProps) {
  // The back key and the single button both end in `onCancel`, so the owner has one way out to
  // handle.
  return (
    <DialogFrame visible={visible} onBackKey={onCancel}>
      <View style={styles.tip}>
        <Text style={styles.tipLine}>该手机号已被注册</Text>
        <Text style={styles.tipLine}>请更换手机号</Text>
      </View>
      <DialogButtons single height={50} confirmText="我知道了" onConfirm={onCancel} />
    </DialogFrame>
  );
}

/**
 * The two `tip` styles belong to the refusing dialog, the others to the asking one.
 */
const styles = StyleSheet.create({
  box: { width: 296, alignItems: 'center', paddingTop: 28, paddingBottom: 12, paddingHorizontal: 24 },
  title: { marginVertical: 12, fontSize: 17, fontWeight: 'bold', color: colors.ink },
  paragraph: { fontSize: 14, lineHeight: 22, textAlign: 'center' },
  accent: { color: colors.accent },
  quiet: { color: colors.secondary },
  button: { marginTop: 22 },
  tip: { paddingVertical: 26 },
  tipLine: { fontSize: 15, lineHeight: 25, color: colors.ink, textAlign: 'center' },
});
