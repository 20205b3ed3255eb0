/*
 * Explains why a shop is needed and offers three ways on: create one, cancel, or reach customer
 * service. It keeps no state, so the caller decides by `visible` when it shows and has to hide it
 * in its own callbacks. In `JoinShopFlow` it is the first step, and its confirm button leads to
 * `createCompany`.
 */
import { StyleSheet, View } from 'react-native';
import { DialogButtons } from '../dialogs/DialogButtons';
import { DialogFrame } from '../dialogs/DialogFrame';
import { Divider } from '../widgets/Divider';
import { Text } from '../widgets/Text';
import { TextButton } from '../widgets/TextButton';

interface Props {
  visible?: boolean;
  /** Why a shop is needed here. */
  titleDesc?: string;
  /**
   * Run by the cancel button and by the back key as well.
   */
  onCancel?: () => unknown;
  /** The user wants to create a shop. */
  onConfirm?: () => unknown;
  /**
   * Run by the underlined link. `JoinShopFlow` moves its step from "ways" to "service" here, which
   * hides this dialog as the contact one appears.
   */
  chatWithKefu?: () => unknown;
}

const ORANGE = '#ec6637';

/** Tells a tattooist without a shop the two ways to get one. */
export function JoinShopTipDialog({ visible, titleDesc, chatWithKefu, ...buttons }: Props) {
  // `||` lets an empty `titleDesc` fall back to the stock sentence too, where a default value
  // would cover only an absent one.
  return (
    <DialogFrame visible={visible} style={styles.box} onBackKey={buttons.onCancel}>
      <Text style={styles.title}>未加入店铺</Text>
      <Text style={styles.reason}>{titleDesc || '您还未加入任何店铺，无法认证'}</Text>
      <Divider inset={15} />
      <View style={styles.ways}>
        <View style={styles.numbered}>
          <Text style={styles.way}>{'1. '}</Text>
          <Text style={[styles.way, styles.besideNumber]}>
            {'如果你是驻店纹身师或兼职纹身师\n请'}
            <Text style={styles.bold}> 联系主理人 </Text>
            邀请你加入。
          </Text>
        </View>
        <Text style={styles.way}>
          2. 如果你是店铺主理人请直接<Text style={styles.bold}> 创建店铺。</Text>
        </Text>
      </View>
      <Divider inset={15} />
      <TextButton text="联系客服" style={styles.link} onPress={chatWithKefu} />
      <DialogButtons
        {...buttons}
        confirmText="创建店铺"
        cancelStyle={styles.cancel}
        confirmStyle={styles.confirm}
      />
    </DialogFrame>
  );
}

/**
 * `besideNumber` may shrink, so the long text wraps beside its number instead of running out of
 * the 260 wide box.
 */
const styles = StyleSheet.create({
  box: { width: 260 },
  title: { marginTop: 20, fontSize: 17, fontWeight: 'bold', textAlign: 'center' },
  reason: { margin: 15, marginTop: 8, fontSize: 11, color: ORANGE, textAlign: 'center' },
  ways: { gap: 10, paddingVertical: 15, paddingLeft: 18, paddingRight: 8 },
  numbered: { flexDirection: 'row' },
  way: { fontSize: 12, lineHeight: 20 },
  besideNumber: { flexShrink: 1 },
  bold: { fontWeight: 'bold' },
  link: { alignSelf: 'center', height: 38, fontSize: 11, color: ORANGE, textDecorationLine: 'underline' },
  cancel: { fontSize: 15, color: '#aaa' },
  confirm: { fontSize: 15, color: ORANGE },
});
