/*
 * Shows the promises of one admission kind in a dialog that can be confirmed only after a reading
 * countdown and a tick. The countdown text doubles as the label and the lock of the button: while
 * there is one, the button is disabled. Once it is gone, a press either reports agreement to the
 * parent or asks for the tick with a toast. The component records nothing itself; the parent
 * stores the consent and unmounts it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { toastError } from '@/app/toast';
import { Ripples } from '@/assets/training/ornaments';
import { TrainingPicture } from '@/assets/training/TrainingPicture';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors, commonStyles } from '@/components/styles';
import { PillButton, Text, Touchable } from '@/components/uiKit';
import { useReadingCountdown } from '@/components/useReadingCountdown';
import { SquareTick } from '@/components/widgets/ticks';
import type { AdmissionKind } from './admissionKinds';

interface Props {
  kind: AdmissionKind;
  /**
   * Called only when the countdown is over and the box is ticked.
   */
  onAgreed: () => unknown;
  onCancel: () => unknown;
}

/** The commitment letter. Its countdown and its tick start afresh whenever it is mounted. */
export function AdmissionLetter({ kind, onAgreed, onCancel }: Props) {
  // The box can be ticked during the countdown too; the two conditions are independent, and their
  // order does not matter.
  const [agreement, setAgreement] = useState(false);
  // Holds the text to show while the time runs, and nothing afterwards, which is why `??` picks
  // the final label and `!!` gives the disabled state.
  const countdown = useReadingCountdown();

  // Each promise is keyed by its own text, so the promises of a kind must differ from each other.
  // Their numbers start at 1, from place + 1.
  return (
    <DialogFrame visible dim={0.7} style={styles.card} onBackdropPress={onCancel}>
      <View style={[commonStyles.center, styles.head]}>
        <Ripples size={260} color={colors.muted} style={styles.ornament} />
        <TrainingPicture subject={kind.picture} size={72} />
      </View>
      <Text style={styles.title}>
        招生承诺函<Text style={styles.mustRead}>（必看）</Text>
      </Text>
      <ScrollView bounces={false} style={styles.letter} contentContainerStyle={styles.promises}>
        {kind.promises.map((promise, place) => (
          <Text key={promise} style={styles.promise}>{`${place + 1}、${promise}`}</Text>
        ))}
      </ScrollView>
      <View style={[commonStyles.row, styles.agreement]}>
        <Touchable
          accessibilityRole="checkbox"
          accessibilityLabel="同意承诺函"
          aria-checked={agreement}
          hitSlop={12}
          onPress={() => setAgreement(!agreement)}
        >
          <SquareTick ticked={agreement} size={20} />
        </Touchable>
        <Text style={styles.agreementText}>我已阅读承诺函，并确认发布招生。</Text>
      </View>
      <PillButton
        text={countdown ?? '我知道了'}
        height={42}
        disabled={!!countdown}
        color={countdown ? colors.faint : colors.ink}
        style={styles.button}
        onPress={() => (agreement ? onAgreed() : toastError('请同意承诺函'))}
      />
    </DialogFrame>
  );
}

/**
 * The card stops at 90% of the height. flexGrow 0 keeps a short letter from stretching, and a long
 * one scrolls inside the card, leaving the tick and the button in view.
 */
const styles = StyleSheet.create({
  card: { width: 321, maxWidth: '92%', maxHeight: '90%', overflow: 'hidden' },
  head: { height: 96, overflow: 'hidden', backgroundColor: colors.slate },
  ornament: { position: 'absolute' },
  title: { marginTop: 16, fontSize: 17, fontWeight: 'bold', color: colors.ink, textAlign: 'center' },
  mustRead: { fontSize: 14, color: colors.red },
  letter: { flexGrow: 0, marginTop: 12 },
  promises: { gap: 7, paddingHorizontal: 20 },
  promise: { fontSize: 13, lineHeight: 20 },
  agreement: { gap: 6, marginTop: 14, paddingHorizontal: 20 },
  agreementText: { fontSize: 13, color: colors.blue },
  button: { margin: 20, marginTop: 14 },
});
