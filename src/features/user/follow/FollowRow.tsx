/*
 * Shows a user with name, badges and shop, and lets the viewer follow or unfollow them. The parent
 * owns `isFollowing`: a tap asks the server through `changeFollow`, and only on success does
 * `onFollowChange` tell the parent the new state. The row then changes when it is rendered again
 * with that value. Closed accounts answer every tap on the profile area or the button with a
 * message instead.
 */
import { StyleSheet, View } from 'react-native';
import { sameId } from '@/app/records/common';
import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';
import { useOwnerInfo } from '@/app/store/useAppState';
import { toast } from '@/app/toast';
import { Badge } from '@/assets/badges/Badge';
import { useOneAtATime } from '@/components/hooks';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Text, Touchable } from '@/components/uiKit';
import { openProfile } from '@/features/feed/actions/open';
import { ApproveBadgeLinks } from '../components/ApproveBadgeLinks';
import { changeFollow } from './changeFollow';
import { FollowButton } from './FollowButton';

interface Props {
  /**
   * When absent it becomes an empty object, so the row still renders, but without an id it has no
   * follow button.
   */
  user?: UserInfo;
  isFollowing: boolean;
  avatarSize?: number;
  /** Marks the avatar of a real-name approved user. */
  showTick?: boolean;
  /** The server has accepted this state. */
  onFollowChange: (isFollowing: boolean) => unknown;
}

/** A user in a list, with a button to follow them. */
export function FollowRow({ user = {}, isFollowing, avatarSize = 42, showTick, onFollowChange }: Props) {
  const viewer = useOwnerInfo();

  // Wraps an action in a press handler. The closed-account check runs at the tap, before a profile
  // is opened or a request is sent.
  const unlessClosed = (action: () => unknown) => () =>
    user.cancel === 1 ? toast('账号已注销', { succ: false }) : action();

  const toggleFollow = useOneAtATime(async () => {
    // A falsy result ends here, so neither the success message nor the parent's update follows and
    // the row keeps its old state.
    if (!(await changeFollow(user.userId, !isFollowing))) return;
    // `isFollowing` is still the value from before the request: if it was true, the user has just
    // been unfollowed and the text is 取消关注！.
    toast(isFollowing ? '取消关注！' : '关注成功！');
    onFollowChange(!isFollowing);
  });

  // Viewers get no follow button beside themselves; `sameId` makes that comparison. The tick needs
  // both `showTick` and `v` equal to 1.
  return (
    <View style={[commonStyles.row, styles.row]}>
      <Touchable
        holdsButtons
        style={[commonStyles.row, commonStyles.fill]}
        onPress={unlessClosed(() => openProfile(user.userId))}
      >
        <View>
          <Avatar diameter={avatarSize} source={user.avatar} />
          {showTick && user.v === 1 && <Badge kind="realName" style={styles.tick} />}
        </View>
        <View style={styles.names}>
          <View style={commonStyles.row}>
            <Text numberOfLines={1} style={styles.nickname}>
              {user.nickname}
            </Text>
            <ApproveBadgeLinks userInfo={user} />
          </View>
          <Text numberOfLines={1} style={styles.identity}>
            {isTattoo(user) ? user.company?.name : '爱好者'}
          </Text>
        </View>
      </Touchable>
      {user.userId !== undefined && !sameId(user.userId, viewer.userId) && (
        <FollowButton isFollowing={isFollowing} onPress={unlessClosed(toggleFollow)} />
      )}
    </View>
  );
}

/**
 * The nickname may shrink and stops at 150, which leaves room for the badges beside it. `tick` is
 * placed absolutely, so it overlaps the avatar's corner without taking space.
 */
const styles = StyleSheet.create({
  row: {
    marginHorizontal: pageMargin2,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  tick: { position: 'absolute', right: -2, bottom: -1 },
  names: { flex: 1, marginHorizontal: 12, gap: 4 },
  nickname: { flexShrink: 1, maxWidth: 150, fontSize: 15, fontWeight: 'bold', color: colors.ink },
  identity: { fontSize: 12, color: colors.muted },
});
