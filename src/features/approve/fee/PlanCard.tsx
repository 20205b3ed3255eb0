/*
 * Draws one fee plan as a radio card with price, ribbon and, when chosen, a tick. It keeps no
 * state: the parent passes `chosen` and reacts to `onPress`. `isMultiYear` splits the layout, as a
 * multi-year plan has a fixed ribbon, a note and perhaps a corner tag, while a yearly one ends its
 * ribbon with the price per day.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import type { AuthenticationCostPlan } from '@/app/api/certification';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { isMultiYear } from './feeRules';

export interface PlanWords {
  priceLabel: string;
  /** What a yearly plan brings, up to its daily price. Every second piece is stressed. */
  yearlyRibbon: string[];
  /**
   * Appears on multi-year cards alone.
   */
  multiYearNote: string;
}

interface Props {
  plan: AuthenticationCostPlan;
  words: PlanWords;
  chosen: boolean;
  onPress: () => unknown;
}

/**
 * A window 375 wide gives 335, and a yearly card is then 335 * 264 / 670 = 132 high. Multi-year
 * cards grow with their content.
 */
const WIDTH = windowWidth - 40;
/**
 * Pieces at odd indexes are printed in red, here 送一年 and 三年; splitting or joining pieces moves the
 * stress.
 */
const MULTI_YEAR_RIBBON = ['认证两年，', '送一年 ', '有效期', '三年'];

export function PlanCard({ plan, words, chosen, onPress }: Props) {
  const multiYear = isMultiYear(plan);
  // The daily price lands at index `yearlyRibbon.length`, so that list needs an odd length for the
  // price to be stressed. One piece puts the price at 1, in red, and /天 at 2, plain; two pieces
  // would swap them.
  const ribbon = multiYear ? MULTI_YEAR_RIBBON : [...words.yearlyRibbon, plan.dailyCost, '/天'];
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={chosen}
      activeOpacity={0.9}
      style={[commonStyles.center, styles.card, !multiYear && styles.yearly, chosen && styles.chosen]}
      onPress={onPress}
    >
      <Text style={styles.price}>
        {words.priceLabel}
        <Text style={styles.digits}>{plan.cost}</Text>元/
        {multiYear && <Text style={styles.digits}>{plan.validityYear}</Text>}年
      </Text>
      <Text style={styles.ribbon}>
        {ribbon.map((piece, index) => (
          <Text key={index} style={index % 2 === 1 && styles.stressed}>
            {piece}
          </Text>
        ))}
      </Text>
      {multiYear && <Text style={styles.note}>{words.multiYearNote}</Text>}
      {multiYear && !!plan.tip && <Text style={styles.tag}>{plan.tip}</Text>}
      {chosen && (
        <View style={[commonStyles.center, styles.tick]}>
          <Check size={15} color={colors.white} strokeWidth={3} />
        </View>
      )}
    </Touchable>
  );
}

/**
 * The unchosen border has the ground's colour instead of being absent, so choosing a card does not
 * shift its content. The tag's left of -1.5 cancels the border width and lines it up with the
 * card's outer edge.
 */
const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    gap: 10,
    marginTop: 22,
    padding: 16,
    borderRadius: 12,
    borderWidth: 1.5,
    borderColor: colors.ground,
    backgroundColor: colors.ground,
  },
  yearly: { height: (WIDTH * 264) / 670 },
  chosen: { borderColor: colors.blue, backgroundColor: colors.white },
  price: { fontSize: 14, color: colors.ink },
  digits: { fontSize: 28, fontWeight: 'bold', color: colors.ink },
  ribbon: {
    paddingHorizontal: 12,
    borderRadius: 13,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 26,
    backgroundColor: colors.accentPale,
  },
  stressed: { fontWeight: '600', color: colors.red },
  note: { fontSize: 11, lineHeight: 17, color: colors.muted, textAlign: 'center' },
  tag: {
    position: 'absolute',
    top: -10,
    left: -1.5,
    paddingHorizontal: 10,
    borderTopLeftRadius: 10,
    borderBottomRightRadius: 10,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 21,
    color: colors.white,
    backgroundColor: colors.red,
  },
  tick: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 30,
    height: 24,
    borderTopRightRadius: 10,
    borderBottomLeftRadius: 10,
    backgroundColor: colors.blue,
  },
});
