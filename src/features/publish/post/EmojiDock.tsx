import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmojiPanel } from '@/components/emoji/panels';
import { topOverKeyboard, useKeyboardEvent } from '@/components/inputs/keyboard';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { colors } from '@/components/styles';
import { Divider } from '@/components/uiKit';
import { isAndroid } from '@/platform/os';

interface Props {
  showPanel?: boolean;
  onSelected: (code: string) => void;
  onBackKey: () => unknown;
  /** The toolbar. */
  children: ReactNode;
}

/** Keeps a toolbar on top of the keyboard, of the emoji panel, or at the foot of the screen. */
export function EmojiDock({ showPanel, onSelected, onBackKey, children }: Props) {
  const [top, setTop] = useState<number>();
  useKeyboardEvent('keyboardDidShow', ({ endCoordinates }) => setTop(topOverKeyboard(endCoordinates)));
  useKeyboardEvent('keyboardDidHide', () => setTop(undefined));

  return (
    <View style={[styles.dock, isAndroid && !showPanel && { top }]}>
      <Divider />
      {children}
      {showPanel && <EmojiPanel onSelected={onSelected} onBackKey={onBackKey} />}
      <KeyboardSpacer underPanel={showPanel} />
    </View>
  );
}

const styles = StyleSheet.create({
  dock: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: colors.white },
});
