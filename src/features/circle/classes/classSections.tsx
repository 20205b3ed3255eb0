/*
 * Draws the two kinds of block in the column of circles: the circles the user has joined, and one
 * class of circles under its name. The title row and the empty notice take their heights from
 * sections.ts, where sectionFrames works out each block's place without measuring, so a height
 * changed here alone would put those frames out of step with the screen. The parent owns the
 * sorting flag; the joined block only reports presses and a new order to it.
 */
import { StyleSheet, View } from 'react-native';
import type { Topic } from '@/app/records/topic';
import { colors, commonStyles } from '@/components/styles';
import { Text, TextButton } from '@/components/uiKit';
import { NoJoinedCircles } from '../components/NoJoinedCircles';
import { CircleGrid, type CircleGridProps } from './CircleGridCell';
import { NO_CIRCLES_HEIGHT, TITLE_HEIGHT } from './sections';
import { SortableCircles } from './SortableCircles';

type JoinedProps = CircleGridProps & {
  sorting: boolean;
  onToggleSorting: () => unknown;
  onSorted: (circles: Topic[]) => void;
};

export function JoinedSection({ sorting, onToggleSorting, onSorted, ...grid }: JoinedProps) {
  // With no circles the title row is left out too. This matches heightOf, which gives an empty
  // joined class 130 in all and not 46 plus its rows.
  if (grid.circles.length === 0) return <NoJoinedCircles height={NO_CIRCLES_HEIGHT} />;
  return (
    <>
      <View style={[commonStyles.row, styles.titleRow]}>
        <Text numberOfLines={2} style={styles.hint}>
          {sorting ? '长按拖动调整排序' : '新加入的圈子会显示在最前面'}
        </Text>
        <TextButton
          text={sorting ? '完成' : '排序'}
          style={[styles.sort, sorting && styles.done]}
          onPress={onToggleSorting}
        />
      </View>
      {sorting ? <SortableCircles {...grid} onSorted={onSorted} /> : <CircleGrid {...grid} />}
    </>
  );
}

export function ClassSection({ name, ...grid }: CircleGridProps & { name?: string }) {
  return (
    <>
      <View style={[commonStyles.row, styles.titleRow]}>
        <Text style={styles.name}>{name}</Text>
      </View>
      <CircleGrid {...grid} />
    </>
  );
}

const styles = StyleSheet.create({
  titleRow: { height: TITLE_HEIGHT, justifyContent: 'space-between', paddingLeft: 15 },
  name: { fontSize: 15, fontWeight: '600', color: colors.ink },
  hint: { flexShrink: 1, fontSize: 12, color: colors.muted },
  sort: { height: TITLE_HEIGHT, paddingHorizontal: 15, fontSize: 13, color: colors.ink },
  done: { color: colors.accent },
});
