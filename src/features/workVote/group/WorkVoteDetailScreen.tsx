/*
 * Runs the page of one contest group, from signing up to handing in the work. The loaded record
 * decides which panel appears and whether the page may stay open, while events from elsewhere open
 * dialogs or reload it. Submission passes from an event to a confirmation, then to the request,
 * which marks the entry as committed before the reload. Dialogs with a countdown are made visible
 * through the state and then started through a ref.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { oneAtATime } from '@/app/oneAtATime';
import { FIRST_ALERT_WORK_VOTE } from '@/app/storage/keys';
import { isFirstSight } from '@/app/storage/seenMarks';
import { toast, toastError, toastFailure } from '@/app/toast';
import { RecordScreen, type RecordPatch } from '@/components/screens/RecordScreen';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, EventBus } from '@/components/uiKit';
import { ContestService, SERVICE_CLEARANCE, type ContestServiceHandle } from '../components/ContestService';
import type { CountdownHandle } from '../components/useReadingTime';
import { WorkVoteNumberTipDialog } from '../components/WorkVoteNumberTipDialog';
import { WorkVoteTipDialog } from '../components/WorkVoteTipDialog';
import { GroupStatus, type WorkVoteDetail } from '../types';
import { getWorkVoteDetailAPI, postWorkVoteCommitVoteAPI } from '../workVoteApi';
import { PhaseBar } from './PhaseBar';
import { WorkVoteRuleOutlineDialog } from './WorkVoteRuleOutlineDialog';
import { WorkVoteSignUpPanel } from './WorkVoteSignUpPanel';
import { WorkVoteSubmitTipDialog } from './WorkVoteSubmitTipDialog';
import { WorkVoteUploadPanel } from './WorkVoteUploadPanel';

interface State {
  /** The confirmation before submitting. */
  showSubmitDialog?: boolean;
  /** The entry-number tip. */
  showAlertDialog?: boolean;
  /**
   * The rule outline, opened by an event or at first sight during the upload phase.
   */
  showRuleDialog?: boolean;
  /** The reminder to submit. */
  showUploadDialog?: boolean;
}

/**
 * Passed to both dialogs that count down.
 */
const READING_SECONDS = 5;

export class WorkVoteDetailScreen extends RecordScreen<'WorkVoteDetail', WorkVoteDetail, State> {
  /**
   * Lets the header's button open the service dialog, which is rendered apart from it among the
   * float views.
   */
  private readonly service = createRef<ContestServiceHandle>();
  private readonly numberTip = createRef<CountdownHandle>();
  private readonly outline = createRef<CountdownHandle>();

  override onMount() {
    // The saved step is marked at once, ahead of the reload. News of another entry marks nothing
    // here but still reloads.
    this.listen('saveProgress', (saved) => {
      // A step that passes for new would open empty, and its next save would replace everything.
      if (saved && saved.entryId === this.state.data?.workVoteFeedId)
        this.accept(({ data }) => ({ data: data && { ...data, [saved.step]: true } }));
      this.reInit();
    });
    this.listenOnTop('submitWorkVoteDialog', () => this.setState({ showSubmitDialog: true }));
    this.listenOnTop('showUpdateAlert', () => this.showOutline());
  }

  override getDataByApi() {
    return getWorkVoteDetailAPI(this.navigationParams.workVoteId);
  }

  /**
   * Without data nothing changes. Once scoring or voting has begun the page says so and closes,
   * and the empty patch keeps the new record out of the state. Otherwise the record is stored and
   * the reminder is set anew on each load: it opens when `workAfter` is set and `workCommit` is
   * not, and a committed entry turns it off.
   */
  override onRefreshSuccess({ data }: Envelope<WorkVoteDetail>): RecordPatch<WorkVoteDetail, State> {
    if (!data) return {};
    if (data.status !== GroupStatus.scoring && data.status !== GroupStatus.voting)
      return { data, showUploadDialog: !!data.workAfter && !data.workCommit };

    toastError('该组别比赛状态已改变,请重新点击进入');
    this.close();
    EventBus.fire('changeProgress');
    return {};
  }

  override afterRef() {
    void this.showOutlineOnce();
  }

  override rootStyle() {
    return styles.white;
  }

