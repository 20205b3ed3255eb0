/*
 * Draws one post as a card: a summary on top and four buttons below. A press on the card or its
 * image opens the detail page, while the buttons hand the work to the callbacks of the list
 * screen. The row keeps no state; whether it counts as refreshed is read from the post.
 */
import ArrowUpToLine from 'lucide-react-native/icons/arrow-up-to-line';
import Check from 'lucide-react-native/icons/check';
import Pencil from 'lucide-react-native/icons/pencil';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Trash from 'lucide-react-native/icons/trash';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { EmploymentPost } from '@/app/records/employment';
import { colors, commonStyles, pageMargin } from '@/components/styles';
import { PillButton, Touchable } from '@/components/uiKit';
import { JobSummary } from '../components/JobSummary';

/**
 * The row is memoized, so these callbacks should keep their identity between renders; a fresh
 * function each time would redraw every row. For the same reason a changed post has to arrive as a
 * new object.
 */
interface Props {
  post: EmploymentPost;
  /**
   * Takes no post, because the button leads to the same staff contacts whichever row it is in.
   */
  onTop: () => unknown;
  onEdit: (post: EmploymentPost) => unknown;
  onDelete: (post: EmploymentPost) => unknown;
  onRefresh: (post: EmploymentPost) => unknown;
}

/** One of the user's own posts, with what they can do to it. */
export const MyJobItem = memo(function MyJobItem({ post, onTop, onEdit, onDelete, onRefresh }: Props) {
  const open = () => navigation.push('JobDetail', { _id: post._id, showManagerBtn: false });
  // A `refresh` of exactly 1 gives the quiet look with a check mark. The button stays pressable,
  // and a further press still goes to `onRefresh`.
  const refreshLook =
    post.refresh === 1 ? { quiet: true, text: '已刷新', icon: Check } : { text: '刷新', icon: RefreshCw };
  return (
    <Touchable holdsButtons activeOpacity={1} style={styles.card} onPress={open}>
      <JobSummary post={post} payColor={colors.red} spaceWide={2 * pageMargin} onImagePress={open} />
      <View style={[commonStyles.row, styles.buttons]}>
        <PillButton quiet text="置顶" icon={ArrowUpToLine} onPress={onTop} />
        <PillButton quiet text="编辑" icon={Pencil} onPress={() => onEdit(post)} />
        <PillButton quiet text="删除" icon={Trash} onPress={() => onDelete(post)} />
        <PillButton {...refreshLook} onPress={() => onRefresh(post)} />
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: {
    marginTop: pageMargin,
    marginHorizontal: pageMargin,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  buttons: { justifyContent: 'flex-end', gap: 5, padding: 12 },
});
