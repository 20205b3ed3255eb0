import { StyleSheet } from 'react-native';
import type { UserInfo } from '@/app/records/user';
import { Badge } from '@/assets/badges/Badge';
import { craftMedals } from '@/components/approval/userBadges';

interface Props {
  userInfo?: UserInfo;
}

/** The user's highest badge, as an icon that takes no tap. */
export function ApproveBadgeIcon({ userInfo }: Props) {
  if (!userInfo) return null;
  if (userInfo.bao) return <Badge kind="guarantee" size={17} style={styles.badge} />;
  const [medal] = craftMedals(userInfo);
  if (!medal && !userInfo.v) return null;
  return <Badge kind={medal ?? 'realName'} style={[styles.badge, styles.narrow]} />;
}

const styles = StyleSheet.create({
  badge: { marginLeft: 5 },
  narrow: { width: 14, height: 16 },
});
