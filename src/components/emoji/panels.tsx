import { StyleSheet } from 'react-native';
import { windowWidth } from '../metrics';
import { useBackKey } from '../hooks';
import { EmojiKeyboard } from './EmojiKeyboard';
import { EMOTIONS_DATA_KEYBOARD, OWLS_DATA_KEYBOARD } from './emojiTables';

type Props = { onSelected: (code: string) => void };

export const PANEL_COLOR = '#fafafa';

/** The emoji, seven to a row, with the delete key. */
export function EmojiPanel({
  height = 340,
  onSelected,
  onBackKey,
}: Props & { height?: number; onBackKey?: () => unknown }) {
  useBackKey(!!onBackKey, onBackKey);
  return (
    <EmojiKeyboard
      data={EMOTIONS_DATA_KEYBOARD}
      containerStyle={[styles.panel, { height }]}
      innerContainer={styles.emojiGrid}
      itemStyle={styles.emojiCell}
      emojiStyle={styles.emoji}
      onSelected={onSelected}
    />
  );
}

export function OwlPanel({ onSelected }: Props) {
  return (
    <EmojiKeyboard
      data={OWLS_DATA_KEYBOARD}
      showDel={false}
      containerStyle={[styles.panel, styles.owlPanel]}
      innerContainer={styles.owlGrid}
      itemStyle={styles.owlCell}
      emojiStyle={styles.owl}
      onSelected={onSelected}
    />
  );
}

const styles = StyleSheet.create({
  panel: { paddingTop: 9, backgroundColor: PANEL_COLOR },
  emojiGrid: { paddingHorizontal: 10, paddingBottom: 150 },
  emojiCell: { width: Math.floor((windowWidth - 20) / 7), height: 50 },
  emoji: { width: 40, height: 40 },
  owlPanel: { height: 310 },
  owlGrid: { paddingHorizontal: 4 },
  owlCell: { width: Math.floor((windowWidth - 8) / 5), height: 79 },
  owl: { width: 64, height: 64 },
});
