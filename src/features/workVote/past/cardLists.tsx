import { View } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { navBarMetrics } from '@/components/metrics';
import { WhiteListScreen } from '@/components/screens/WhiteListScreen';
import { CommonWithoutBottomLineNavBar, type Row } from '@/components/uiKit';
import type { CommunicationTopic, PastContest } from '../voteTypes';
import { getCommunicationList, previousWorkVote } from '../workVoteNewApi';
import { CommunicationItem } from './CommunicationItem';
import { PastGameItem } from './PastGameItem';

/** Its endpoint takes no position, so a further page would only repeat the first. */
abstract class OnePageScreen<Route extends RouteName, Item> extends WhiteListScreen<Route, Item> {
  override getHasMore() {
    return false;
  }
}

export class ActivitiesGameScreen extends OnePageScreen<'ActivitiesGame', PastContest> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="往期比赛" />;
  }

  override getDataByApi() {
    return previousWorkVote();
  }

  override renderItem = ({ item }: Row<PastContest>) => <PastGameItem item={item} />;
}

export class CommunicationScreen extends OnePageScreen<'Communication', CommunicationTopic> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="交流专区" />;
  }

  override getDataByApi() {
    return getCommunicationList();
  }

  override renderListFooter() {
    return <View style={{ height: 15 + navBarMetrics.IphoneXTH }} />;
  }

  override renderItem = ({ item }: Row<CommunicationTopic>) => <CommunicationItem item={item} />;
}
