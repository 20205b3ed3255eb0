import type { Envelope } from '@/app/http/response';
import { BlackCommonNavBar, type Row } from '@/components/uiKit';
import { RuleBlock } from '../components/RuleBlock';
import type { AwardEntry, WorkVoteAwardList } from '../types';
import { getWorkVoteGradeCommentFeedListAPI } from '../workVoteApi';
import { WorkVoteAwardItem } from './entryRows';
import { JudgeListScreen } from './JudgeListScreen';

interface State {
  rankList?: AwardEntry[];
}

export class WorkVoteMarkRankScreen extends JudgeListScreen<'WorkVoteMarkRank', AwardEntry, State> {
  override renderHeader() {
    return <BlackCommonNavBar back title={this.navigationParams.title} />;
  }

  override getDataByApi() {
    return getWorkVoteGradeCommentFeedListAPI(this.navigationParams.workVoteId);
  }

  override onRefreshSuccess({ data }: Envelope<WorkVoteAwardList>) {
    return { list: data?.extList ?? [], rankList: data?.rankList };
  }

  override _getHeaderComponent() {
    return (
      <>
        <RuleBlock heading="获奖作品" />
        {this.state.rankList?.map((entry, index) => (
          <WorkVoteAwardItem key={index} isAward entry={entry} />
        ))}
        <RuleBlock heading="其他作品" />
      </>
    );
  }

  override renderItem = ({ item }: Row<AwardEntry>) => <WorkVoteAwardItem entry={item} />;
}
