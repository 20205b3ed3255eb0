/*
 * Shows a video's cover with a play mark over it. It handles no press itself, so a touch is left
 * to whatever encloses it.
 */
import { StyleSheet, View } from 'react-native';
import { PlayMark } from '@/assets/feed/PlayMark';
import { colors, commonStyles } from '@/components/styles';
import { NetImage } from '@/components/uiKit';
import { videoCoverSize } from './pictureLayouts';

interface Props {
  cover?: string;
  /** Smaller, and indented under the author's name. */
  isFocusView?: boolean;
}

export function FeedVideoCover({ cover, isFocusView }: Props) {
  // Frame and cover share this size. The cover is absolute and so leaves the centre of the frame
  // to the mark.
  const size = videoCoverSize(cover, isFocusView);
  return (
    <View style={[commonStyles.center, styles.frame, size, isFocusView && styles.indented]}>
      <NetImage source={cover} style={[styles.cover, size]} />
      <PlayMark />
    </View>
  );
}

/**
 * `indented` comes last in the style list, so its 65 replaces the 14.
 */
const styles = StyleSheet.create({
  frame: {
    marginTop: 10,
    marginLeft: 14,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.slate,
  },
  indented: { marginLeft: 65 },
  cover: { position: 'absolute' },
});
