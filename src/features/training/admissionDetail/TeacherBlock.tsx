/*
 * Shows the teacher of an admission post under a label given by the caller. The row leads to the
 * teacher's profile, and `authorBadge` decides from the teacher's record and the app setting which
 * badge, if any, stands beside the name.
 */
import { StyleSheet, View } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import type { UserInfo } from '@/app/records/user';
import type { AppSetting } from '@/app/store/appState';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { authorBadge } from '@/components/approval/userBadges';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, Avatar, NameLines, Text, Touchable } from '@/components/uiKit';

interface Props {
  label: string;
  teacher: UserInfo;
  /**
   * Only handed on to `authorBadge`. The caller reads it from the app state, and it may be
   * missing.
   */
  setting?: AppSetting;
}

export function TeacherBlock({ label, teacher, setting }: Props) {
  // Here the craft badge goes by the teacher's own trade, whoever looks.
  const badge = authorBadge(teacher, { userInfo: teacher, setting });
  // The badge and the company are both optional: without a badge no label is drawn beside the
  // nickname, and without a company the note is undefined. The label stays outside the
  // `Touchable`, so only the row below it reacts to a press.
  return (
    <View>
      <Text style={styles.label}>{label}</Text>
      <Touchable style={[commonStyles.row, styles.row]} onPress={() => openProfile(teacher.userId)}>
        <Avatar source={teacher.avatar} diameter={34} />
        <NameLines name={teacher.nickname} note={teacher.company?.name}>
          {badge && <BadgeLabel kind={badge} style={styles.badge} />}
        </NameLines>
        <Arrow />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 10, fontSize: 14, color: colors.muted },
  row: { height: 64, gap: 10, paddingHorizontal: 12, borderRadius: 8, backgroundColor: colors.ground },
  badge: { marginLeft: 5 },
});
