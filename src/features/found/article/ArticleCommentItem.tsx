import { memo } from 'react';
import { View } from 'react-native';
import { CommentBlock } from '@/features/feed/comments/CommentBlock';
import {
  commentRowStyles,
  ownRecordProps,
  repliesProps,
  type CommentRowProps,
} from '@/features/feed/comments/CommentItem';
import { CommentReplies } from '@/features/feed/comments/CommentReplies';

/** A comment on an official article, with all its replies. */
export const ArticleCommentItem = memo(function ArticleCommentItem(row: CommentRowProps) {
  return (
    <View style={commentRowStyles.row}>
      <CommentBlock {...ownRecordProps(row)} showPictures={false} showReply={false} />
      <CommentReplies {...repliesProps(row)} plain />
    </View>
  );
});
