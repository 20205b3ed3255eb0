import { StyleSheet, View } from 'react-native';
import { isReplyLost, type Envelope } from '@/app/http/response';
import { oneAtATime } from '@/app/oneAtATime';
import type { Flag } from '@/app/records/common';
import { toast, toastFailure } from '@/app/toast';
import { navBarMetrics } from '@/components/metrics';
import { colors, pageMargin2 } from '@/components/styles';
import { BlackCommonNavBar, EventBus, PillButton, Text, type Row } from '@/components/uiKit';
import { ContestService } from '../components/ContestService';
import { WorkVoteTipDialog } from '../components/WorkVoteTipDialog';
import type { WorkVoteGradeFeed } from '../types';
import { getWorkVoteGradeFeedListAPI, postWorkVoteGradeFeedScoreFinishAPI } from '../workVoteApi';
import { WorkVoteGradeFeedItem } from './entryRows';
import { JudgeListScreen } from './JudgeListScreen';
import { marksAccepted } from './marksUnderWay';

interface State {
  /** The group's scores have been submitted. */
  finish: Flag;
  showDialog?: boolean;
}

const FOOTER_HEIGHT = 94 + navBarMetrics.IphoneXTH;

export class WorkVoteMarkListScreen extends JudgeListScreen<'WorkVoteMarkList', WorkVoteGradeFeed, State> {
  override getInitState(): State {
    return { finish: false };
  }

  override renderHeader() {
    return <BlackCommonNavBar back title={this.navigationParams.title} />;
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getWorkVoteGradeFeedListAPI(offset, this.navigationParams.workVoteId);
  }

  override onRefreshSuccess(envelope: Envelope<{ finish?: Flag }>) {
    return { ...super.onRefreshSuccess(envelope), finish: envelope.data?.finish ?? false };
  }

  override renderItem = ({ item }: Row<WorkVoteGradeFeed>) => (
    <WorkVoteGradeFeedItem entry={item} finish={this.state.finish} />
  );

  override renderFooter() {
    const { finish } = this.state;
    return (
      <View style={styles.footer}>
        <Text style={styles.note}>请确认所有作品均已评分准确，提交后无法修改。</Text>
        <PillButton
          text={finish ? ' 已提交' : '提交该组所有评分'}
          height={44}
          color={finish ? colors.faint : colors.accent}
          onPress={finish ? undefined : () => this.setState({ showDialog: true })}
        />
      </View>
    );
  }

  override renderFloatViews() {
    return (
      <>
        <WorkVoteTipDialog
          visible={this.state.showDialog}
          content="提交后本组评分无法再修改，是否确认提交？"
          cancelText="我再想想"
          custom={this._confirm}
          onCancel={() => this.setState({ showDialog: false })}
        />
        <ContestService bottom={FOOTER_HEIGHT + 10} />
      </>
    );
  }

  private readonly _confirm = () => {
    this.setState({ showDialog: false });
    return this._submit();
  };

  private readonly _submit = oneAtATime(async () => {
    if (!(await marksAccepted())) return;
    const res = await postWorkVoteGradeFeedScoreFinishAPI(this.navigationParams.workVoteId);
    if (res.isOk) {
      toast('提交成功');
      this.setState({ finish: true, showDialog: false });
    } else toastFailure(res);
    // After a refusal too: the group may have been submitted before, without an answer.
    if (!isReplyLost(res)) EventBus.fire('markSubmitSuccess');
  });
}

const styles = StyleSheet.create({
  footer: {
    height: FOOTER_HEIGHT,
    gap: 8,
    padding: pageMargin2,
    paddingTop: 10,
    backgroundColor: colors.white,
  },
  note: { fontSize: 12, color: colors.muted, textAlign: 'center' },
});
