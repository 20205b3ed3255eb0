/*
 * Draws one welfare offer as a card of fixed size, with the ground, the texts and a button at the
 * bottom. Two cards and the gap between them fill a row of the window.
 */
import { StyleSheet, View } from 'react-native';
import { RedPacketGround } from '@/assets/marketOrders/grounds';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props {
  title: string;
  /** One line, with the prize in red. */
  offer: { before?: string; prize?: string | number; after: string };
  hint: string;
  action: string;
  onPress: () => unknown;
}

/**
 * Exported because the row that holds the cards must use the same gap; a wider one would make them
 * overflow.
 */
export const WELFARE_GAP = 10;

/**
 * Half of what the margins and the gap leave. If the window were 375 and the margin 15, it would
 * be (375 - 30 - 10) / 2 = 167.5.
 */
const WIDTH = (windowWidth - 2 * pageMargin2 - WELFARE_GAP) / 2;
const HEIGHT = 140;

/**
 * Only the button takes presses. A missing `before` or `prize` simply draws nothing.
 */
export function WelfareCard({ title, offer, hint, action, onPress }: Props) {
  return (
    <View style={styles.card}>
      <RedPacketGround width={WIDTH} height={HEIGHT} />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.offer}>
        {offer.before}
        <Text style={styles.prize}>{offer.prize}</Text>
        {offer.after}
      </Text>
      <Text style={styles.hint}>{hint}</Text>
      <Touchable style={[commonStyles.center, styles.button]} onPress={onPress}>
        <Text style={styles.action}>{action}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: WIDTH, height: HEIGHT, alignItems: 'center', paddingTop: 11 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '700', color: colors.ink },
  offer: { fontSize: 12, lineHeight: 28 },
  prize: { fontSize: 20, fontWeight: '700', color: colors.red },
  hint: { fontSize: 11, lineHeight: 16, color: colors.muted },
  button: {
    position: 'absolute',
    bottom: 9,
    width: 88,
    height: 27,
    borderRadius: 14,
    backgroundColor: colors.cream,
  },
  action: { fontSize: 13, fontWeight: '700', color: colors.red },
});
