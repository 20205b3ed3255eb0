/*
 * Draws a full-width or stretched button in a tier's colours, worded from the tier's name. The
 * press is left entirely to the caller.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { TierGround } from '@/assets/market/membership/TierGround';
import { TIERS, type Tier } from '@/assets/market/membership/tiers';
import { commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props {
  tier: Tier;
  style?: StyleProp<ViewStyle>;
  onPress: () => unknown;
}

/** Leads from a membership's perks towards opening it. */
export function OpenButton({ tier, style, onPress }: Props) {
  // Name and ink come from the same entry, so a tier's text colour stays matched to its ground.
  const { name, ink } = TIERS[tier];
  return (
    <Touchable activeOpacity={0.85} style={style} onPress={onPress}>
      <TierGround tier={tier} style={[commonStyles.center, styles.button]}>
        <Text style={[styles.text, { color: ink }]}>{`免费开通${name}`}</Text>
      </TierGround>
    </Touchable>
  );
}

/**
 * The radius is half of the height, which makes the ends round; keep the ratio if the height
 * changes.
 */
const styles = StyleSheet.create({
  button: { height: 44, borderRadius: 22 },
  text: { fontSize: 16, fontWeight: '700' },
});
