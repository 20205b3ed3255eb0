import { StyleSheet, View } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import type { RouteParams } from '@/app/navigation/routeParams';
import type { UserInfo } from '@/app/records/user';
import { isFan } from '@/app/roles';
import { countInThousands, wholeNumber } from '@/components/countFormat';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { SOFT_WHITE } from './layout';

interface Props {
  user: UserInfo;
  /** Handed on to the follow lists as it came. */
  isMine: RouteParams['User']['isMine'];
}

const IS_NARROW = windowWidth < 360;

function Counter({ count, label }: { count: number | string; label: string }) {
  return (
    <Text style={styles.label}>
      <Text style={styles.count}>{count}</Text>
      {label}
    </Text>
  );
}

export function HeaderCounters({ user, isMine }: Props) {
  const { isForeign } = user;
  const format = isForeign ? countInThousands : wholeNumber;
  const openList = (route: 'FollowingList' | 'FollowerList') =>
    passesLogin() && navigation.push(route, { userId: String(user.userId ?? ''), isMine });

  return (
    <View style={styles.row}>
      <Touchable hitSlop={8} onPress={() => openList('FollowingList')}>
        <Counter count={format(user.following_count)} label=" 关注" />
      </Touchable>
      <Touchable hitSlop={8} onPress={() => openList('FollowerList')}>
        <Counter count={format(user.follower_count)} label={isForeign ? ' 粉丝' : ' 粉丝 '} />
      </Touchable>
      {!isForeign && <Counter count={wholeNumber(user.like)} label=" 获赞 " />}
      {!isForeign && !isFan(user) && <Counter count={wholeNumber(user.hot)} label=" 人气 " />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: IS_NARROW ? 8 : 16, rowGap: 4, marginTop: 4 },
  label: { fontSize: 12, color: SOFT_WHITE },
  count: { fontSize: IS_NARROW ? 15 : 17, fontWeight: 'bold', color: colors.white },
});
