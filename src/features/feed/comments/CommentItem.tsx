import Flame from 'lucide-react-native/icons/flame';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Comment } from '@/app/records/comment';
import { isGM } from '@/app/roles';
import { useOwnerInfo } from '@/app/store/useAppState';
import { ApproveBadgeLinks } from '@/components/approval/ApproveBadgeLinks';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { CommentBlock } from './CommentBlock';
import { NO_INDEX, type CommentRecord } from './commentList';
import { CommentReplies } from './CommentReplies';

/** What every kind of comment row is given. Keep the handlers stable: a row redraws when any of these changes. */
export interface CommentRowProps {
  index: number;
  data: Comment;
  likeCommit: (index: number) => unknown;
  onCommentItemPress?: (index: number, record: CommentRecord) => unknown;
  /** `subIndex` is the held reply's position, or -1 for the row's own record. */
  onCommentItemLongPress?: (index: number, record: CommentRecord, subIndex: number) => unknown;
}

interface Props extends CommentRowProps {
  showHotCommitDialog: (index: number) => unknown;
}

/** The properties that tie a `CommentBlock` to the row's own record. */
export const ownRecordProps = ({ index, data, ...row }: CommentRowProps) => ({
  data,
  onLike: () => row.likeCommit(index),
  onPress: () => row.onCommentItemPress?.(index, data),
  onLongPress: () => row.onCommentItemLongPress?.(index, data, NO_INDEX),
});

/** The same for the `CommentReplies` under it. */
export const repliesProps = ({ index, data, ...row }: CommentRowProps) => ({
  comment: data,
  onPress: (reply: CommentRecord) => row.onCommentItemPress?.(index, reply),
  onLongPress: (reply: CommentRecord, subIndex: number) =>
    row.onCommentItemLongPress?.(index, reply, subIndex),
});

function HotControl({ isHot, onPress }: { isHot: boolean; onPress: () => unknown }) {
  if (!isGM(useOwnerInfo())) return null;
  const color = isHot ? colors.accent : colors.muted;
  return (
    <Touchable hitSlop={8} style={[commonStyles.row, styles.hot, { borderColor: color }]} onPress={onPress}>
      <Flame size={11} color={color} fill={isHot ? color : 'none'} />
      <Text style={[styles.hotText, { color }]}>{isHot ? '取消热评' : '设为热评'}</Text>
    </Touchable>
  );
}

/** A comment of a post's detail, with its first replies. */
export const CommentItem = memo(function CommentItem({ showHotCommitDialog, ...row }: Props) {
  const { index, data } = row;
  return (
    <View style={commentRowStyles.row}>
      <CommentBlock
        {...ownRecordProps(row)}
        showTick
        badges={<ApproveBadgeLinks userInfo={data.userInfo} />}
        control={<HotControl isHot={Boolean(data.recommend)} onPress={() => showHotCommitDialog(index)} />}
      />
      <CommentReplies {...repliesProps(row)} />
    </View>
  );
});

export const commentRowStyles = StyleSheet.create({
  row: {
    marginHorizontal: pageMargin2,
    paddingVertical: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
});

const styles = StyleSheet.create({
  hot: { height: 20, paddingHorizontal: 7, borderWidth: StyleSheet.hairlineWidth, borderRadius: 10 },
  hotText: { marginLeft: 2, fontSize: 10 },
});
