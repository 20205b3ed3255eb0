import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmojiPanel } from '@/components/emoji/panels';
import { keyboardShowEvent, topOverKeyboard, useKeyboardEvent } from '@/components/inputs/keyboard';
import { colors } from '@/components/styles';
import { Divider, NavBar, NavBarWithoutBottomLine } from '@/components/uiKit';

interface Props {
  showPanel?: boolean;
  onSelected: (code: string) => void;
  /** The toolbar. */
  children: ReactNode;
}

/** Keeps a toolbar on top of the keyboard, of the emoji panel, or at the foot of the screen. */
export function EmojiDock({ showPanel, onSelected, children }: Props) {
  const [top, setTop] = useState<number>();
  useKeyboardEvent(keyboardShowEvent(), ({ endCoordinates }) =>
    setTop(topOverKeyboard(endCoordinates, NavBarWithoutBottomLine.totalHeight)),
  );
  useKeyboardEvent('keyboardDidHide', () => setTop(undefined));

  return (
    <View style={[styles.dock, !showPanel && { top, paddingBottom: NavBar.IphoneXTH }]}>
      <Divider />
      {children}
      {showPanel && <EmojiPanel onSelected={onSelected} />}
    </View>
  );
}

const styles = StyleSheet.create({
  dock: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: colors.white },
});
