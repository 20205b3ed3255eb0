/*
 * Shows the disclaimer that a user must accept before going on with an upload. The owner controls
 * `visible` and decides what follows: the cancel button and the back key both call `onCancel`, the
 * confirming button calls `onAccept`.
 */
import { StyleSheet, View } from 'react-native';
import { REGISTER_PROTOCOL } from '@/app/links';
import { navigation } from '@/app/navigation/navigation';
import { DialogButtons } from '@/components/dialogs/DialogButtons';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

/**
 * The dialog does not hide itself after either callback; the owner has to set `visible` to false.
 */
type Props = { visible: boolean; onCancel: () => unknown; onAccept: () => unknown };

/**
 * Calls neither callback, so opening the agreement does not count as an answer to the dialog.
 */
const openAgreement = () => navigation.push('WebView', { uri: REGISTER_PROTOCOL, title: '注册使用协议' });

export function DisclaimerDialog({ visible, onCancel, onAccept }: Props) {
  // The back key is tied to `onCancel`, so leaving that way is not taken as consent.
  return (
    <DialogFrame visible={visible} style={styles.box} onBackKey={onCancel}>
      <View style={styles.content}>
        <Text style={styles.title}>免责声明</Text>
        <Text style={styles.text}>
          请确保您上传的作品图均合法且不侵犯肖像权。Quorlin对其合法性概不负责，亦不承担任何法律责任。
        </Text>
        <Touchable accessibilityRole="link" onPress={openAgreement}>
          <Text style={styles.note}>
            {'点击继续代表您已阅读并同意 '}
            <Text style={styles.link}>《用户协议》</Text>
          </Text>
        </Touchable>
      </View>
      <DialogButtons
        height={46}
        confirmText="同意并继续"
        cancelStyle={styles.cancel}
        confirmStyle={styles.confirm}
        onCancel={onCancel}
        onConfirm={onAccept}
      />
    </DialogFrame>
  );
}

/**
 * Both button texts have size 15; only weight and colour set the confirming one apart.
 */
const styles = StyleSheet.create({
  box: { width: 260 },
  content: { gap: 14, paddingHorizontal: 18, paddingVertical: 20 },
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: colors.ink },
  text: { fontSize: 13, lineHeight: 21 },
  note: { fontSize: 11, lineHeight: 16, color: colors.muted },
  link: { color: colors.accent },
  cancel: { fontSize: 15, color: colors.muted },
  confirm: { fontSize: 15, fontWeight: '600', color: colors.accent },
});
