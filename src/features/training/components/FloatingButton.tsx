/*
 * Lays a pill button over a page at a height that the caller sets, and passes the button's own
 * props straight through.
 */
import { StyleSheet, View } from 'react-native';
import { pageMargin2 } from '@/components/styles';
import { PillButton } from '@/components/uiKit';
import type { PillButtonProps } from '@/components/widgets/PillButton';

interface Props extends Pick<PillButtonProps, 'text' | 'icon' | 'onPress'> {
  /** Its distance from the screen's lower edge. */
  bottom: number;
  /** Across the page, in place of centred. */
  wide?: boolean;
}

export function FloatingButton({ bottom, wide, ...button }: Props) {
  return (
    <View style={[styles.holder, { bottom }]}>
      <PillButton {...button} floating height={46} style={!wide && styles.centred} />
    </View>
  );
}

/**
 * The holder spans the page between its margins even when the button is narrower; `box-none` lets
 * touches beside the button reach what lies beneath.
 */
const styles = StyleSheet.create({
  holder: { position: 'absolute', left: pageMargin2, right: pageMargin2, pointerEvents: 'box-none' },
  centred: { alignSelf: 'center', paddingHorizontal: 40 },
});
