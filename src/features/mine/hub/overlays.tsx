/*
 * Draws two things over the page: a brief confirmation that the phone is verified, and a guide to
 * the scan button. The toast runs out by itself and tells its owner, while the guide keeps its own
 * visibility under a stored key and waits to be dismissed.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { MINE_VERIFICATION_GUIDE } from '@/app/storage/keys';
import { useUntilDismissed } from '@/app/storage/useUntilDismissed';
import { GuideLine } from '@/assets/circle/GuideLine';
import { Overlay } from '@/components/dialogs/Overlay';
import { TimedToastView } from '@/components/dialogs/TimedToastView';
import { colors } from '@/components/styles';
import { NavBar, PillButton, Text } from '@/components/uiKit';
import { ScanLabel } from './MineHeader';

/**
 * The caller owns the visibility and has to remove the toast in `onDismiss`, which follows after
 * 500 ms.
 */
export function PhoneVerifiedToast({ onDismiss }: { onDismiss: () => unknown }) {
  return (
    <TimedToastView time={500} style={styles.toast} onDismiss={onDismiss}>
      <CircleCheck size={34} color={colors.white} strokeWidth={1.6} />
      <Text style={styles.text}>已验证</Text>
    </TimedToastView>
  );
}

/** Points a shop owner to the scan button, once on each device. */
export function VerificationGuide() {
  // The button and the back key share `dismiss`, so the guide counts as seen whichever way it is
  // closed.
  const { visible, dismiss } = useUntilDismissed(MINE_VERIFICATION_GUIDE);
  return (
    <Overlay visible={visible} dim={0.6} style={styles.guide} onBackKey={dismiss}>
      <View style={styles.spotlight}>
        <ScanLabel />
      </View>
      <GuideLine style={styles.line} />
      <View style={styles.hint}>
        <Text style={styles.text}>{'已参加活动的店铺主理人和店经理\n可在此扫码核销优惠券！'}</Text>
        <PillButton
          text="我知道了"
          outlined
          height={34}
          color={colors.white}
          style={styles.button}
          onPress={dismiss}
        />
      </View>
    </Overlay>
  );
}

/**
 * The guide is pinned to the top left and padded by the status bar's height, so that its copy of
 * `ScanLabel` can lie over the header's. Moving the label there means adjusting this too. Only the
 * right corners are rounded because the label touches the screen's left edge.
 */
const styles = StyleSheet.create({
  toast: { gap: 8, paddingHorizontal: 28, paddingVertical: 18 },
  text: { fontSize: 15, lineHeight: 24, color: colors.white, textAlign: 'center' },
  guide: { alignItems: 'flex-start', justifyContent: 'flex-start', paddingTop: NavBar.statusBarH },
  spotlight: { borderTopRightRadius: 22, borderBottomRightRadius: 22, backgroundColor: colors.accent },
  line: { marginTop: 6, marginLeft: 6 },
  hint: {
    alignItems: 'center',
    gap: 14,
    marginTop: 6,
    marginLeft: 8,
    padding: 20,
    borderRadius: 14,
    backgroundColor: colors.slate,
  },
  button: { width: 116 },
});
