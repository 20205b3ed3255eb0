/*
 * Draws two stateless pieces of a perks page: the card that promises a year's saving in the
 * colours of its tier, and the monthly coupons as a paper ticket. Both numbers are optional and
 * fall back to 0, so the pieces can be shown before a reply has come. The only press, on the
 * comparison button, is passed up to the owner.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import { metals } from '@/assets/colors';
import { Crest } from '@/assets/market/membership/Crest';
import { TierGround } from '@/assets/market/membership/TierGround';
import { TIERS, type Tier } from '@/assets/market/membership/tiers';
import { colors, commonStyles } from '@/components/styles';
import { PillButton, Text } from '@/components/uiKit';

/**
 * Both the ticket's markup and the styles at the end of the module use this, and the styles are
 * built on load, so it must be declared above them. The ticket is gold for either tier.
 */
const { gold } = metals;

/**
 * `saveMoney` is in yuan for a whole year, as the unit printed after it says.
 */
interface SavingProps {
  tier: Tier;
  saveMoney?: number;
  onCompare: () => unknown;
}

export function SavingCard({ tier, saveMoney = 0, onCompare }: SavingProps) {
  const { name, ink, softInk } = TIERS[tier];
  // The amount is a text nested in the sentence, so it flows and wraps with the words despite its
  // larger size. `promise` may shrink, which makes a long sentence wrap instead of pushing the
  // button out of the row.
  return (
    <TierGround tier={tier} style={styles.saving}>
      <View style={[commonStyles.row, styles.spread]}>
        <View>
          <Text style={[styles.shop, { color: ink }]}>Quorlin 器材商城</Text>
          <Text style={[styles.small, { color: softInk }]}>认证纹身师专享，免费开通</Text>
        </View>
        <Crest tier={tier} size={54} />
      </View>
      <View style={[commonStyles.row, styles.spread]}>
        <Text style={[styles.promise, { color: ink }]}>
          {`开通${name}预计省 `}
          <Text style={[styles.amount, { color: ink }]}>{saveMoney}</Text>元/年
        </Text>
        <PillButton outlined text="权益对比" height={26} color={ink} onPress={onCompare} />
      </View>
    </TierGround>
  );
}

/**
 * The count appears twice: 4 gives 4张 in the sentence and ×4张 on the stub. A missing count shows
 * as 0, and the ticket is drawn all the same.
 */
export function CouponPerk({ count = 0 }: { count?: number }) {
  return (
    <>
      <Text style={styles.sentence}>
        每月可免费获得<Text style={styles.count}>{`${count}张`}</Text>包邮卷
      </Text>
      <View style={[commonStyles.row, styles.ticket]}>
        <View style={styles.terms}>
          {['无门槛', '不限商品件数'].map((term) => (
            <View key={term} style={[commonStyles.row, styles.term]}>
              <Check size={14} strokeWidth={3} color={gold.deep} />
              <Text style={styles.termText}>{term}</Text>
            </View>
          ))}
        </View>
        <View style={[commonStyles.center, styles.stub]}>
          <View style={[styles.notch, styles.upper]} />
          <Text style={styles.stubName}>包邮卷</Text>
          <Text style={styles.stubCount}>{`×${count}张`}</Text>
          <View style={[styles.notch, styles.lower]} />
        </View>
      </View>
    </>
  );
}

/**
 * Each notch is a circle 14 wide, moved by half of that, 7, so its centre lies on a left corner of
 * the stub. The ticket's `overflow: 'hidden'` cuts off the outer half, leaving a bite across the
 * seam. The notches are painted white and not cut out, so they pass for holes only on a white
 * ground. If the width changes, the radius and all offsets must follow.
 */
const styles = StyleSheet.create({
  saving: { gap: 22, padding: 16, borderRadius: 12 },
  spread: { justifyContent: 'space-between', gap: 6 },
  shop: { fontSize: 19, fontWeight: '700' },
  small: { marginTop: 4, fontSize: 12 },
  promise: { flexShrink: 1, fontSize: 12 },
  amount: { fontSize: 20, fontWeight: '700' },
  sentence: { fontSize: 16, fontWeight: '600', color: colors.ink },
  count: { color: colors.accent },
  ticket: { height: 80, marginTop: 12, borderRadius: 8, overflow: 'hidden', backgroundColor: gold.light },
  terms: { flex: 1, gap: 8, paddingLeft: 18 },
  term: { gap: 6 },
  termText: { fontSize: 14, color: gold.deep },
  stub: { width: 104, height: '100%', gap: 2, backgroundColor: colors.accent },
  stubName: { fontSize: 14, color: colors.white },
  stubCount: { fontSize: 20, fontWeight: '700', color: colors.white },
  notch: {
    position: 'absolute',
    left: -7,
    width: 14,
    height: 14,
    borderRadius: 7,
    backgroundColor: colors.white,
  },
  upper: { top: -7 },
  lower: { bottom: -7 },
});
