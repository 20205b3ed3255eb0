import { View } from 'react-native';
import { CommonWithoutBottomLineNavBar, type Row } from '@/components/uiKit';
import { ContestListScreen } from '../components/ContestListScreen';
import { WorkVoteTakePartItem } from '../points/WorkVoteTakePartItem';
import type { TakePart } from '../types';
import { getWorkVoteTakePartListAPI } from '../workVoteApi';

export class WorkVoteNotesScreen extends ContestListScreen<'WorkVoteNotes', TakePart> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="参赛记录" />;
  }

  override getDataByApi() {
    return getWorkVoteTakePartListAPI(this.navigationParams.userId);
  }

  override getHasMore() {
    return false;
  }

  override _getSeparatorHeight() {
    return 1;
  }

  override _getHeaderComponent() {
    return <View style={{ height: 10 }} />;
  }

  override renderItem = ({ item }: Row<TakePart>) => <WorkVoteTakePartItem record={item} />;
}
