/*
 * Tells the user that a post was turned down for coming too soon, with the limit and the time of
 * the last post taken from the server's reply. It keeps no state: the button and the back key both
 * call `onClose`, and the owner clears `visible`.
 */
import { StyleSheet } from 'react-native';
import type { EmploymentPublishResult } from '@/app/api/employment';
import { colors } from '../styles';
import { PillButton } from '../widgets/PillButton';
import { Text } from '../widgets/Text';
import { DialogFrame } from './DialogFrame';

interface Props {
  visible?: boolean;
  /** The payload of the reply that turned the post down. */
  result?: Pick<EmploymentPublishResult, 'publicLimitStr' | 'lastPublicTime'>;
  onClose: () => unknown;
}

/** Explains that a post came too soon after the last one. */
export function AntiFloodNotice({ visible, result, onClose }: Props) {
  // `result` may still be missing here. An undefined limit draws nothing as a child, but the time
  // sits in a template string, which would print "undefined" without the `?? ''`.
  return (
    <DialogFrame visible={visible} dim={0.6} style={styles.box} onBackKey={onClose}>
      <Text style={styles.title}>系统提示</Text>
      <Text style={styles.text}>
        为避免恶意刷屏，每次发布<Text style={styles.limit}>{result?.publicLimitStr}</Text>
      </Text>
      <Text style={styles.time}>{`上次发布时间：${result?.lastPublicTime ?? ''}`}</Text>
      <PillButton text="我知道了" height={42} style={styles.button} onPress={onClose} />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  box: { width: 288, padding: 22 },
  title: { fontSize: 17, fontWeight: 'bold', color: colors.ink, textAlign: 'center' },
  text: { marginTop: 16, fontSize: 14, lineHeight: 22, textAlign: 'center' },
  limit: { color: colors.red },
  time: { marginTop: 8, fontSize: 12, color: colors.muted, textAlign: 'center' },
  button: { marginTop: 22 },
});
