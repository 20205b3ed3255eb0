/*
 * Shows one comment of the thread inside the shared frame, adding a badge for a judge and, where
 * present, a picture and a voice message. Pressing the frame hands the whole comment to the
 * parent, while pressing the picture opens the viewer instead.
 */
import { StyleSheet } from 'react-native';
import { showImageViewer } from '@/app/host/ImagePreview';
import { isOne } from '@/app/records/common';
import { HonourBadge } from '@/assets/workVote/marks';
import { NetImage, Touchable } from '@/components/uiKit';
import { CommentFrame } from '../components/CommentFrame';
import type { WorkVoteGradeComment } from '../types';
import { AudioView } from './AudioView';

interface Props {
  data: WorkVoteGradeComment;
  onCommentContentPress: (comment: WorkVoteGradeComment) => unknown;
}

export function CommentCard({ data, onCommentContentPress }: Props) {
  // A missing picture list becomes an empty one, so reading its first entry below yields undefined
  // and no picture is drawn.
  const { isJudge, image_urls: imageUrls = [], audio_url, duration } = data;
  return (
    <CommentFrame
      comment={data}
      badge={isOne(isJudge) && <HonourBadge />}
      onPress={() => onCommentContentPress(data)}
    >
      {!!imageUrls[0] && (
        <Touchable accessibilityLabel="查看图片" onPress={() => showImageViewer({ imageUrls, index: 0 })}>
          <NetImage source={imageUrls[0]} style={styles.picture} />
        </Touchable>
      )}
      {!!audio_url && <AudioView auidoUrl={audio_url} duration={duration} />}
    </CommentFrame>
  );
}

const styles = StyleSheet.create({
  picture: { width: 150, borderRadius: 6 },
});
