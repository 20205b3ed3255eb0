/*
 * Lists the followers of the viewer or of another user, and tells a visitor when the list ends
 * because of the limit.
 */
import Lock from 'lucide-react-native/icons/lock';
import { StyleSheet, View } from 'react-native';
import { getMineFollowersAPI, getOtherFollowersAPI } from '@/app/api/following';
import { FollowListScreen } from '@/components/follow/FollowListScreen';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';

/** The server shows a visitor no more followers than this. */
const GUEST_LIMIT = 100;

export class FollowerListScreen extends FollowListScreen<'FollowerList'> {
  override getHeaderProps() {
    return { title: '粉丝' };
  }

  /**
   * `isMine` decides which request is made; `userId` is used only for someone else's list.
   */
  override getDataByApi(_isMore: boolean, index: number) {
    const { userId, isMine } = this.navigationParams;
    return isMine ? getMineFollowersAPI(index) : getOtherFollowersAPI(userId, index);
  }

  /**
   * The notice appears once nothing more can be loaded, the list has reached the limit and it is
   * not the viewer's own. A visitor who has loaded 100 followers sees it, while with 99, or in
   * one's own list, the usual footer stays. The constant only chooses the footer and does not cut
   * the list.
   */
  override renderListFooter() {
    const { list, hasMore } = this.state;
    if (hasMore || list.length < GUEST_LIMIT || this.navigationParams.isMine) return super.renderListFooter();
    return (
      <View style={[commonStyles.row, styles.notice]}>
        <Lock size={13} color={colors.muted} />
        <Text style={styles.noticeText}>无权限查看更多粉丝</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  notice: { height: 60, justifyContent: 'center', gap: 5 },
  noticeText: { fontSize: 12, color: colors.muted },
});
