import { takeBackKey } from '@/app/backKey';
import { navigation } from '@/app/navigation/navigation';
import type { ExamQuestion } from '../healthExamApi';
import { OptionLetter } from './OptionLetter';
import { parseQuestions, withChange } from './questionLists';
import { QuestionPager, type PagerState } from './QuestionPager';

/** The wrong answers beside the right ones. It takes the sheet's place, and gives it back. */
export class WrongQuestionsScreen extends QuestionPager<'WrongQuestions', PagerState> {
  override getInitState() {
    const { questions, currentIndex } = this.navigationParams;
    return { list: parseQuestions(questions), index: Number(currentIndex) || 0 };
  }

  override onMount() {
    this.lifetime.add(takeBackKey(this.nav, this._backToSheet));
  }

  override needInit() {
    return false;
  }

  override getHeaderProps() {
    return { title: '查看错题', back: true, onBack: this._backToSheet };
  }

  override renderOptionImage({ select, right }: ExamQuestion, position: number) {
    if (select === position) return <OptionLetter position={position} mark="wrong" />;
    return <OptionLetter position={position} mark={right === position ? 'right' : undefined} />;
  }

  override showQuestion(index: number) {
    this.setState(({ list }) => ({ index, list: withChange(list, index, { isRead: true }) }));
  }

  private readonly _backToSheet = () =>
    this.close(false, () =>
      navigation.push('WrongQuestionSheet', { questions: JSON.stringify(this.state.list) }),
    );
}
