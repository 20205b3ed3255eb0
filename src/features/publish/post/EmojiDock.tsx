import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type KeyboardMetrics } from 'react-native';
import { EmojiPanel } from '@/components/emoji/panels';
import { keyboardShowEvent, useKeyboardEvent } from '@/components/inputs/keyboard';
import { windowHeight } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Divider, NavBar, NavBarWithoutBottomLine } from '@/components/uiKit';
import { isIOS } from '@/platform/os';

interface Props {
  showPanel?: boolean;
  onSelected: (code: string) => void;
  /** The toolbar. */
  children: ReactNode;
}

const topAbove = ({ height, screenY }: KeyboardMetrics) =>
  isIOS ? windowHeight - height - NavBarWithoutBottomLine.totalHeight + 30 : screenY - 90;

/** Keeps a toolbar on top of the keyboard, of the emoji panel, or at the foot of the screen. */
export function EmojiDock({ showPanel, onSelected, children }: Props) {
  const [topOverKeyboard, setTopOverKeyboard] = useState<number>();
  useKeyboardEvent(keyboardShowEvent(), ({ endCoordinates }) => setTopOverKeyboard(topAbove(endCoordinates)));
  useKeyboardEvent('keyboardDidHide', () => setTopOverKeyboard(undefined));

  return (
    <View style={[styles.dock, !showPanel && { top: topOverKeyboard, paddingBottom: NavBar.IphoneXTH }]}>
      <Divider />
      {children}
      {showPanel && <EmojiPanel onSelected={onSelected} />}
    </View>
  );
}

const styles = StyleSheet.create({
  dock: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: colors.white },
});
