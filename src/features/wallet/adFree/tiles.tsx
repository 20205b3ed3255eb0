/*
 * Draws ad-free cards as wide tiles, in two versions over one layout: a task that earns a card,
 * and a held card that can be used. The two wrappers turn their data into hours, corner text,
 * action text and a press handler, and `Tile` knows nothing beyond those. Each passes its own
 * fallback for an unknown type, 24 hours for a task and 6 for a card, so such data still gets a
 * tile.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardGround } from '@/assets/adFree/CardGround';
import { AD_FREE_COLORS } from '@/assets/manuscript/AdFreeCard';
import { metals } from '@/assets/colors';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { ProgressRow } from './ProgressRow';
import { hoursOf, type CardHours } from './rules';
import type { FreeAdCard, FreeAdTask } from './types';

const WIDTH = Math.trunc(windowWidth - 50);
/**
 * Keeps the proportion of 650 to 180, in whole units. A window 375 wide gives a tile of 325 by 90.
 * Both sizes are worked out once, when the module loads.
 */
const HEIGHT = Math.trunc((WIDTH * 180) / 650);

interface TileProps {
  hours: CardHours;
  corner: string;
  action: string;
  /** Pales the action. */
  isSpent?: boolean;
  onPress: () => unknown;
  /** Drawn under the hours. */
  children?: ReactNode;
}

/**
 * `isSpent` changes only the looks: the action is paled and the tile no longer fades under the
 * finger. A press still reaches `onPress`, so a caller that wants it ignored has to check for
 * itself.
 */
function Tile({ hours, corner, action, isSpent, onPress, children }: TileProps) {
  return (
    <Touchable activeOpacity={isSpent ? 1 : 0.85} style={[commonStyles.row, styles.tile]} onPress={onPress}>
      <CardGround hours={hours} />
      <View style={styles.lines}>
        <Text style={styles.name}>
          <Text style={styles.hours}>{hours}</Text>小时免广告卡
        </Text>
        {children}
      </View>
      <View style={[commonStyles.center, styles.action, isSpent && styles.spent]}>
        <Text style={[styles.actionText, { color: isSpent ? metals.gold.deep : AD_FREE_COLORS[hours] }]}>
          {action}
        </Text>
      </View>
      <Text style={styles.corner}>{corner}</Text>
    </Touchable>
  );
}

export function DismissAdTaskItem({
  data,
  onPress,
}: {
  data: FreeAdTask;
  onPress: (task: FreeAdTask) => unknown;
}) {
  const hours = hoursOf(data.type, 24);
  // A missing status is not 0, so such a task counts as closed for today.
  const isOpen = data.status === 0;
  // The press is guarded here because `Tile` passes it on even when spent. A 6-hour task gets no
  // progress row, and the 48-hour one takes another colour for the part still empty.
  return (
    <Tile
      hours={hours}
      corner={`每日限领${data.dailyLimit ?? 0}张`}
      action={isOpen ? '观看领取' : '明日再来'}
      isSpent={!isOpen}
      onPress={() => isOpen && onPress(data)}
    >
      {hours !== 6 && (
        <ProgressRow
          done={data.actionProcess}
          target={data.actionTarget}
          emptyColor={hours === 48 ? colors.secondary : 'rgba(255,255,255,0.6)'}
        />
      )}
    </Tile>
  );
}

export function DismissAdCardItem({
  card,
  onPress,
}: {
  card: FreeAdCard;
  onPress: (card: FreeAdCard) => unknown;
}) {
  // A missing count reads "x0". The whole card is handed back on a press, so the parent can take
  // its `cardId` from it.
  return (
    <Tile
      hours={hoursOf(card.type, 6)}
      corner={`x${card.num ?? 0}`}
      action="立即使用"
      onPress={() => onPress(card)}
    />
  );
}

const styles = StyleSheet.create({
  tile: {
    width: WIDTH,
    height: HEIGHT,
    alignSelf: 'center',
    paddingHorizontal: 14,
    borderRadius: 8,
    overflow: 'hidden',
  },
  lines: { flex: 1, gap: 2 },
  name: { fontSize: 14, fontWeight: '600', color: colors.white },
  hours: { fontSize: 30, fontWeight: '700', color: colors.white },
  action: { width: 72, height: 28, marginTop: 8, borderRadius: 14, backgroundColor: colors.white },
  spent: { backgroundColor: metals.gold.light },
  actionText: { fontSize: 12, fontWeight: '600' },
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 8,
    borderBottomLeftRadius: 8,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 18,
    fontWeight: '600',
    color: metals.gold.deep,
    backgroundColor: colors.cream,
  },
});
