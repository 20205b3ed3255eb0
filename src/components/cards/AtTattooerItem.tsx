/*
 * Draws a user as a row with avatar, nickname, company name and approval badges, and leaves the
 * meaning of a tap to the caller's `onPress`.
 */
import { StyleSheet } from 'react-native';
import type { UserInfo } from '@/app/records/user';
import { ApproveBadgeLinks } from '../approval/ApproveBadgeLinks';
import { commonStyles, pageMargin2 } from '../styles';
import { NameLines } from '../widgets/NameLines';
import { TickedAvatar } from '../widgets/TickedAvatar';
import { Touchable } from '../widgets/Touchable';

interface Props {
  user: UserInfo;
  onPress: () => unknown;
}

export function AtTattooerItem({ user, onPress }: Props) {
  // The tick needs `v` to be exactly 1; a missing `v` leaves the avatar without it. A user without
  // a company simply passes no note.
  return (
    <Touchable holdsButtons style={[commonStyles.row, styles.row]} onPress={onPress}>
      <TickedAvatar source={user.avatar} diameter={42} ticked={user.v === 1} />
      <NameLines name={user.nickname} note={user.company?.name}>
        <ApproveBadgeLinks userInfo={user} />
      </NameLines>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 12, paddingHorizontal: pageMargin2, paddingVertical: 11 },
});
