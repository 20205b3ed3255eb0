/*
 * Shows a shop member's role as a small tinted label. The role's number selects a row with the
 * text and two colours, and a number without a row shows nothing.
 */
import { StyleSheet, Text } from 'react-native';

import { CompanyRole } from '@/app/records/company';
import { colors, metals } from '../colors';

/**
 * Shared by two keys below, so that a role of 0 looks the same as a tattooist.
 */
const TATTOOIST = { text: '纹身师', color: colors.secondary, backgroundColor: colors.line };

const LOOKS: Record<number, { text: string; color: string; backgroundColor: string }> = {
  0: TATTOOIST,
  [CompanyRole.tattooist]: TATTOOIST,
  [CompanyRole.owner]: { text: '主理人', color: metals.gold.deep, backgroundColor: metals.gold.light },
  [CompanyRole.manager]: { text: '店经理', color: colors.accentDeep, backgroundColor: colors.accentPale },
  [CompanyRole.partTime]: {
    text: '兼职纹身师',
    color: metals.silver.deep,
    backgroundColor: metals.silver.light,
  },
};

/** A member's role in a shop. */
export function RoleBadge({ role = 0 }: { role?: number }) {
  // An omitted role counts as 0 and gives the tattooist's badge. The table's type promises a row
  // for every number, so the compiler won't ask for the check that follows.
  const look = LOOKS[role];
  if (!look) return null;
  // What remains after the text is just the two colours, which go straight into the style.
  const { text, ...tint } = look;
  return (
    <Text allowFontScaling={false} numberOfLines={1} style={[styles.badge, tint]}>
      {text}
    </Text>
  );
}

/**
 * The radius of 8 is half the line height of 16, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  badge: {
    flexShrink: 0,
    paddingHorizontal: 6,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    fontWeight: '600',
  },
});
