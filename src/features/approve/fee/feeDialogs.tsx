/*
 * Holds the two dialogs around the certification fee: one explains why it is charged, the other
 * tries to keep a user who is about to leave. Both put the same tappable Words block in a
 * DialogFrame, and both are controlled: they close only when the caller changes `visible`.
 */
import { StyleSheet } from 'react-native';
import { DialogButtons } from '@/components/dialogs/DialogButtons';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props {
  visible?: boolean;
  /** Also called by a tap on the words or beside the box. */
  onCancel: () => unknown;
}

interface GiveUpProps extends Props {
  rightTitle?: string;
  onConfirm: () => unknown;
}

/**
 * Exported because the link in PayFooter and the title of the dialog it opens share this wording.
 */
export const WHY_A_FEE = '为什么收取认证费？';

const FEE_REASON =
  'Quorlin为了打造一个健康安全的纹身交流平台和纹身师接单渠道，耗费了大量的人力物力，同时为数百万张的高清纹身图案视频投入了非常高额的服务器成本。收取基本的认证服务费，可以保障Quorlin持续稳定运营更新，确保更好的服务大家。';

const PRIVILEGES =
  '实名认证后拥有更多特权，官方认证标识也让平台爱好者更放心，保证了纹身师接单渠道。但是这需要大量的人力成本以及服务器成本，为了保障Quorlin可以持续稳定运营，我们收取一定的认证费用，让用户拥有有更好的体验！';

/**
 * An `activeOpacity` of 1 suppresses the fade on touch, so the text does not look like a button
 * although a tap calls `onPress`.
 */
function Words({ title, text, onPress }: { title: string; text: string; onPress: () => unknown }) {
  return (
    <Touchable activeOpacity={1} style={styles.words} onPress={onPress}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
    </Touchable>
  );
}

/**
 * Has no buttons, so each way out leads to `onCancel`: the words, the backdrop and the frame's own
 * close.
 */
export function ApproveFeeReasonDialog({ visible, onCancel }: Props) {
  return (
    <DialogFrame
      visible={visible}
      dim={0.6}
      wrapperStyle={styles.low}
      style={styles.box}
      onBackdropPress={onCancel}
      onClose={onCancel}
    >
      <Words title={WHY_A_FEE} text={FEE_REASON} onPress={onCancel} />
    </DialogFrame>
  );
}

/**
 * Cancel is the giving-up side and confirm the one that goes on, so callers leave in `onCancel`
 * and pay in `onConfirm`. An empty `rightTitle` gets the default label too, because || is used and
 * not ??.
 */
export function ApproveGiveUpDialog({ visible, rightTitle, onCancel, onConfirm }: GiveUpProps) {
  return (
    <DialogFrame visible={visible} dim={0.6} style={styles.box} onBackdropPress={onCancel}>
      <Words title="认证拥有更多资源" text={PRIVILEGES} onPress={onCancel} />
      <DialogButtons
        height={48}
        cancelText="狠心放弃"
        confirmText={rightTitle || '拥有特权'}
        cancelStyle={styles.giveUp}
        confirmStyle={styles.stay}
        onCancel={onCancel}
        onConfirm={onConfirm}
      />
    </DialogFrame>
  );
}

/**
 * `low` moves the reason dialog to the bottom of its wrapper, 130 above the edge; the give-up
 * dialog keeps the frame's own placement.
 */
const styles = StyleSheet.create({
  low: { justifyContent: 'flex-end', paddingBottom: 130 },
  box: { width: 296 },
  words: { gap: 12, padding: 22 },
  title: { fontSize: 17, fontWeight: 'bold', color: colors.ink, textAlign: 'center' },
  text: { fontSize: 13, lineHeight: 22, color: colors.secondary },
  giveUp: { fontSize: 15, color: colors.muted },
  stay: { fontSize: 15, fontWeight: '600', color: colors.blue },
});
