import { StyleSheet, View } from 'react-native';
import type { BlackListItem } from '@/app/api/users';
import { isTattoo } from '@/app/roles';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Text, TextButton, Touchable } from '@/components/uiKit';
import { openProfile } from '@/features/feed/actions/open';

interface Props {
  item: BlackListItem;
  onRemove(item: BlackListItem): unknown;
}

export function BlackListRow({ item, onRemove }: Props) {
  const { userId, nickname, avatar } = item.userInfo ?? {};
  return (
    <View style={[commonStyles.row, styles.row]}>
      <Touchable style={[commonStyles.row, commonStyles.fill]} onPress={() => openProfile(userId)}>
        <Avatar diameter={40} source={avatar} />
        <View style={styles.names}>
          <Text numberOfLines={1} style={styles.nickname}>
            {nickname}
          </Text>
          {isTattoo(item) && <Text style={styles.kind}>纹身师</Text>}
        </View>
      </Touchable>
      <TextButton text="移除" style={styles.remove} onPress={() => onRemove(item)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: pageMargin2, paddingVertical: 12, backgroundColor: colors.white },
  names: { flex: 1, marginHorizontal: 12, gap: 3 },
  nickname: { fontSize: 15, color: colors.ink },
  kind: { fontSize: 12, color: colors.muted },
  remove: {
    width: 60,
    height: 28,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: '#ddd',
    fontSize: 13,
    color: colors.text,
  },
});
