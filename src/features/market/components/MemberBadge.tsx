/*
 * Shows what a membership level gives: a small crowned badge, or a price with that badge beside
 * it. `MemberPrice` leaves the badge to `MemberBadge`, which finds its text and colours in one
 * table. A level without an entry there gets no badge, but its price still shows.
 */
import Crown from 'lucide-react-native/icons/crown';
import { StyleSheet, View } from 'react-native';
import { metals } from '@/assets/colors';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import type { Tenths } from '../money';
import { Membership } from '../types';
import { Price } from './Price';

/**
 * The `undefined` in the type makes callers handle a level that has no entry. A new level needs a
 * row here before its badge appears.
 */
const LOOKS: Record<number, { text: string; ink: string; ground: string } | undefined> = {
  [Membership.common]: { text: '普通会员', ink: metals.gold.deep, ground: metals.gold.light },
  [Membership.super]: { text: '超级会员', ink: colors.cream, ground: colors.slate },
};

/** Marks a member price. Nothing shows for a level that has none. */
export function MemberBadge({ level }: { level: number | undefined }) {
  // An undefined level counts as `Membership.none`, which has no entry, so it ends in the early
  // return below.
  const look = LOOKS[level ?? Membership.none];
  if (!look) return null;
  return (
    <View style={[commonStyles.row, styles.badge, { backgroundColor: look.ground }]}>
      <Crown size={9} color={look.ink} fill={look.ink} />
      <Text numberOfLines={1} style={[styles.text, { color: look.ink }]}>
        {look.text}
      </Text>
    </View>
  );
}

/** What members of this level pay, beside or under the usual price. */
export function MemberPrice({ amount, level }: { amount: Tenths; level: number }) {
  return (
    <View style={[commonStyles.row, styles.price]}>
      <Price amount={amount} size={14} color={colors.ink} />
      <MemberBadge level={level} />
    </View>
  );
}

const styles = StyleSheet.create({
  price: { gap: 4 },
  badge: { height: 15, gap: 2, paddingHorizontal: 4, borderRadius: 3 },
  text: { fontSize: 9, lineHeight: 13, fontWeight: '600' },
});
