/*
 * Holds the two messages about missing real-name approval, a blocking dialog and a card, and the
 * card styles that other ranking tips share. Neither keeps state: the caller decides when they
 * show. The dialog leads to the approval itself, the card to a page that explains it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Dialog, Text, Touchable } from '@/components/uiKit';

interface RealNamePromptProps {
  visible: boolean;
  title: string;
  /**
   * Called on cancel and also after confirming, so the owner has one place to reset `visible`.
   */
  onClose: () => unknown;
}

/** Stops an application that needs the real-name approval, and leads there. */
export function RealNamePrompt({ visible, title, onClose }: RealNamePromptProps) {
  function approve() {
    navigation.push('NameApprove');
    onClose();
  }

  return (
    <Dialog visible={visible} title={title} confirmText="立即认证" onCancel={onClose} onConfirm={approve} />
  );
}

/** Tells a tattooist without real-name approval why the list does not hold them. */
export function NotRankedTip({ link }: { link: ReactNode }) {
  // The whole card is the touch target. `link` is only drawn inside it and needs no handler of its
  // own.
  return (
    <Touchable style={promptStyles.card} onPress={() => navigation.push('NameApproveExplainRN')}>
      <Text style={promptStyles.words}>您还未实名认证，未能上榜</Text>
      <View style={commonStyles.row}>{link}</View>
    </Touchable>
  );
}

export const promptStyles = StyleSheet.create({
  card: {
    height: 73,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginVertical: 8,
    marginHorizontal: pageMargin2,
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: '0 1px 6px rgba(0,0,0,0.1)',
  },
  words: { fontSize: 13, color: colors.secondary },
  link: { fontSize: 13, color: colors.accent, textDecorationLine: 'underline' },
});
