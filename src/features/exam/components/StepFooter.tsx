/*
 * Draws the footer that moves a reader one step back or on. The caller owns the position and the
 * texts; this only reports presses and can lay `children` over the row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Divider, NavBar, Text, Touchable } from '@/components/uiKit';

/**
 * The height of the button row alone. The footer is taller by `NavBar.IphoneXTH` and its hairline,
 * which a page that lays itself out by this number has to add.
 */
export const STEP_FOOTER_HEIGHT = 50;

interface Props {
  /** Left out on the first step. */
  previousText?: string;
  nextText: string;
  /**
   * Blocks and fades both buttons together, but not `children`.
   */
  disabled?: boolean;
  onPrevious: () => unknown;
  onNext: () => unknown;
  /** Lies over the buttons. */
  children?: ReactNode;
}

/** Steps back and on, through chapters or questions. */
export function StepFooter({ previousText, nextText, disabled, onPrevious, onNext, children }: Props) {
  // Shared by both buttons so that they stay alike. Without `previousText` the first one and the
  // divider are both left out, and the next button has the row to itself.
  const button = { disabled, style: [commonStyles.fill, commonStyles.center, disabled && styles.covered] };
  return (
    <View style={styles.footer}>
      <View style={styles.buttons}>
        {previousText && (
          <>
            <Touchable {...button} onPress={onPrevious}>
              <Text style={styles.text}>{previousText}</Text>
            </Touchable>
            <Divider vertical inset={14} />
          </>
        )}
        <Touchable {...button} onPress={onNext}>
          <Text style={[styles.text, styles.next]}>{nextText}</Text>
        </Touchable>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    paddingBottom: NavBar.IphoneXTH,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  buttons: { height: STEP_FOOTER_HEIGHT, flexDirection: 'row' },
  covered: { opacity: 0.1 },
  text: { fontSize: 15 },
  next: { fontWeight: '600', color: colors.accent },
});
