/*
 * Shows at most one badge after a user's name, as a plain label that can't be pressed.
 */
import { StyleSheet } from 'react-native';
import type { UserInfo } from '@/app/records/user';
import { useAppState } from '@/app/store/useAppState';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { authorBadge } from './userBadges';

interface Props {
  userInfo?: UserInfo;
}

/** The highest badge of a user, to follow their name. */
export function ApproveBadges({ userInfo }: Props) {
  // The choice depends on the app state as well as the user, so it is made in the selector.
  // Without a user it yields undefined.
  const badge = useAppState((app) => userInfo && authorBadge(userInfo, app));
  return badge ? <BadgeLabel kind={badge} style={styles.badge} /> : null;
}

const styles = StyleSheet.create({
  badge: { marginHorizontal: 5 },
});
