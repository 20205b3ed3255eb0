/*
 * Draws a post's author with avatar, name, badges and a line from `shopLine`. `canPress` decides
 * whether the avatar and the name are two separate links to the profile or plain views; the rest
 * of the header has no press handler in either case.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { UserInfo } from '@/app/records/user';
import { ApproveBadges } from '../approval/ApproveBadges';
import { colors, commonStyles } from '../styles';
import { Avatar } from '../widgets/Avatar';
import { shopLine } from '../widgets/shopLine';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

interface Props {
  /** Null for an author whose account is gone. */
  userInfo?: UserInfo | null;
  /** Lets the avatar and the name open the profile. */
  canPress?: boolean;
}

/** The author line of a post. */
export function FeedUserHeader({ userInfo: author, canPress }: Props) {
  // Null and undefined both become an empty record, so the reads below need no guards. The name is
  // then left out, and the avatar's label reads 用户的头像.
  const userInfo = author ?? {};
  const openProfile = () => navigation.push('User', { userInfo });
  // Plain views leave the tap to the card around them.
  const Target = canPress ? Touchable : View;
  // Spread into both targets. It stays empty for plain views, so they receive no `onPress` at all.
  const link = canPress ? { onPress: openProfile } : {};

  return (
    <View style={commonStyles.row}>
      <Target {...link} accessibilityLabel={`${userInfo.nickname ?? '用户'}的头像`} style={styles.avatar}>
        <Avatar source={userInfo.avatar} diameter={42} />
      </Target>
      <View style={commonStyles.fill}>
        <View style={commonStyles.row}>
          {userInfo.nickname ? (
            <Target {...link} style={styles.shrinking}>
              <Text numberOfLines={1} style={styles.name}>
                {userInfo.nickname}
              </Text>
            </Target>
          ) : null}
          <ApproveBadges userInfo={userInfo} />
        </View>
        <Text numberOfLines={1} style={styles.subtitle}>
          {shopLine(userInfo)}
        </Text>
      </View>
    </View>
  );
}

/**
 * Children of a row do not shrink by default in React Native. Without `shrinking`, a long name
 * would push the badges aside instead of being cut to its one line.
 */
const styles = StyleSheet.create({
  avatar: { margin: 10 },
  shrinking: { flexShrink: 1 },
  name: { fontSize: 14, color: '#406599' },
  subtitle: { marginTop: 8, fontSize: 12, color: colors.muted },
});
