/*
 * Shows a dialog with a title, a text and three sample cards, each with a label that invites a
 * claim. It stays hidden until its holder calls show on the ref. The shared hook keeps the
 * visibility and supplies both the frame's props and the action behind the tiles and the button.
 */
import { StyleSheet } from 'react-native';
import { AdFreeCard } from '@/assets/manuscript/AdFreeCard';
import { DialogFrame } from '../dialogs/DialogFrame';
import { colors } from '../styles';
import { Text } from '../widgets/Text';
import { TextButton } from '../widgets/TextButton';
import { Touchable } from '../widgets/Touchable';
import { useAdFreeDialog, type AdFreeDialogProps } from './useAdFreeDialog';

/**
 * The hours also serve as list keys, so they must differ from each other.
 */
const CARD_HOURS = [6, 24, 48] as const;

/** Shows the ad-free cards, and leads to the screen where they are earned. */
export function DismissAdCardTipDialog({ title, content, ref }: AdFreeDialogProps) {
  // Calling proceed hides the dialog before it opens the next screen, so the dialog isn't still up
  // when the user comes back.
  const { frame, proceed } = useAdFreeDialog(ref, 'DismissAdCard');
  // Each tile does the same as the button: the hours of the pressed card are not passed on.
  return (
    <DialogFrame {...frame} style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.content}>{content}</Text>
      {CARD_HOURS.map((hours) => (
        <Touchable key={hours} style={styles.tile} onPress={proceed}>
          <AdFreeCard hours={hours} />
          <Text style={styles.claim}>观看领取</Text>
        </Touchable>
      ))}
      <TextButton text="免费获取免广告卡" style={styles.button} onPress={proceed} />
    </DialogFrame>
  );
}

/**
 * The claim label lies over the card's right side. Its line height of 27 gives it its height, and
 * the hidden overflow clips the background to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { width: 291, alignItems: 'center', paddingTop: 23, paddingBottom: 30, borderRadius: 8 },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  content: {
    marginVertical: 10,
    marginHorizontal: 28,
    fontSize: 12,
    lineHeight: 21,
    color: colors.muted,
    textAlign: 'center',
  },
  tile: { marginTop: 6 },
  claim: {
    position: 'absolute',
    top: 20,
    right: 10,
    width: 66,
    borderRadius: 14,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 27,
    textAlign: 'center',
    backgroundColor: colors.white,
  },
  button: {
    width: 247,
    height: 38,
    marginTop: 14,
    borderRadius: 19,
    fontSize: 13,
    color: colors.red,
    backgroundColor: colors.accentPale,
  },
});
