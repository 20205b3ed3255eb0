import { StyleSheet, View } from 'react-native';
import type { UserInfo } from '@/app/records/user';
import { Badge } from '@/assets/badges/Badge';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Text, Touchable } from '@/components/uiKit';
import { ApproveBadgeLinks } from '@/features/user/components/ApproveBadgeLinks';

interface Props {
  user: UserInfo;
  onPress: () => unknown;
}

export function AtTattooerItem({ user, onPress }: Props) {
  return (
    <Touchable holdsButtons style={[commonStyles.row, styles.row]} onPress={onPress}>
      <View>
        <Avatar source={user.avatar} diameter={42} />
        {user.v === 1 && <Badge kind="realName" style={styles.tick} />}
      </View>
      <View style={styles.texts}>
        <View style={commonStyles.row}>
          <Text numberOfLines={1} style={styles.name}>
            {user.nickname}
          </Text>
          <ApproveBadgeLinks userInfo={user} />
        </View>
        {!!user.company?.name && (
          <Text numberOfLines={1} style={styles.shop}>
            {user.company.name}
          </Text>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 12, paddingHorizontal: pageMargin2, paddingVertical: 11 },
  tick: { position: 'absolute', right: -2, bottom: -1 },
  texts: { flex: 1, gap: 3 },
  name: { flexShrink: 1, fontSize: 15, fontWeight: '500', color: colors.ink },
  shop: { fontSize: 12, color: colors.muted },
});
