import { StyleSheet, Text } from 'react-native';

import { palette } from '../palette';

type Props = { specialType?: number };

const GROUP_BUY = 2;
const ONE_OFF = 3;

function kindOf(specialType?: number) {
  if (specialType === ONE_OFF) return { text: '一人一图', backgroundColor: palette.slate };
  if (specialType === GROUP_BUY) return { text: '特价拼团', backgroundColor: palette.brand };
  return { text: '小图秒杀', backgroundColor: palette.red };
}

/** Names the kind of a special-price tattoo. */
export function OfferLabel({ specialType }: Props) {
  const { text, backgroundColor } = kindOf(specialType);
  return <Text style={[styles.label, { backgroundColor }]}>{text}</Text>;
}

const styles = StyleSheet.create({
  label: {
    flexShrink: 0,
    width: 53,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 19,
    textAlign: 'center',
    color: palette.white,
  },
});
