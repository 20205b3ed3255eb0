/*
 * Builds a membership card on TierGround, with the crest pinned at the upper right and the
 * caller's children in a row at the bottom. MemberStateCard reuses that card and supplies the row
 * itself, a tick or a lock with a text to match, chosen by `isOpen`. Text colours come from TIERS.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Lock from 'lucide-react-native/icons/lock';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Crest } from './Crest';
import { TierGround } from './TierGround';
import { TIERS, type Tier } from './tiers';

interface Props {
  tier: Tier;
  /** The last line. */
  children: ReactNode;
}

/**
 * A tier added to TIERS needs an entry here too, or the lookup by `tier` fails strict type checks.
 */
const PERKS = { super: '每月包邮 · 官方补贴 · 专属秒杀', common: '每月包邮 · 会员折扣 · 秒杀资格' };

/** A membership as a card, as wide as its parent. */
export function MemberCard({ tier, children }: Props) {
  const { name, ink, softInk } = TIERS[tier];
  return (
    <TierGround tier={tier} style={styles.card}>
      <Crest tier={tier} size={60} style={styles.crest} />
      <Text style={[styles.name, { color: ink }]}>{name}</Text>
      <Text style={[styles.perks, { color: softInk }]}>{PERKS[tier]}</Text>
      <View style={styles.foot}>{children}</View>
    </TierGround>
  );
}

/** The card in its opened or its closed form. */
export function MemberStateCard({ tier, isOpen }: { tier: Tier; isOpen: boolean }) {
  const { ink } = TIERS[tier];
  const Glyph = isOpen ? CircleCheck : Lock;
  return (
    <MemberCard tier={tier}>
      <Glyph size={16} color={ink} />
      <Text style={[styles.state, { color: ink }]}>{isOpen ? '会员权益已生效' : '会员权益待解锁'}</Text>
    </MemberCard>
  );
}

/**
 * The foot's automatic top margin takes up what is left of the fixed height, which keeps the row
 * at the bottom.
 */
const styles = StyleSheet.create({
  card: { height: 160, padding: 20, borderRadius: 14 },
  crest: { position: 'absolute', top: 24, right: 20 },
  name: { fontSize: 26, fontWeight: '700', letterSpacing: 2 },
  perks: { marginTop: 6, fontSize: 12 },
  foot: { marginTop: 'auto', flexDirection: 'row', alignItems: 'center', gap: 5 },
  state: { fontSize: 13, fontWeight: '600' },
});
