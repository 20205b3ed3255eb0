/*
 * Renders a small coloured tag whose words and background both come from the special type.
 */
import { StyleSheet, Text } from 'react-native';
import { SpecialType } from '@/app/records/specialTattoo';
import { colors } from '../colors';

type Props = { specialType?: number };

/**
 * Falls through to the red tag for a missing type as well as for one not tested here.
 */
function kindOf(specialType?: number) {
  if (specialType === SpecialType.oneOff) return { text: '一人一图', backgroundColor: colors.slate };
  if (specialType === SpecialType.groupBuy) return { text: '特价团购', backgroundColor: colors.accent };
  return { text: '小图秒杀', backgroundColor: colors.red };
}

/** Names the kind of a special-price tattoo. */
export function OfferLabel({ specialType }: Props) {
  const { text, backgroundColor } = kindOf(specialType);
  return (
    <Text allowFontScaling={false} style={[styles.label, { backgroundColor }]}>
      {text}
    </Text>
  );
}

/**
 * The width is fixed, so font scaling stays off: four characters at size 10 take about 40 of the
 * 53.
 */
const styles = StyleSheet.create({
  label: {
    flexShrink: 0,
    width: 53,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 19,
    textAlign: 'center',
    color: colors.white,
  },
});
