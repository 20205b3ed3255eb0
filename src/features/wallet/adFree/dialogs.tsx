/*
 * Two dialogs of the ad-free flow: one lists the cards that can be used, the other asks whether to
 * go on watching videos. Neither keeps state of its own. Each shows while its data prop is truthy,
 * so the parent has to clear that prop in `onHide` to make it go away. A positive choice runs
 * `onHide` first and then reports to the parent.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { AD_FREE_COLORS, AdFreeCard } from '@/assets/manuscript/AdFreeCard';
import { DialogButtons } from '@/components/dialogs/DialogButtons';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { hoursOf } from './rules';
import type { FreeAdCard } from './types';

const DIM = 0.7;

interface OpenProps {
  /** It shows while there is a list. */
  cardList?: FreeAdCard[];
  /** Called by the close icon, and before `onPress`. */
  onHide: () => unknown;
  onPress: (card: FreeAdCard) => unknown;
}

/** Asks which card is to start an ad-free period. */
export function OpenCloseAdDialog({ cardList, onHide, onPress }: OpenProps) {
  // The card comes in as an argument, so it is still at hand for `onPress` after `onHide` has
  // cleared the parent's list. With the order turned round, anything that `onPress` shows would
  // start while this dialog is still up.
  function choose(card: FreeAdCard) {
    onHide();
    onPress(card);
  }

  // An empty array is truthy, so it opens the dialog with no cards in it; only a missing list
  // keeps it hidden.
  return (
    <DialogFrame visible={!!cardList} dim={DIM} style={styles.cardsBox} onClose={onHide}>
      <Text style={styles.promise}>开启之后，系统将屏蔽所有广告并获得纹身课堂超级点播观看权限</Text>
      <ScrollView contentContainerStyle={styles.cards}>
        {cardList?.map((card, place) => {
          // One value picks both the artwork and the label colour, so the two always agree. Type 2
          // gives 24; a missing or unknown type gives 48, the default of `hoursOf`.
          const hours = hoursOf(card.type);
          return (
            <Touchable key={place} activeOpacity={0.85} style={commonStyles.row} onPress={() => choose(card)}>
              <AdFreeCard hours={hours} />
              <View style={styles.use}>
                <Text style={[styles.useText, { color: AD_FREE_COLORS[hours] }]}>立即使用</Text>
              </View>
            </Touchable>
          );
        })}
      </ScrollView>
    </DialogFrame>
  );
}

interface ContinueProps {
  /** It shows while there is a text. */
  content?: string;
  /** Called by both buttons. */
  onHide: () => unknown;
  onConfirm: () => unknown;
}

/**
 * The back key and the cancel button both end in `onHide` alone; only the confirm button goes on
 * to `onConfirm`. An empty text counts as no text and keeps the dialog hidden.
 */
export function ContinueSeeRewardVideoDialog({ content, onHide, onConfirm }: ContinueProps) {
  function confirm() {
    onHide();
    onConfirm();
  }

  return (
    <DialogFrame visible={!!content} dim={DIM} style={styles.continueBox} onBackKey={onHide}>
      <Text style={styles.content}>{content}</Text>
      <DialogButtons
        height={49}
        cancelText="稍后再说"
        confirmText="继续观看"
        cancelStyle={styles.later}
        confirmStyle={styles.goOn}
        onCancel={onHide}
        onConfirm={confirm}
      />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  cardsBox: { width: 293, maxHeight: '85%', paddingTop: 38, paddingBottom: 24 },
  promise: { marginHorizontal: 24, marginBottom: 16, fontSize: 15, lineHeight: 24, textAlign: 'center' },
  cards: { alignItems: 'center', gap: 10 },
  use: {
    position: 'absolute',
    right: 12,
    paddingHorizontal: 10,
    borderRadius: 13,
    backgroundColor: colors.white,
  },
  useText: { fontSize: 12, lineHeight: 26, fontWeight: '600' },
  continueBox: { width: 294 },
  content: { margin: 28, fontSize: 16, lineHeight: 26, color: colors.ink, textAlign: 'center' },
  later: { fontSize: 15, color: colors.muted },
  goOn: { fontSize: 15, fontWeight: '600', color: colors.accent },
});
