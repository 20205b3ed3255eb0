/*
 * Frames the wheels of a picker in a bottom sheet, under a head with a cancel and a confirm
 * button. It knows nothing of the choice: the dialog around it holds the rows and reads them in
 * its own `onConfirm`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '../dialogs/BottomSheet';
import { colors } from '../styles';
import { TextButton } from '../widgets/TextButton';

/** What the dialogs built on the sheet take. They never hide themselves. */
export type WheelDialogProps<Choice> = {
  visible?: boolean;
  /**
   * Called by "取消" and by the back key.
   */
  onCancel: () => unknown;
  /** Called by "确定". */
  custom: (choice: Choice) => unknown;
};

type Props = {
  onCancel: () => unknown;
  onConfirm: () => unknown;
  /** For large wheels. */
  large?: boolean;
  /** The wheels. */
  children: ReactNode;
};

export function WheelSheet({ onCancel, onConfirm, large, children }: Props) {
  // `visible` is fixed, so the sheet shows for as long as it is mounted. A dialog hides it by no
  // longer rendering it.
  return (
    <BottomSheet visible style={[styles.panel, large && styles.largePanel]} onBackKey={onCancel}>
      <View style={styles.head}>
        <TextButton text="取消" style={[styles.button, { color: colors.muted }]} onPress={onCancel} />
        <TextButton text="确定" style={[styles.button, { color: colors.accent }]} onPress={onConfirm} />
      </View>
      <View style={[styles.wheels, large && styles.largeWheels]}>{children}</View>
    </BottomSheet>
  );
}

/**
 * The normal panel is exactly its head and wheels: 40 + 195 = 235. The head's height includes its
 * 1-pixel border, which leaves 39 for the buttons.
 */
const styles = StyleSheet.create({
  panel: { height: 235, paddingBottom: 0, backgroundColor: 'rgba(255, 255, 255, 0.97)' },
  largePanel: { height: 251, backgroundColor: colors.white },
  largeWheels: { alignItems: 'center', paddingHorizontal: 12 },
  head: {
    height: 40,
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  button: { width: 64, height: 39, fontSize: 15 },
  wheels: { height: 195, flexDirection: 'row' },
});
