/*
 * Shows the questions of the running exam as numbered tiles, with a badge on the unanswered ones.
 * A tap sends the question's position over the event bus and closes the sheet, so the exam beneath
 * needs no reference to this screen.
 */
import { StyleSheet } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Screen, Text } from '@/components/uiKit';
import { isAnswered, parseQuestions } from './questionLists';
import { QuestionTiles, TileNumber } from './QuestionTiles';

/** Lies over the running exam, and turns it to a question. */
export class AnswerSheetScreen extends Screen<'AnswerSheet'> {
  /**
   * Parsed once from the route's parameters, so the sheet shows the answers as they were when it
   * was opened.
   */
  private readonly questions = parseQuestions(this.navigationParams.questions);

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="答题卡" />;
  }

  override renderBody() {
    return (
      <QuestionTiles
        questions={this.questions}
        renderTile={(question, position) => (
          <>
            <TileNumber value={position + 1} />
            {!isAnswered(question) && <Text style={styles.badge}>未答</Text>}
          </>
        )}
        onPress={this._choose}
      />
    );
  }

  /**
   * The guard stops a second tap while the sheet is already leaving. The position counts from 0,
   * so tile 5 sends 4.
   */
  private readonly _choose = (position: number) => {
    if (this.nav.isGone) return;
    EventBus.fire('selectedAnswerQuestion', position);
    this.close();
  };
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 5,
    borderBottomRightRadius: 8,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    color: colors.white,
    backgroundColor: colors.accent,
  },
});
