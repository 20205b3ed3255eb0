import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ApproveBadgeIcon } from './ApproveBadgeIcon';
import { CommentBlock } from './CommentBlock';
import { commentRowStyles, ownRecordProps, type CommentRowProps } from './CommentItem';

interface Props extends CommentRowProps {
  showReply?: boolean;
  /** Replaces the row's frame. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A row of the comment detail: the comment itself, or one of its replies. */
export const CommentReplyItem = memo(function CommentReplyItem({ showReply, containerStyle, ...row }: Props) {
  return (
    <CommentBlock
      {...ownRecordProps(row)}
      answeredIn="text"
      showReply={showReply}
      badges={<ApproveBadgeIcon userInfo={row.data.userInfo} />}
      style={containerStyle ?? commentRowStyles.row}
    />
  );
});
