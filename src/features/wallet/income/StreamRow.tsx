/*
 * Shows one movement of the account as a row: a round badge and a signed amount for its direction,
 * and up to three lines of words between them. Direction and wording are settled separately, the
 * first from `recordType` here and the second from `type` in `movementTexts`. The row keeps no
 * state.
 */
import { StyleSheet, View } from 'react-native';
import { dateStrFormat } from '@/components/dateFormat';
import { colors, commonStyles } from '@/components/styles';
import { Divider, Text } from '@/components/uiKit';
import { INCOME, type AccountStreamItem } from '../types';
import { rowStyles } from './rowStyles';
import { movementTexts } from './texts';

interface Props {
  record: AccountStreamItem;
  isFirst: boolean;
}

/**
 * Badge, sign and both colours travel together, so a direction can't end up with half of the other
 * one's look. `ground` fills the badge and `ink` colours the amount.
 */
const IN = { badge: '收', sign: '+', ground: colors.green, ink: colors.green };
const OUT = { badge: '支', sign: '-', ground: colors.slate, ink: colors.text };

export function StreamRow({ record, isFirst }: Props) {
  // Whatever isn't `INCOME` counts as spending, a record without a `recordType` included: 90 then
  // reads "- 90元".
  const { badge, sign, ground, ink } = record.recordType === INCOME ? IN : OUT;
  // These may be undefined for an unknown kind, hence the `!!` guards below; the time and the
  // amount are shown regardless.
  const { title, bankNote, counterpart } = movementTexts(record);
  return (
    <View style={[rowStyles.card, isFirst && rowStyles.band]}>
      {!isFirst && <Divider />}
      <View style={[commonStyles.row, styles.row]}>
        <View style={[commonStyles.center, styles.badge, { backgroundColor: ground }]}>
          <Text style={styles.badgeText}>{badge}</Text>
        </View>
        <View style={styles.lines}>
          <View style={styles.heading}>
            <Text style={styles.title}>{title}</Text>
            {!!bankNote && <Text style={rowStyles.small}>{bankNote}</Text>}
          </View>
          {!!counterpart && (
            <Text numberOfLines={1} style={styles.counterpart}>
              {counterpart}
            </Text>
          )}
          <Text
            style={styles.time}
          >{`交易时间：${dateStrFormat(record.created, 'YYYY年M月D日 HH:mm')}`}</Text>
        </View>
        <Text style={[styles.amount, { color: ink }]}>{`${sign} ${record.amount ?? ''}元`}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 10, paddingVertical: 13 },
  badge: { width: 34, height: 34, borderRadius: 17 },
  badgeText: { fontSize: 14, fontWeight: '600', color: colors.white },
  lines: { flex: 1, gap: 4 },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
  title: { fontSize: 15, color: colors.ink },
  counterpart: { fontSize: 12, color: colors.secondary },
  time: { fontSize: 11, color: colors.muted },
  amount: { fontSize: 15, fontWeight: '600' },
});
