/*
 * Sets the super and the common membership side by side in a dialog, one row for each perk.
 * `cellsOf` turns a membership's figures into a column of cells, and `Table` joins the two columns
 * to the icons and labels in `ROWS` by position. Super is on the left and common on the right, in
 * the heading as well as in the rows.
 */
import BadgePercent from 'lucide-react-native/icons/badge-percent';
import PiggyBank from 'lucide-react-native/icons/piggy-bank';
import Truck from 'lucide-react-native/icons/truck';
import Zap from 'lucide-react-native/icons/zap';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Crest } from '@/assets/market/membership/Crest';
import { PerkIcon } from '@/assets/market/membership/perkPictures';
import { TierGround } from '@/assets/market/membership/TierGround';
import { TIERS, type Tier } from '@/assets/market/membership/tiers';
import { colors, commonStyles } from '@/components/styles';
import { Divider, Text } from '@/components/uiKit';
import { MembershipOverlayDialog, type MembershipDialogProps } from './MembershipOverlayDialog';
import type { Comparisons, MembershipComparison } from './types';

/**
 * One sentence in three parts, with `value` set larger and in colour: 每月, 2 and 张 read "每月2张". The
 * caption stands on a line of its own above.
 */
interface Cell {
  caption?: string;
  before?: string;
  value?: string | number;
  after?: string;
}

/**
 * The order is tied to the array in `cellsOf`, since cells are matched by index. Adding or moving
 * a row here means doing the same there. The labels also serve as React keys and must differ from
 * each other.
 */
const ROWS = [
  { icon: Truck, label: '包邮卷' },
  { icon: BadgePercent, label: '专属折扣' },
  { icon: Zap, label: '活动秒杀' },
  { icon: PiggyBank, label: '一年均省' },
];

/** One for each of `ROWS`. */
function cellsOf(tier: Tier, column: MembershipComparison): Cell[] {
  // The two numbers fall back to 0, so a missing saving reads "￥0". `discount` and `seckill` have
  // no fallback, and without them just the words around them remain.
  const { freeShippingCouponNum = 0, discount, seckill, saveMoney = 0 } = column;
  const isSuper = tier === 'super';
  return [
    { before: '每月', value: freeShippingCouponNum, after: '张' },
    { caption: isSuper ? '官方补贴' : '会员专属', before: '低至', value: discount },
    { caption: TIERS[tier].name, value: seckill, after: isSuper ? '商品' : '资格' },
    { caption: '每年均省', value: `￥${saveMoney}` },
  ];
}

/** Without both columns it shows only its close icon. */
export function MembershipCompareDialog(props: MembershipDialogProps & Comparisons) {
  // The two columns are taken out under short names, so that `dialog` holds just what the overlay
  // needs: visibility and the close handler.
  const { membershipComparisonAuth: common, superMembershipComparisonAuth: superior, ...dialog } = props;
  return (
    <MembershipOverlayDialog {...dialog}>
      {common && superior && <Table left={cellsOf('super', superior)} right={cellsOf('common', common)} />}
    </MembershipOverlayDialog>
  );
}

/**
 * Both columns must have as many cells as `ROWS` has entries, because a row reads `left[row]` and
 * `right[row]` unchecked. The divider is skipped above the first row, where the heading already
 * ends.
 */
function Table({ left, right }: { left: Cell[]; right: Cell[] }) {
  return (
    <>
      <View style={[commonStyles.row, commonStyles.center]}>
        <Contender tier="super" />
        <Contender tier="common" />
        <View style={[commonStyles.center, styles.versus]}>
          <Text style={styles.versusText}>VS</Text>
        </View>
      </View>
      {ROWS.map(({ icon, label }, row) => (
        <Fragment key={label}>
          {row > 0 && <Divider inset={15} />}
          <View style={[commonStyles.row, styles.row]}>
            <Value {...left[row]} />
            <View style={styles.middle}>
              <PerkIcon icon={icon} size={28} />
              <Text style={styles.caption}>{label}</Text>
            </View>
            <Value {...right[row]} />
          </View>
        </Fragment>
      ))}
    </>
  );
}

/**
 * Half of the heading, in the tier's own ground, crest and ink. The VS disc is positioned
 * absolutely over the two halves, so it takes no width from them.
 */
function Contender({ tier }: { tier: Tier }) {
  return (
    <TierGround tier={tier} style={[commonStyles.center, styles.contender]}>
      <Crest tier={tier} size={36} />
      <Text style={[styles.name, { color: TIERS[tier].ink }]}>{TIERS[tier].name}</Text>
    </TierGround>
  );
}

/**
 * `!!` keeps an empty caption from being rendered as a bare string outside a `Text`, which React
 * Native doesn't allow. Undefined words before or after the value simply render nothing.
 */
function Value({ caption, before, value, after }: Cell) {
  return (
    <View style={styles.cell}>
      {!!caption && <Text style={styles.caption}>{caption}</Text>}
      <Text style={styles.sentence}>
        {before}
        <Text style={styles.value}>{value}</Text>
        {after}
      </Text>
    </View>
  );
}

/**
 * The fixed `middle` width of 64 and the equal `flex` of the cells on both sides keep the icons in
 * one centred column, however long the texts are.
 */
const styles = StyleSheet.create({
  contender: { flex: 1, height: 92, gap: 4 },
  name: { fontSize: 15, fontWeight: '700' },
  versus: { position: 'absolute', width: 36, height: 36, borderRadius: 18, backgroundColor: colors.accent },
  versusText: { fontSize: 14, fontWeight: '800', fontStyle: 'italic', color: colors.white },
  row: { minHeight: 72 },
  middle: { width: 64, alignItems: 'center', gap: 3 },
  cell: { flex: 1, alignItems: 'center', gap: 2 },
  caption: { fontSize: 11, color: colors.muted },
  sentence: { fontSize: 13, textAlign: 'center' },
  value: { fontSize: 16, fontWeight: '700', color: colors.accentDeep },
});
