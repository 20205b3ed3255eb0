/*
 * Leads the user through the chapters, each held for a reading time before the footer can be used.
 * The list is loaded once and the index in state picks the chapter, its percentage and the
 * buttons. Going on posts the chapter first and moves only when that succeeds; going back posts
 * nothing. Both the header's back button and the back key open the leave dialog instead of closing
 * the screen.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { takeBackKey } from '@/app/backKey';
import { EventBus } from '@/app/eventBus';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { toastFailure } from '@/app/toast';
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog';
import { colors, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, InitScreen, Text } from '@/components/uiKit';
import { StepFooter } from '../components/StepFooter';
import { getChapterListAPI, postChapterStudyAPI, type ExamChapter } from '../healthExamApi';
import { ChapterText } from './ChapterText';
import { ReadTimerView } from './ReadTimerView';

interface State {
  chapters: ExamChapter[];
  index: number;
  /** The countdown runs, and the footer is out of reach. */
  isReading: boolean;
  asksToLeave: boolean;
}

const READING_SECONDS = 90;

/** The hygiene chapters, one at a time. Going on from one reports it as read. */
export class ChapterScreen extends InitScreen<'Chapter', State> {
  private readonly page = createRef<ScrollView>();
  /**
   * True while a report is in flight. Without it, going back during the wait would be undone when
   * the answer sets the index from the value read before the request.
   */
  private isReporting = false;

  override getInitState(): State {
    return { chapters: [], index: 0, isReading: true, asksToLeave: false };
  }

  override onMount() {
    // Tied to the screen's lifetime, so the back key is given up when the screen goes.
    this.lifetime.add(takeBackKey(this.nav, this._askToLeave));
  }

  override getDataByApi() {
    return getChapterListAPI();
  }

  override onRefreshSuccess({ data }: Envelope<ExamChapter[]>) {
    const chapters = Array.isArray(data) ? data : [];
    const index = Number(this.navigationParams.index);
    // A missing parameter becomes NaN and finds no chapter, so it starts at 0, as does an index
    // past the end.
    return { chapters, index: chapters[index] ? index : 0 };
  }

  override rootStyle() {
    return styles.page;
  }

  override renderHeader() {
    const { chapters, index } = this.state;
    // Counts the chapters before this one: index 2 of 5 gives 40, and the last of 5 gives 80. An
    // empty list divides 0 by 0, and the NaN becomes 0.
    const percent = Math.floor((100 * index) / chapters.length) || 0;
    return (
      <CommonWithoutBottomLineNavBar
        back
        bottomLine
        title="纹身卫生知识学习"
        renderRightView={() => <Text style={styles.percent}>{`已学${percent}%`}</Text>}
        onClickLeft={this._askToLeave}
      />
    );
  }

  override renderSuccessBody() {
    const chapter = this.state.chapters[this.state.index];
    return <ScrollView ref={this.page}>{chapter && <ChapterText chapter={chapter} />}</ScrollView>;
  }

  /**
   * The timer is mounted only while isReading holds, so setting it again after a countdown has
   * ended starts a full new one.
   */
  override renderFooter() {
    const { index, isReading } = this.state;
    return (
      <StepFooter
        previousText={index > 0 ? '上一章' : undefined}
        nextText="下一章"
        disabled={isReading}
        onPrevious={this._previous}
        onNext={this._next}
      >
        {isReading && (
          <ReadTimerView time={READING_SECONDS} close={() => this.setState({ isReading: false })} />
        )}
      </StepFooter>
    );
  }

  override renderFloatViews() {
    return (
      <ConfirmDialog
        visible={this.state.asksToLeave}
        title={'学习未完成，退出将重新学习\n是否退出？'}
        onCancel={() => this.setState({ asksToLeave: false })}
        onConfirm={this.nav.close}
      />
    );
  }

  /**
   * The ScrollView stays mounted from chapter to chapter and would otherwise keep the old offset.
   */
  private scrollToTop() {
    this.page.current?.scrollTo({ y: 0, animated: false });
  }

  private readonly _askToLeave = () => this.setState({ asksToLeave: true });

  private readonly _previous = () => {
    if (this.isReporting) return;
    this.scrollToTop();
    // Needs no lower bound, since the button is offered only above index 0.
    this.setState({ index: this.state.index - 1, isReading: true });
  };

  private readonly _next = this.nav.sendAndLeave(async () => {
    const { chapters, index } = this.state;
    const chapter = chapters[index];
    if (!chapter) return;
    this.scrollToTop();

    this.isReporting = true;
    const res = await postChapterStudyAPI(chapter._id);
    // Cleared before the result is examined, so a failure leaves both buttons usable. isReading is
    // still false then, and a retry needs no second wait.
    this.isReporting = false;
    if (!res.isOk) return toastFailure(res);

    EventBus.fire('chapterRead');
    const { canExam = true } = this.navigationParams;
    // Uses the index read before the request. On the last chapter, canExam set to false leaves the
    // user here after the report.
    if (index < chapters.length - 1) await this.setAsyncState({ index: index + 1, isReading: true });
    else if (canExam) this.close(false, () => navigation.push('FinishStudy'));
  });
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  percent: { marginRight: pageMargin2, fontSize: 13, color: colors.muted },
});
