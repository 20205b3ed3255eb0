/*
 * Shows the result of an exam: the score in a ring, the time taken and the number of attempts,
 * with ways to sit the exam again or to look at the wrong answers. Everything comes from the
 * route's parameters, and nothing is loaded here.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { secondsFormat } from '@/components/dateFormat';
import { colors, commonStyles } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Divider, Text, WhiteScreen } from '@/components/uiKit';
import { NextSteps } from '../components/NextSteps';
import { ScoreRing } from './ScoreRing';

/**
 * A missing value reads as two dashes, while a 0 is shown as it is.
 */
function Figure({ value = '--', caption }: { value?: number | string; caption: string }) {
  return (
    <View style={styles.figure}>
      <Text style={styles.value}>{value}</Text>
      <Text style={styles.caption}>{caption}</Text>
    </View>
  );
}

export class GradeScreen extends WhiteScreen<'Grade'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="纹身卫生知识理论考试" />;
  }

  override renderBody() {
    // A missing costTime becomes 0 before it is formatted, so the time is not shown as dashes,
    // unlike a missing examNum. The `_id` goes on to the wrong answers only; a new attempt starts
    // without it.
    const { _id, score, costTime = 0, examNum } = this.navigationParams;
    // Both ways out hand their push to close as a callback, which ties opening the next page to
    // closing this one instead of stacking it on top.
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <ScoreRing score={score} />
        <Text style={[styles.caption, styles.note]}>重复考试将展示最高得分</Text>
        <Divider inset={30} />
        <View style={[commonStyles.row, styles.figures]}>
          <Figure value={secondsFormat(costTime)} caption="考试用时" />
          <Figure value={examNum} caption="考试次数" />
        </View>
        <NextSteps
          button="重新答题"
          link="查看错题"
          onButton={() => this.close(false, () => navigation.push('Questions'))}
          onLink={() => this.close(false, () => navigation.push('WrongQuestionSheet', { _id }))}
        />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: 48 },
  note: { marginTop: 16, marginBottom: 28 },
  figures: { alignSelf: 'stretch', marginTop: 26, marginHorizontal: 30 },
  figure: { flex: 1, alignItems: 'center', gap: 6 },
  value: { fontSize: 20, fontWeight: '600', color: colors.ink },
  caption: { fontSize: 13, color: colors.muted },
});
