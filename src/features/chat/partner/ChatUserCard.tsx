/*
 * Draws the chat partner's card: a pressable area with avatar and name, and a follow button beside
 * it. It keeps no state; both presses go to the caller's handlers, and the button follows
 * `userInfo.isFollowed`. Only a tattooist gets a badge, and which one depends partly on who is
 * looking.
 */
import { StyleSheet, View } from 'react-native';
import { standingOf } from '@/app/navigation/reportUser';
import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';
import { BadgeLabel, type BadgeLabelKind } from '@/assets/badges/BadgeLabel';
import { FollowButton } from '@/components/follow/FollowButton';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, NameLines, Touchable } from '@/components/uiKit';

interface Props {
  userInfo: UserInfo;
  ownerInfo: UserInfo;
  onOpenProfile: () => unknown;
  onFollow: () => unknown;
}

/**
 * The first match wins, so without `v` the other marks count for nothing. With `v` and
 * `handicraft_v` but no `bao`, a tattooist sees `craftPill` and any other viewer `realNamePill`.
 */
function badgeOf({ v, bao, handicraft_v }: UserInfo, viewer: UserInfo): BadgeLabelKind {
  if (!v) return 'uncertifiedPill';
  if (bao) return 'guaranteePill';
  return isTattoo(viewer) && handicraft_v ? 'craftPill' : 'realNamePill';
}

export function ChatUserCard({ userInfo, ownerInfo, onOpenProfile, onFollow }: Props) {
  return (
    <View style={[commonStyles.row, styles.card]}>
      <Touchable style={[commonStyles.row, styles.person]} onPress={onOpenProfile}>
        <Avatar diameter={56} source={userInfo.avatar} />
        <NameLines name={userInfo.nickname} note={standingOf(userInfo)}>
          {isTattoo(userInfo) && (
            <BadgeLabel kind={badgeOf(userInfo, ownerInfo)} height={16} style={styles.badge} />
          )}
        </NameLines>
      </Touchable>
      <FollowButton isFollowing={!!userInfo.isFollowed} followText="+ 关注" onPress={onFollow} />
    </View>
  );
}

/**
 * `person` takes the width that is left, which keeps the follow button at the card's far edge.
 */
const styles = StyleSheet.create({
  card: { gap: 10, padding: pageMargin2, backgroundColor: colors.white },
  person: { flex: 1, gap: 12 },
  badge: { marginLeft: 6 },
});
