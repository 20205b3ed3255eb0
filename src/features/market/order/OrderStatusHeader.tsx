/*
 * Draws the coloured band at the top of an order page. While time to pay is left it shows a
 * countdown, and at zero the title, note and icon of the given status. The caller decides which by
 * the time it passes, and hears through `timeOut` when the countdown ends.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, View } from 'react-native';
import { StatusGround } from '@/assets/marketOrders/grounds';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { CountdownText } from '../payment/countdowns';
import type { StatusBand } from './statusBand';

interface Props {
  /** Milliseconds. While there are any, they are counted down in place of `data`. */
  canPayTime?: number;
  /**
   * Without it, and with no time left, only the background shows.
   */
  data?: StatusBand;
  /**
   * The band doesn't change by itself when time runs out; the caller must pass new props.
   */
  timeOut?: () => unknown;
}

/**
 * Used for both the drawn background and its container, so the two can't drift apart.
 */
const HEIGHT = 86;
/**
 * The keys are the values that a status gives as `img`.
 */
const ICONS = { closed: CircleX, success: CircleCheck };

function Band({ title, subTitle, img }: StatusBand) {
  // A status without `img` gets no icon, and its title stands alone.
  const Glyph = img && ICONS[img];
  return (
    <View style={[commonStyles.center, commonStyles.fill, styles.lines]}>
      <View style={[commonStyles.row, styles.lines]}>
        {Glyph && <Glyph size={20} color={colors.white} />}
        <Text style={styles.title}>{title}</Text>
      </View>
      {!!subTitle && <Text style={styles.note}>{subTitle}</Text>}
    </View>
  );
}

/**
 * The countdown takes whole seconds, so the milliseconds are divided and cut: 90500 gives 90. The
 * background comes first, so that the text is painted over it. A missing time counts as 0 and
 * shows the status.
 */
export function OrderStatusHeader({ canPayTime = 0, data, timeOut }: Props) {
  return (
    <View style={styles.band}>
      <StatusGround width={windowWidth} height={HEIGHT} />
      {canPayTime > 0 && (
        <View style={[commonStyles.row, styles.waiting]}>
          <View style={styles.lines}>
            <Text style={styles.title}>等待付款</Text>
            <Text style={styles.note}>超时订单自动关闭</Text>
          </View>
          <View style={[commonStyles.center, styles.lines]}>
            <CountdownText time={Math.trunc(canPayTime / 1000)} timeOut={timeOut} style={styles.title} />
            <Text style={styles.note}>支付剩余时间</Text>
          </View>
        </View>
      )}
      {canPayTime === 0 && data && <Band {...data} />}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { height: HEIGHT },
  waiting: { flex: 1, justifyContent: 'space-between', paddingHorizontal: 30 },
  lines: { gap: 6 },
  title: { fontSize: 18, fontWeight: '600', color: colors.white },
  note: { fontSize: 12, color: colors.white },
});
