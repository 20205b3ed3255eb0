/*
 * Asks for confirmation of the sign-up fee before anything is sent. It keeps no state: the parent
 * passes the fee and the visibility, and closing or confirming only calls back, so the parent must
 * hide it.
 */
import { StyleSheet, View } from 'react-native';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors } from '@/components/styles';
import { PillButton, Text } from '@/components/uiKit';
import type { EnrollFee } from '../types';

interface Props {
  /**
   * Missing until the fee has loaded. The title falls back to 报名费 when it is missing or empty,
   * while the cost has no fallback.
   */
  data?: EnrollFee;
  visible?: boolean;
  /**
   * Called on each press of the button; nothing here blocks a second press.
   */
  certain: () => unknown;
  cancel: () => unknown;
}

export function WorkVoteFeeDialog({ data, visible, certain, cancel }: Props) {
  return (
    <DialogFrame visible={visible} style={styles.box} onClose={cancel}>
      <Text style={styles.strip}>支付报名费</Text>
      <View style={styles.body}>
        <Text style={styles.title}>{data?.title || '报名费'}</Text>
        <Text style={styles.cost}>¥{data?.cost}</Text>
        <Text style={styles.note}>{data?.des}</Text>
        <PillButton text="确认报名" height={42} style={styles.button} onPress={certain} />
      </View>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  box: { width: 290, overflow: 'hidden' },
  strip: { fontSize: 14, lineHeight: 40, textAlign: 'center', backgroundColor: colors.ground },
  body: { alignItems: 'center', gap: 8, padding: 20 },
  title: { fontSize: 14, textAlign: 'center' },
  cost: { fontSize: 36, fontWeight: '700', color: colors.ink },
  note: { fontSize: 12, lineHeight: 19, color: colors.muted, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 10 },
});
