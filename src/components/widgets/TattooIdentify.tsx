/*
 * Chooses the badges for a user who passes isTattoo, by early returns whose order sets the rank:
 * official, then uncertified, then the guarantee with the craft medals.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';
import { Badge } from '@/assets/badges/Badge';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { craftMedals } from '../approval/userBadges';
import { commonStyles } from '../styles';

interface Props {
  userInfo?: UserInfo;
}

/** The badges after a tattooist's name. */
export const TattooIdentify = memo(function TattooIdentify({ userInfo = {} }: Props) {
  if (!isTattoo(userInfo)) return null;
  if (userInfo.officialAccount) return <BadgeLabel kind="official" style={styles.badge} />;
  // A v of -1 is truthy and goes on to the bao check; 0 or a missing v stops here.
  if (!userInfo.v) return <BadgeLabel kind="uncertified" style={styles.badge} />;
  if (!userInfo.bao) return null;
  return (
    <View style={commonStyles.row}>
      <BadgeLabel kind="guarantee" style={styles.badge} />
      {craftMedals(userInfo).map((metal) => (
        <Badge key={metal} kind={metal} style={styles.badge} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  badge: { marginLeft: 5 },
});
