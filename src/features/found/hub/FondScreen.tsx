/*
 * Shows a list of mixed blocks followed by video posts, all from one request. A refresh turns the
 * whole answer into rows, while loading more appends only posts that are not yet held. `listCount`
 * links the two: it is the index for the next request and follows what the server has sent, not
 * the rows on screen. `renderItem` then picks the component by the row's `kind`.
 */
import Clapperboard from 'lucide-react-native/icons/clapperboard';
import { sentLength } from '@/app/http/encoding';
import type { Envelope } from '@/app/http/response';
import { notYetHeld } from '@/app/lists';
import { isIphoneX } from '@/components/metrics';
import { OpenEndedListScreen } from '@/components/screens/OpenEndedListScreen';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, type Row } from '@/components/uiKit';
import { CircleFeedItem } from '@/features/feed/components/CircleFeedItem';
import { FeedMenuHolder } from '@/features/feed/menus/FeedMenuHolder';
import { isIOS } from '@/platform/os';
import { getFindPage } from '../api';
import type { FindPage } from '../types';
import { HubBlock } from './HubBlock';
import { FeaturePictures, HubBanner, InformationBlock, TopicsBlock } from './hubBlocks';
import { hubRows, videoRows, type HubRow } from './hubRows';
import { TattooKnowBlock } from './TattooKnowBlock';

/** The fans' discover page. Only its video posts page on, until a page comes back empty. */
export class FondScreen extends OpenEndedListScreen<'Fond', HubRow> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar title="发现" />;
  }

  override getDataByApi(isMore: boolean) {
    return getFindPage({ refreshTattooKnowledge: 1, index: isMore ? this.state.listCount : 0 });
  }

  override onRefreshSuccess({ data = {} }: Envelope<FindPage>) {
    // `hasMore` is true even for an empty list, since an empty array is truthy. Only a missing
    // list stops the paging here.
    return { list: hubRows(data), listCount: sentLength(data.list ?? []), hasMore: Boolean(data.list) };
  }

  override onLoadMoreSuccess({ data }: Envelope<FindPage>) {
    const { list, listCount } = this.state;
    const posts = data?.list ?? [];
    const sent = sentLength(posts);
    // Rows that are not video posts give undefined, so the list handed on has gaps.
    const heldPosts = list.map((row) => this.getSubject(row));
    // Suppose `listCount` is 10 and 10 posts arrive, 2 of them already held: 8 rows are added, but
    // the index moves to 20. Counting rows instead would request some posts again. `hasMore` also
    // goes by what was sent, so a page of nothing but repeats does not end the list.
    return {
      list: [...list, ...videoRows(notYetHeld(heldPosts, posts))],
      listCount: listCount + sent,
      hasMore: sent > 0,
    };
  }

  override getSubject(row: HubRow) {
    return row.kind === 'videoFeed' ? row.data : undefined;
  }

  override getListProps() {
    // Room for the host's tab bar.
    return { contentContainerStyle: { paddingBottom: isIOS && isIphoneX() ? 73 : 49 } };
  }

  override _getHeaderComponent() {
    return <FeaturePictures />;
  }

  override rowHeight() {
    return 150;
  }

  override renderItem = ({ item: row }: Row<HubRow>) => {
    if (row.kind === 'recommendInterLocution') return <TopicsBlock topics={row.data} />;
    if (row.kind === 'banner') return <HubBanner banner={row.data} />;
    if (row.kind === 'TattooKnow') return <TattooKnowBlock articles={row.data} />;
    if (row.kind === 'WonderfulFeed') return <InformationBlock articles={row.data} />;
    if (row.kind === 'videoFeed')
      return <CircleFeedItem key={row.data._id} data={row.data} isFound showCount />;
    // What is left after the other kinds is the heading above the videos, which has no content of
    // its own.
    return <HubBlock title="视频专区" icon={Clapperboard} color={colors.pink} />;
  };

  override renderFloatViews() {
    return <FeedMenuHolder event="FoundFeedMenuDialogNotice" />;
  }
}
