/*
 * Picks the badges that follow a user's name by checks that each end the choice, from the official
 * label down to the guarantee and medals.
 */
import { StyleSheet } from 'react-native';
import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';
import { Badge } from '@/assets/badges/Badge';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { Touchable } from '../widgets/Touchable';
import { explainBadge } from './explainBadge';
import { craftMedals } from './userBadges';

interface Props {
  userInfo?: UserInfo;
}

/** The badges that follow a user's name. The guarantee and the medals open their explanations. */
export function ApproveBadgeLinks({ userInfo }: Props) {
  if (!userInfo) return null;
  // This comes first, so an official account shows its one label and neither guarantee nor medals.
  if (userInfo.officialAccount) return <BadgeLabel kind="official" style={styles.badge} />;
  // Without `v` the guarantee and medals are skipped, even if `bao` is set; a tattooist gets the
  // uncertified label and others get nothing.
  if (!userInfo.v) return isTattoo(userInfo) ? <BadgeLabel kind="uncertified" style={styles.badge} /> : null;
  return (
    <>
      {userInfo.bao ? (
        <Touchable style={styles.badge} onPress={() => explainBadge('guarantee')}>
          <BadgeLabel kind="guarantee" />
        </Touchable>
      ) : null}
      {craftMedals(userInfo).map((medal) => (
        <Touchable key={medal} style={styles.badge} onPress={() => explainBadge(medal)}>
          <Badge kind={medal} />
        </Touchable>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  badge: { marginLeft: 5 },
});
