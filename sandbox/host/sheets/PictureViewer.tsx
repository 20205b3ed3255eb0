/*
 * Shows one picture of a list at a time inside ViewerFrame, with arrows to its neighbours and an
 * optional delete button. The current index is local state that only the arrows change.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Trash from 'lucide-react-native/icons/trash';
import { useState } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import { ViewerFrame } from './ViewerFrame';

interface Props {
  urls: string[];
  /**
   * Counts from zero and only seeds the state, so a later change does not move an open viewer.
   */
  firstIndex: number;
  /** Adds a delete button. */
  onDelete?: (index: number) => void;
  onClose(): void;
}

export function PictureViewer({ urls, firstIndex, onDelete, onClose }: Props) {
  const [index, setIndex] = useState(firstIndex);
  // Targets outside the list are dropped: the first picture has no left arrow, the last no right
  // one, and a single picture neither.
  const arrows = [
    { label: '上一张', target: index - 1, Icon: ChevronLeft, side: styles.left },
    { label: '下一张', target: index + 1, Icon: ChevronRight, side: styles.right },
  ].filter(({ target }) => target >= 0 && target < urls.length);

  return (
    <ViewerFrame label="图片预览" title={`${index + 1} / ${urls.length}`} onClose={onClose}>
      <Image source={{ uri: urls[index] }} resizeMode="contain" style={StyleSheet.absoluteFill} />
      {arrows.map(({ label, target, Icon, side }) => (
        <Pressable
          key={label}
          accessibilityRole="button"
          accessibilityLabel={label}
          style={[styles.arrow, side]}
          onPress={() => setIndex(target)}
        >
          <Icon size={24} color="#ffffff" />
        </Pressable>
      ))}
      {onDelete && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="删除这张图片"
          style={[styles.arrow, styles.delete]}
          onPress={() => {
            // Closing comes first, so the viewer is asked to go before the callback can shorten
            // the list. The index is fixed by this render, so closing does not alter it.
            onClose();
            onDelete(index);
          }}
        >
          <Trash size={24} color="#ffffff" />
        </Pressable>
      )}
    </ViewerFrame>
  );
}

const styles = StyleSheet.create({
  arrow: { position: 'absolute', padding: 8, borderRadius: 20, backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  delete: { right: 10, bottom: 0 },
  left: { left: 10 },
  right: { right: 10 },
});
