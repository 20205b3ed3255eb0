/*
 * Holds the glyphs and texts of each tier's perks and shows them in two ways. PerksOverview puts
 * shipping before the tier's own perks in a row of icons, while PricePerks spells out only the
 * tier's own, beside a picture. Both read PERKS, so an edit there shows in both. Titles serve as
 * React keys and must differ within a tier, and from the shipping title.
 */
import BadgePercent from 'lucide-react-native/icons/badge-percent';
import Truck from 'lucide-react-native/icons/truck';
import Zap from 'lucide-react-native/icons/zap';
import { StyleSheet, Text, View } from 'react-native';
import { Circle } from 'react-native-svg';
import { Artwork } from '../../Artwork';
import { colors, metals } from '../../colors';
import { Machine, Sparkles } from '../../guide/parts';
import type { Tier } from './tiers';

const { gold } = metals;

/**
 * Common to both tiers, so it stands outside PERKS; PerksOverview reads only its glyph and title.
 */
const SHIPPING = { icon: Truck, title: '每月包邮', line: '' };

const PERKS = {
  super: [
    { icon: BadgePercent, title: '官方补贴', line: '精选器材由平台补贴，到手就是低价' },
    { icon: Zap, title: '超值秒杀', line: '每场秒杀，都按最低一档的价格结算' },
  ],
  common: [
    { icon: BadgePercent, title: '会员折扣', line: '原价器材与耗材，下单自动打折' },
    { icon: Zap, title: '限时秒杀', line: '每场秒杀都能参加，好价不再错过' },
  ],
};

/** The round ground of a perk's glyph. */
export function PerkIcon({ icon: Glyph, size = 46 }: { icon: typeof Truck; size?: number }) {
  // Half the size as radius makes a circle, and the glyph fills half its width: a size of 46 gives
  // 23 for both.
  return (
    <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
      <Glyph size={size / 2} color={gold.deep} />
    </View>
  );
}

/** All perks at a glance. */
export function PerksOverview({ tier }: { tier: Tier }) {
  // The cells share the width equally, so shipping and two perks take a third each.
  return (
    <View style={styles.overview}>
      {[SHIPPING, ...PERKS[tier]].map(({ icon, title }) => (
        <View key={title} style={styles.cell}>
          <PerkIcon icon={icon} />
          <Text style={styles.caption}>{title}</Text>
        </View>
      ))}
    </View>
  );
}

/** The perks beyond free shipping, in words. */
export function PricePerks({ tier }: { tier: Tier }) {
  // The lines take the width that the 88 wide picture and the gap leave, so long ones wrap instead
  // of pushing it out.
  return (
    <View style={styles.prices}>
      <View style={styles.lines}>
        {PERKS[tier].map(({ title, line }) => (
          <View key={title}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.line}>{line}</Text>
          </View>
        ))}
      </View>
      <Artwork width={88} viewBox="0 0 120 120">
        <Circle cx={60} cy={60} r={56} fill={gold.light} />
        <Machine transform="translate(50 10) rotate(16)" />
        <Sparkles at={[[98, 76, 8]]} color={gold.main} />
      </Artwork>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: gold.light },
  overview: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', gap: 8 },
  caption: { fontSize: 13, color: colors.text },
  prices: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  lines: { flex: 1, gap: 14 },
  title: { fontSize: 15, fontWeight: '600', color: colors.ink },
  line: { marginTop: 3, fontSize: 12, lineHeight: 18, color: colors.muted },
});
