/*
 * Tells the user that a withdrawal starts at 1 yuan; the parent decides when it shows, and the
 * button and the back key both just call `onCancel`.
 */
import { StyleSheet } from 'react-native';
import { OneYuanPicture } from '@/assets/wallet/OneYuanPicture';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors } from '@/components/styles';
import { PillButton, Text } from '@/components/uiKit';

interface Props {
  visible?: boolean;
  onCancel: () => unknown;
}

/**
 * The amount is part of the text here, so a change to `MINIMUM_YUAN` in the withdrawal screen has
 * to be repeated in this dialog.
 */
export function WithdrawMinimumDialog({ visible, onCancel }: Props) {
  return (
    <DialogFrame visible={visible} style={styles.box} onBackKey={onCancel}>
      <Text style={styles.title}>温馨提示</Text>
      <Text style={styles.line}>
        提现单笔最小金额为<Text style={styles.minimum}>{' 1 元'}</Text>
      </Text>
      <OneYuanPicture />
      <PillButton text="知道了" height={40} style={styles.button} onPress={onCancel} />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 14, padding: 22 },
  title: { fontSize: 17, fontWeight: 'bold', color: colors.ink },
  line: { fontSize: 15 },
  minimum: { fontWeight: '600', color: colors.red },
  button: { alignSelf: 'stretch' },
});
