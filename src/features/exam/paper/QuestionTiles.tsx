import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Grid, NavBar, Text, Touchable } from '@/components/uiKit';
import type { ExamQuestion } from '../healthExamApi';

interface Props {
  questions: ExamQuestion[];
  renderTile: (question: ExamQuestion, position: number) => ReactNode;
  onPress: (position: number) => unknown;
}

const GAP = 15;
// Rounded down, or the fourth tile may not fit its row.
const SIDE = Math.floor((windowWidth - 5 * GAP) / 4);

/** A tile for each question, four to a row. */
export function QuestionTiles({ questions, renderTile, onPress }: Props) {
  return (
    <ScrollView>
      <Grid style={styles.grid}>
        {questions.map((question, position) => (
          <Touchable
            key={position}
            style={[commonStyles.center, styles.tile]}
            onPress={() => onPress(position)}
          >
            {renderTile(question, position)}
          </Touchable>
        ))}
      </Grid>
    </ScrollView>
  );
}

export function TileNumber({ value, color = colors.ink }: { value?: number; color?: string }) {
  return <Text style={[styles.number, { color }]}>{value}</Text>;
}

const styles = StyleSheet.create({
  grid: { gap: GAP, padding: GAP, paddingBottom: GAP + NavBar.IphoneXTH },
  tile: { width: SIDE, height: SIDE, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.white },
  number: { fontSize: 21, fontWeight: '600' },
});
