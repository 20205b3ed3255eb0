/*
 * Draws a poster's avatar, name, badge and a second line. Two users meet here: the prop is the
 * poster, while the store holds the viewer, whose role decides whether the avatar can be tapped.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import type { UserInfo } from '@/app/records/user';
import { isGM, isTattoo } from '@/app/roles';
import { useAppState } from '@/app/store/useAppState';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { authorBadge } from '@/components/approval/userBadges';
import { commonStyles } from '@/components/styles';
import { Avatar, NameLines, Touchable } from '@/components/uiKit';
import { maskName } from '../maskName';

interface Props {
  userInfo: UserInfo;
  /**
   * Masks the name only; avatar and badge stay as they are.
   */
  hideName?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The poster of a job wish as the header shows them. */
export const asJobSeeker = (poster: UserInfo): UserInfo => ({ ...poster, company: { name: '求职中' } });

/**
 * A company wins over the role, which is how `asJobSeeker` gets its label shown here. Without a
 * company, a tattooist has an empty line and others read as enthusiasts.
 */
function secondLine(poster: UserInfo) {
  if (poster.company) return poster.company.name;
  return isTattoo(poster) ? '' : '爱好者';
}

/** The poster of an employment post. Only administrators get from it to the profile. */
export function JobUserHeader({ userInfo, hideName, style }: Props) {
  const app = useAppState();
  // Depends on the app state as well as the poster; without a badge the name stands alone.
  const badge = authorBadge(userInfo, app);
  const avatar = <Avatar source={userInfo.avatar} diameter={42} />;
  return (
    <View style={[commonStyles.row, styles.row, style]}>
      {isGM(app.userInfo) ? (
        <Touchable accessibilityLabel="查看发布者主页" onPress={() => openProfile(userInfo.userId)}>
          {avatar}
        </Touchable>
      ) : (
        avatar
      )}
      <NameLines
        name={hideName ? maskName(userInfo.nickname) : userInfo.nickname}
        note={secondLine(userInfo)}
      >
        {badge && <BadgeLabel kind={badge} style={styles.badge} />}
      </NameLines>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 10, paddingRight: 10 },
  badge: { marginLeft: 5 },
});
