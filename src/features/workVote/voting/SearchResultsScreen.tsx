/*
 * Looks up entries by the key word it was opened with and lists them as cards. The payload of
 * `getDataByApi` comes back to `renderRecord`, and tapping a card opens that entry's page.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { Listed } from '@/app/http/paging';
import { navigation } from '@/app/navigation/navigation';
import { navBarMetrics } from '@/components/metrics';
import { RecordScreen } from '@/components/screens/RecordScreen';
import { pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Loading } from '@/components/uiKit';
import type { VoteProduct } from '../voteTypes';
import { getWorkVoteSearchAPI } from '../workVoteNewApi';
import { VoteProductItem } from './VoteProductItem';

export class SearchResultsScreen extends RecordScreen<'SearchResults', Listed<VoteProduct>> {
  override getDataByApi() {
    // Opened without a key word, it asks with an empty one.
    return getWorkVoteSearchAPI(this.navigationParams.keyWord ?? '');
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="Vantero" />;
  }

  /**
   * No group is loaded here, so the status comes from each entry. One that is neither voting nor
   * ended takes a place in the list but draws nothing.
   */
  override renderRecord({ list }: Listed<VoteProduct>) {
    return (
      <ScrollView contentContainerStyle={styles.content}>
        {list?.map((entry, index) => (
          <VoteProductItem
            key={index}
            status={entry.status}
            data={entry}
            onItemPress={() => navigation.push('WorksDetail', { _id: entry.workVoteFeedId, param: {} })}
          />
        ))}
      </ScrollView>
    );
  }

  override renderFloatViews() {
    return <Loading visible={this.state.initiateState === 0} text="正在搜索..." />;
  }
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: pageMargin2, paddingBottom: 10 + navBarMetrics.IphoneXTH },
});
