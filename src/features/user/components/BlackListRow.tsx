/*
 * Shows one blocked user with a button to remove them; a tap on the person opens their profile.
 */
import { StyleSheet, View } from 'react-native';
import type { BlackListItem } from '@/app/api/users';
import { openProfile } from '@/app/navigation/openProfile';
import { isTattoo } from '@/app/roles';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, NameLines, PillButton, Touchable } from '@/components/uiKit';

interface Props {
  item: BlackListItem;
  /**
   * The row only reports the tap and hands back the whole item. It stays on screen until the
   * parent renders the list without it.
   */
  onRemove(item: BlackListItem): unknown;
}

export function BlackListRow({ item, onRemove }: Props) {
  // An item may lack `userInfo`; the empty object keeps the row rendering, with name, avatar and
  // id undefined.
  const { userId, nickname, avatar } = item.userInfo ?? {};
  return (
    <View style={[commonStyles.row, styles.row]}>
      <Touchable style={[commonStyles.row, styles.person]} onPress={() => openProfile(userId)}>
        <Avatar diameter={40} source={avatar} />
        <NameLines name={nickname} note={isTattoo(item) ? '纹身师' : undefined} />
      </Touchable>
      <PillButton text="移除" outlined color={colors.secondary} onPress={() => onRemove(item)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: pageMargin2, paddingVertical: 12, backgroundColor: colors.white },
  person: { flex: 1, gap: 12, marginRight: 12 },
});
