import type { Envelope } from '@/app/http/response';
import { CommonWithoutBottomLineNavBar, type Row } from '@/components/uiKit';
import { ContestListScreen } from '../components/ContestListScreen';
import { GroupCard } from '../components/GroupCard';
import { MINE_EXITS, phaseLine } from '../components/groupCardRules';
import { WorkVoteTipDialog } from '../components/WorkVoteTipDialog';
import { PointsBar } from '../points/PointsBar';
import type { WorkVote } from '../types';
import { getWorkVoteMineListAPI } from '../workVoteApi';

interface State {
  accumulatePoints?: number;
  /** The note on when the awards are announced, while it shows. */
  dialogContent?: string;
}

interface ItemProps {
  group: WorkVote;
  onAwardNote: (text: string) => unknown;
}

function WorkVoteMineItem({ group, onAwardNote }: ItemProps) {
  return (
    <GroupCard
      group={group}
      subtitle={`${group.style ?? ''} · ${group.workVoteUuid ?? ''}`}
      dateLine={phaseLine(group)}
      ratio={230 / 690}
      exits={MINE_EXITS}
      onAwardNote={onAwardNote}
    />
  );
}

export class WorkVoteMineScreen extends ContestListScreen<'WorkVoteMine', WorkVote, State> {
  override onMount() {
    this.listen('saveProgress', this.reInit);
    this.listen('changeProgress', this.reInit);
    this.listen('submitWorkVoteSuccess', this.reInit);
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="我的比赛" />;
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getWorkVoteMineListAPI(offset);
  }

  override onRefreshSuccess(envelope: Envelope<{ accumulatePoints?: number }>) {
    return { ...super.onRefreshSuccess(envelope), accumulatePoints: envelope.data?.accumulatePoints };
  }

  override _getHeaderComponent() {
    return <PointsBar label="个人积分：" points={this.state.accumulatePoints} />;
  }

  override renderItem = ({ item }: Row<WorkVote>) => (
    <WorkVoteMineItem group={item} onAwardNote={(dialogContent) => this.setState({ dialogContent })} />
  );

  override renderFloatViews() {
    const note = this.state.dialogContent;
    return (
      <>
        <WorkVoteTipDialog aloneButton visible={!!note} content={note} onCancel={this._closeNote} />
        {super.renderFloatViews()}
      </>
    );
  }

  private readonly _closeNote = () => this.setState({ dialogContent: undefined });
}