  override renderHeader() {
    const { data } = this.state;
    return (
      <CommonWithoutBottomLineNavBar
        back
        bottomLine
        title={data?.status === GroupStatus.upload ? '上传作品' : data?.title}
        titleStyle={styles.title}
        rightTitle="联系客服"
        rightEvent={() => this.service.current?.open()}
      />
    );
  }

  override renderRecord(data: WorkVoteDetail) {
    // The upload phase has its own panel, so at most one of the two appears; any other status
    // leaves the phase bar alone.
    const takesSignUps = data.status === GroupStatus.notStarted || data.status === GroupStatus.signUp;
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <PhaseBar group={data} />
        {takesSignUps && <WorkVoteSignUpPanel data={data} ownerInfo={this.ownerInfo} />}
        {data.status === GroupStatus.upload && (
          <WorkVoteUploadPanel data={data} showAlert={this._showNumberTip} />
        )}
      </ScrollView>
    );
  }

  /**
   * The dialogs stay in the tree and are toggled by `visible`, so the refs are there when a
   * countdown has to start.
   */
  override renderFloatViews() {
    const { data, showSubmitDialog, showAlertDialog, showRuleDialog, showUploadDialog } = this.state;
    return (
      <>
        <WorkVoteTipDialog
          visible={showSubmitDialog}
          content="确定提交您的参赛作品吗？"
          custom={this._confirmSubmit}
          onCancel={() => this.setState({ showSubmitDialog: false })}
        />
        <WorkVoteNumberTipDialog
          ref={this.numberTip}
          visible={showAlertDialog}
          time={READING_SECONDS}
          workVoteWxNum={this.app.setting?.workVoteWxNum}
          onCancel={this._closeNumberTip}
        />
        <WorkVoteSubmitTipDialog
          visible={showUploadDialog}
          onCancel={() => this.setState({ showUploadDialog: false })}
        />
        <WorkVoteRuleOutlineDialog
          ref={this.outline}
          visible={showRuleDialog}
          data={data?.ruleOutline}
          time={READING_SECONDS}
          onCancel={() => this.setState({ showRuleDialog: false })}
        />
        <ContestService ref={this.service} />
      </>
    );
  }

  private async showOutlineOnce() {
    const { status, ruleOutline } = this.state.data ?? {};
    // Phase and content are checked before `isFirstSight`, so that it is consulted only when there
    // is an outline to show.
    if (status !== GroupStatus.upload || !ruleOutline?.length) return;
    if (await isFirstSight(FIRST_ALERT_WORK_VOTE)) this.showOutline();
  }

  /**
   * Each opening starts the countdown, whether it comes from the first sight or from the
   * 'showUpdateAlert' event.
   */
  private showOutline() {
    this.setState({ showRuleDialog: true });
    this.outline.current?.start();
  }

  /**
   * An arrow field keeps `this` when the upload panel calls it as `showAlert`.
   */
  private readonly _showNumberTip = () => {
    this.setState({ showAlertDialog: true });
    this.numberTip.current?.start();
  };

  /**
   * Closing the tip also tells the listeners of 'alertUpdate' that it has gone.
   */
  private readonly _closeNumberTip = () => {
    this.setState({ showAlertDialog: false });
    EventBus.fire('alertUpdate');
  };

  /**
   * The dialog closes before the request is sent, and the promise is returned so that the caller
   * can wait for the outcome.
   */
  private readonly _confirmSubmit = () => {
    this.setState({ showSubmitDialog: false });
    return this._submit();
  };

  /**
   * `oneAtATime` keeps a second press from submitting again while a request is running. A failure
   * only shows its toast and leaves the entry uncommitted, so it can be submitted again.
   */
  private readonly _submit = oneAtATime(async () => {
    const res = await postWorkVoteCommitVoteAPI(this.state.data?.workVoteFeedId);
    if (!res.isOk) return toastFailure(res);
    toast('提交成功');
    EventBus.fire('submitWorkVoteSuccess');
    // The entry must not be offered for submission again, should the reload be slow or fail.
    this.setState(({ data }) => ({ data: data && { ...data, workCommit: true }, showSubmitDialog: false }));
    this.reInit();
  });
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  title: { marginHorizontal: 30 },
  content: { paddingBottom: SERVICE_CLEARANCE },
});
