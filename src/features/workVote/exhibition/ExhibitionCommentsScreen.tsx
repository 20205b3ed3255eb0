import { createRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { sentLength } from '@/app/http/encoding';
import { LatestRequest } from '@/app/LatestRequest';
import { oneAtATime } from '@/app/oneAtATime';
import type { Comment } from '@/app/records/comment';
import { WINDOW_SIZE } from '@/components/screens/ListScreen';
import { MOST_BLANK_PAGES } from '@/components/screens/PagedScreen';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { BlackCommonNavBar, Text, type Row } from '@/components/uiKit';
import type { CommentBarHandle } from '../components/useReplyField';
import { getExhibitionDetailCommentAPI } from './api';
import { CommentBar } from './CommentBar';
import { CommentCard } from './CommentCard';
import { ExhibitionCard } from './ExhibitionItem';
import { ExhibitionScreen } from './ExhibitionScreen';

interface State {
  comments: Comment[];
  /** Of all comments, held or not. */
  count: number;
}

/** Stands in for the height of a row that has not been drawn yet. */
const ROW_HEIGHT = 76;

export class ExhibitionCommentsScreen extends ExhibitionScreen<State> {
  private readonly list = createRef<FlatList<Comment>>();
  private readonly bar = createRef<CommentBarHandle>();
  private readonly firstPages = new LatestRequest(this.lifetime);
  /** The offset of the next page. New comments push held ones onto it, so it may lie beyond the rows held. */
  private offset = 0;

  override getInitState(): State {
    return { comments: [], count: 0 };
  }

  override async getDataByApi() {
    const res = await super.getDataByApi();
    void this.loadFirstPage();
    return res;
  }

  override renderHeader() {
    return <BlackCommonNavBar back title="活动评论" />;
  }

  override renderBody() {
    const { data, comments, count } = this.state;
    const head = (
      <>
        {data && <ExhibitionCard data={data} />}
        <View style={[commonStyles.row, styles.section]}>
          <Text style={styles.heading}>评论</Text>
          <Text style={styles.count}>{count}</Text>
        </View>
      </>
    );
    return (
      <FlatList
        ref={this.list}
        data={comments}
        keyExtractor={({ _id }, index) => _id ?? String(index)}
        renderItem={this._renderComment}
        ListHeaderComponent={head}
        windowSize={WINDOW_SIZE}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        onEndReachedThreshold={0.2}
        onEndReached={() => void this._loadMore()}
        onScrollToIndexFailed={({ index }) =>
          this.list.current?.scrollToOffset({ offset: index * ROW_HEIGHT })
        }
      />
    );
  }

  override renderFooter() {
    return <CommentBar ref={this.bar} _id={this.navigationParams._id} submitSucc={this._showPosted} />;
  }

  /** Answers how many comments it brought. */
  private async loadFirstPage() {
    const isCurrent = this.firstPages.begin();
    const res = await getExhibitionDetailCommentAPI(this.navigationParams._id);
    if (!res.isOk || !isCurrent()) return 0;
    const { list = [], count = 0 } = res.data.data ?? {};
    this.offset = sentLength(list);
    await this.setAsyncState({ comments: list, count });
    return list.length;
  }

  private readonly _showPosted = async () => {
    const held = await this.loadFirstPage();
    if (held > 0) this.list.current?.scrollToIndex({ index: held - 1, viewPosition: 0.58 });
  };

  private readonly _loadMore = oneAtATime(async () => {
    const { comments, count } = this.state;
    if (comments.length === 0 || comments.length >= count) return;
    const isNew = ({ _id }: Comment) => !comments.some((held) => held._id === _id);
    let added: Comment[] = [];
    // A list that has not grown never reports its end, so a page of repeats leads on to the next.
    for (let repeats = 0; added.length === 0 && repeats <= MOST_BLANK_PAGES; repeats++) {
      const res = await getExhibitionDetailCommentAPI(this.navigationParams._id, this.offset);
      // A new first page has made this one's offset meaningless.
      if (!res.isOk || this.state.comments !== comments) return;
      const page = res.data.data?.list ?? [];
      if (sentLength(page) === 0) return;
      this.offset += sentLength(page);
      added = page.filter(isNew);
    }
    if (added.length > 0) await this.setAsyncState({ comments: [...comments, ...added] });
  });

  private readonly _renderComment = ({ item }: Row<Comment>) => (
    <CommentCard data={item} onCommentContentPress={(comment) => this.bar.current?.replyTo(comment)} />
  );
}

const styles = StyleSheet.create({
  section: { gap: 6, marginTop: 10, padding: pageMargin2, backgroundColor: colors.white },
  heading: { fontSize: 16, fontWeight: '700', color: colors.ink },
  count: { fontSize: 14, color: colors.muted },
});
