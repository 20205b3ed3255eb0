/*
 * Draws one team member as a row with avatar, name, identity tag and shop line, leaving room at
 * the right for whatever control the caller passes as children. It holds no state and handles no
 * presses itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Clerk } from '@/app/api/companyTeam';
import { CompanyRole } from '@/app/records/company';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Text } from '@/components/uiKit';
import { identityTag } from './teamRules';

interface Props {
  member: Clerk;
  shopName?: string;
  /** The control at the right. */
  children?: ReactNode;
}

/**
 * The tag needs no condition, since `identityTag` falls back to `uncertifiedPill` when no
 * certification applies.
 */
export function TeamMemberRow({ member, shopName = '', children }: Props) {
  // Changes both the wording and the colour of the shop line. For a shop named A, a manager reads
  // "A | 店经理" in blue; every other role, the owner included, reads just "A" in grey.
  const isManager = member.companyRole === CompanyRole.manager;
  return (
    <View style={[commonStyles.row, styles.row]}>
      <Avatar source={member.avatar} diameter={44} />
      <View style={styles.lines}>
        <View style={[commonStyles.row, styles.name]}>
          <Text numberOfLines={1} style={styles.nickname}>
            {member.nickname}
          </Text>
          <BadgeLabel kind={identityTag(member)} height={16} />
        </View>
        <Text numberOfLines={1} style={[styles.shop, isManager && styles.manager]}>
          {isManager ? `${shopName} | 店经理` : shopName}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 12, paddingHorizontal: pageMargin2, paddingVertical: 12 },
  lines: { flex: 1, gap: 4 },
  name: { gap: 6 },
  nickname: { flexShrink: 1, fontSize: 15, fontWeight: '600', color: colors.ink },
  shop: { fontSize: 12, color: colors.muted },
  manager: { color: colors.blue },
});
