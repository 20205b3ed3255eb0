import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { UserInfo } from '@/app/records/user';
import { isGM, isTattoo } from '@/app/roles';
import { useAppState } from '@/app/store/useAppState';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, Text, Touchable } from '@/components/uiKit';
import { authorBadge } from '@/components/widgets/userBadges';
import { openProfile } from '@/features/feed/actions/open';
import { maskName } from '../maskName';

interface Props {
  userInfo: UserInfo;
  hideName?: boolean;
  style?: StyleProp<ViewStyle>;
}

function secondLine(poster: UserInfo) {
  if (poster.company) return poster.company.name;
  return isTattoo(poster) ? '' : '爱好者';
}

/** The poster of an employment post. Only administrators get from it to the profile. */
export function JobUserHeader({ userInfo, hideName, style }: Props) {
  const app = useAppState();
  const badge = authorBadge(userInfo, app);
  const avatar = <Avatar source={userInfo.avatar} diameter={42} />;
  return (
    <View style={[commonStyles.row, style]}>
      {isGM(app.userInfo) ? (
        <Touchable accessibilityLabel="查看发布者主页" onPress={() => openProfile(userInfo.userId)}>
          {avatar}
        </Touchable>
      ) : (
        avatar
      )}
      <View style={styles.texts}>
        <View style={[commonStyles.row, styles.firstLine]}>
          <Text numberOfLines={1} style={styles.name}>
            {hideName ? maskName(userInfo.nickname) : userInfo.nickname}
          </Text>
          {badge && <BadgeLabel kind={badge} />}
        </View>
        <Text numberOfLines={1} style={styles.secondLine}>
          {secondLine(userInfo)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 4, marginHorizontal: 10 },
  firstLine: { gap: 5 },
  name: { flexShrink: 1, fontSize: 15, fontWeight: '600', color: colors.ink },
  secondLine: { fontSize: 12, color: colors.muted },
});
