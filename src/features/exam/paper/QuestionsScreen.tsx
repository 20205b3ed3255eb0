import { createRef } from 'react';
import { takeBackKey } from '@/app/backKey';
import { EventBus } from '@/app/eventBus';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { toastError } from '@/app/toast';
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog';
import { CommonWithoutBottomLineNavBar } from '@/components/uiKit';
import { getQuestionsAPI, postAnswersAPI, type ExamPaper, type ExamQuestion } from '../healthExamApi';
import { OptionLetter } from './OptionLetter';
import { isAnswered, withChange } from './questionLists';
import { QuestionPager, type PagerState } from './QuestionPager';
import { TimerView } from './TimerView';

interface State extends PagerState {
  paperId?: string;
  dialog?: 'submit' | 'leave';
}

/** The exam. It lives only in this screen until it is handed in. */
export class QuestionsScreen extends QuestionPager<'Questions', State> {
  private readonly timer = createRef<TimerView>();

  override getInitState(): State {
    return { list: [], index: 0 };
  }

  override onMount() {
    this.lifetime.add(takeBackKey(this.nav, this._askToLeave));
    this.listenOnTop('selectedAnswerQuestion', (index) => this.showQuestion(index));
  }

  override getDataByApi() {
    return getQuestionsAPI();
  }

  override onRefreshSuccess({ data }: Envelope<ExamPaper>) {
    return { paperId: data?._id, list: data?.list ?? [] };
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        bottomLine
        title="纹身卫生知识理论考试"
        rightTitle="答题卡"
        rightEvent={() => navigation.push('AnswerSheet', { questions: JSON.stringify(this.state.list) })}
        onClickLeft={this._askToLeave}
      />
    );
  }

  override renderExtraView() {
    return this.state.list.length > 0 && <TimerView ref={this.timer} />;
  }

  override renderOptionImage({ select }: ExamQuestion, position: number) {
    return <OptionLetter position={position} mark={select === position ? 'chosen' : undefined} />;
  }

  override renderFloatViews() {
    const { dialog } = this.state;
    const hide = () => this.setState({ dialog: undefined });
    return (
      <>
        <ConfirmDialog
          visible={dialog === 'submit'}
          title={'提交后将无法修改答案\n是否提交？'}
          onCancel={hide}
          onConfirm={this._submit}
        />
        <ConfirmDialog
          visible={dialog === 'leave'}
          title={'考试未完成，退出将重新考试\n是否退出？'}
          onCancel={hide}
          onConfirm={this.nav.close}
        />
      </>
    );
  }

  override showQuestion(index: number) {
    this.setState({ index });
  }

  override selectOption(select: number) {
    this.setState(({ list, index }) => ({ list: withChange(list, index, { select }) }));
  }

  override _getRightText() {
    return this.isAtLast ? '提交' : super._getRightText();
  }

  override next() {
    if (!this.isAtLast) super.next();
    else if (this.state.list.every(isAnswered)) this.setState({ dialog: 'submit' });
    else toastError('还有题未答，请点击答题卡查看！');
  }

  /** Never so without questions. */
  private get isAtLast() {
    return this.state.index === this.state.list.length - 1;
  }

  private readonly _askToLeave = () => this.setState({ dialog: 'leave' });

  private readonly _submit = this.nav.sendAndLeave(async () => {
    if (!this.timer.current) return;
    const { startTime, time } = this.timer.current.getTime();
    const tabs = JSON.stringify(this.state.list.map(({ _id, select }) => ({ _id, select })));
    // The server expects the seconds added to the milliseconds as they are.
    const res = await postAnswersAPI(this.state.paperId, tabs, startTime, startTime + time, time);
    if (!res.isOk) return toastError('提交失败，请重试！');

    const { _id, score, costTime, examNum } = res.data.data ?? {};
    this.close(false, () => navigation.push('Grade', { _id, score, costTime, examNum }));
    EventBus.fire('submitExam');
    EventBus.fire('userInfoChange');
  });
}
