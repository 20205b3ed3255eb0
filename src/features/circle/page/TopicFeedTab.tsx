import { StyleSheet } from 'react-native';
import { getTopicFeedsAPI } from '@/app/api/topics';
import type { Feed } from '@/app/records/feed';
import type { TopicTab } from '@/app/records/topic';
import { colors } from '@/components/styles';
import { MListScreen, type Row } from '@/components/uiKit';
import { CircleFeedItem } from '@/features/feed/components/CircleFeedItem';

type Props = {
  topicId: string;
  param: TopicTab['param'];
  /** Told when a refresh that the page asked for has ended. */
  isRefreshing: (refreshing: boolean) => void;
};

/** The posts of one tab of a circle's page. */
export class TopicFeedTab extends MListScreen<never, Feed, object, Props> {
  override getDataByApi(isMore?: boolean) {
    const { topicId, param } = this.props;
    return getTopicFeedsAPI(topicId, param, isMore ? this.state.list.at(-1)?.topicTime : undefined);
  }

  async HonStartRefresh() {
    await this.onRefresh();
    this.props.isRefreshing(false);
  }

  override flatListStyle() {
    return styles.list;
  }

  override getListProps() {
    return { ListFooterComponentStyle: styles.clearOfPostingStrip };
  }

  override rowHeight() {
    return 250;
  }

  override renderItem = ({ item }: Row<Feed>) => <CircleFeedItem data={item} isTopic showCount />;
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
  clearOfPostingStrip: { paddingBottom: 80 },
});
