/*
 * Draws one class as a card that opens its description. The pill at the end of the facts comes
 * from the caller's `btnTitle` or, failing that, from the class's own flags. The card is memoised,
 * so it redraws only when a prop changes by identity: a class altered in place keeps its old look.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { disposeTenThousand } from '@/components/countFormat';
import { colors, commonStyles } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import type { TattooClass } from '../types';
import { ClassLabel } from './ClassLabel';

type Props = {
  data: TattooClass;
  /** Replaces the label's text, and shows it on any class. */
  btnTitle?: string;
  /**
   * Shown unless a caller passes false. A class without a `visit` is counted as 0.
   */
  needShowVisit?: boolean;
};

/**
 * `vip` is tested first, so a class with both `vip` and `free` at 1 reads 超前点播. With neither at 1
 * the result is undefined and no pill is drawn.
 */
function labelOf({ free, vip }: TattooClass) {
  if (vip === 1) return '超前点播';
  return free === 1 ? '免费学习' : undefined;
}

export const ClassItem = memo(function ClassItem({ data, btnTitle, needShowVisit = true }: Props) {
  // Only a missing `btnTitle` falls back to the flags; an empty one stands and hides the pill. The
  // fill colour still follows `data.vip`, so a `vip` class stays green under a caller's own text.
  const label = btnTitle ?? labelOf(data);
  return (
    <Touchable style={styles.card} onPress={() => navigation.push('ClassDescription', { _id: data._id })}>
      <NetImage source={data.cover} style={styles.cover} />
      <View style={styles.texts}>
        <Text numberOfLines={3} style={styles.title}>
          {data.title}
        </Text>
        <View style={[commonStyles.row, styles.facts]}>
          <Text style={styles.fact}>{data.totalNumStr}</Text>
          {needShowVisit && <Text style={styles.fact}>{`${disposeTenThousand(data.visit ?? 0)}次观看`}</Text>}
          {label ? <ClassLabel text={label} fill={data.vip === 1 ? colors.green : colors.accent} /> : null}
        </View>
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 17,
    marginBottom: 10,
    padding: 10,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  cover: { width: 84, height: 100, borderRadius: 6, backgroundColor: colors.line },
  texts: { flex: 1, justifyContent: 'space-between', paddingTop: 3 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '500', color: colors.ink },
  facts: { flexWrap: 'wrap', minHeight: 24, columnGap: 6 },
  fact: { fontSize: 11, color: colors.muted },
});
