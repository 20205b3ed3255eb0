import { StyleSheet, View } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, InitScreen } from '@/components/uiKit';
import { getWrongQuestionsAPI, type ExamQuestion } from '../healthExamApi';
import { parseQuestions, withChange } from './questionLists';
import { QuestionTiles, TileNumber } from './QuestionTiles';

type State = { questions: ExamQuestion[] };

function renderTile({ indexNum, isRead }: ExamQuestion) {
  if (isRead) return <TileNumber value={indexNum} color={colors.placeholder} />;
  return (
    <View testID="unread-ring" style={[commonStyles.center, styles.ring]}>
      <TileNumber value={indexNum} color={colors.accent} />
    </View>
  );
}

/** The questions of an attempt that were answered wrongly. */
export class WrongQuestionSheetScreen extends InitScreen<'WrongQuestionSheet', State> {
  override getInitState() {
    return { questions: parseQuestions(this.navigationParams.questions) };
  }

  // A list that comes back from the questions carries its read marks, which the server does not know.
  override needInit() {
    return this.state.questions.length === 0;
  }

  override getDataByApi() {
    return getWrongQuestionsAPI(this.navigationParams._id);
  }

  override onRefreshSuccess({ data }: Envelope<ExamQuestion[]>) {
    return { questions: Array.isArray(data) ? data : [] };
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="查看错题" />;
  }

  override renderSuccessBody() {
    return <QuestionTiles questions={this.state.questions} renderTile={renderTile} onPress={this._open} />;
  }

  private readonly _open = (currentIndex: number) => {
    const questions = JSON.stringify(withChange(this.state.questions, currentIndex, { isRead: true }));
    this.close(false, () => navigation.push('WrongQuestions', { currentIndex, questions }));
  };
}

const styles = StyleSheet.create({
  ring: { width: 45, height: 45, borderRadius: 23, borderWidth: 2, borderColor: colors.accent },
});
