/*
 * Shows an entry with its score, the comments on it and a bar for writing more. The entry sits in
 * the list's header, so it scrolls with the thread. Pressing a comment reaches the bar through a
 * ref and starts a reply; a successful post calls back here and the thread is loaded again. The
 * loads go through one LatestRequest, so a slow older answer can't overwrite a newer one.
 */
import { createRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { LatestRequest } from '@/app/LatestRequest';
import { navBarMetrics } from '@/components/metrics';
import { WINDOW_SIZE } from '@/components/screens/ListScreen';
import { RecordScreen } from '@/components/screens/RecordScreen';
import { colors, pageMargin2 } from '@/components/styles';
import { BlackCommonNavBar, Text, type Row } from '@/components/uiKit';
import { ContestService, SERVICE_CLEARANCE } from '../components/ContestService';
import type { CommentBarHandle } from '../components/useReplyField';
import { ScoreCircle } from '../judging/ScoreCircle';
import { EntryView } from '../preview/EntryView';
import type { CommentedEntry, WorkVoteGradeComment } from '../types';
import { getWorkVoteGradeCommentFeedDetailAPI } from '../workVoteApi';
import { CommentBar } from './CommentBar';
import { CommentCard } from './CommentCard';

interface State {
  /**
   * Undefined until the first thread load succeeds; the list then shows just its header.
   */
  comments?: WorkVoteGradeComment[];
}

/** The entry stays as first loaded; its thread is read on its own, and again after each comment. */
export class WorkVoteCommentScreen extends RecordScreen<'WorkVoteComment', CommentedEntry, State> {
  private readonly bar = createRef<CommentBarHandle>();
  /**
   * Built from the base class's lifetime, which therefore has to exist before this field is set.
   */
  private readonly threadLoads = new LatestRequest(this.lifetime);

  override getDataByApi() {
    // Used twice: as the source of the entry and, in _loadThread, as the source of the comments.
    return getWorkVoteGradeCommentFeedDetailAPI(this.navigationParams._id);
  }

  override afterRef() {
    void this._loadThread();
  }

  override renderHeader() {
    return <BlackCommonNavBar back title={this.navigationParams.title} />;
  }

  override renderBody() {
    const { data, comments } = this.state;
    // The entry appears once its data is there, while the section title is drawn from the start,
    // so comments that arrive first still stand under their heading.
    const head = (
      <>
        {data && (
          <EntryView entry={data} viewer="none">
            <ScoreCircle score={data.score} />
          </EntryView>
        )}
        <Text style={styles.section}>全部点评</Text>
      </>
    );
    return (
      <FlatList
        data={comments}
        keyExtractor={({ _id }, index) => _id ?? String(index)}
        renderItem={this._renderComment}
        ListHeaderComponent={head}
        windowSize={WINDOW_SIZE}
        contentContainerStyle={styles.content}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
      />
    );
  }

  override renderFooter() {
    return (
      <CommentBar
        ref={this.bar}
        _id={this.navigationParams._id}
        submitSucc={this._loadThread}
        onLoading={this.showProgress}
      />
    );
  }

  override renderFloatViews() {
    return (
      <>
        {this.renderProgress()}
        <ContestService bottom={64 + navBarMetrics.IphoneXTH} />
      </>
    );
  }

  /**
   * Kept as a field so that the list gets the same function on each render. The ref is read at the
   * time of the press, and a press without a mounted bar does nothing.
   */
  private readonly _renderComment = ({ item }: Row<WorkVoteGradeComment>) => (
    <CommentCard data={item} onCommentContentPress={(comment) => this.bar.current?.replyTo(comment)} />
  );

  /**
   * An arrow field, since it is passed to the bar as a bare callback and still needs this.
   */
  private readonly _loadThread = async () => {
    // Has to be called before the request goes out, as it marks this load as the newest. If two
    // comments are posted in quick succession, the first reload finds itself outdated and is
    // dropped.
    const isCurrent = this.threadLoads.begin();
    const res = await this.getDataByApi();
    // A failed reload changes nothing, so the comments already on screen stay.
    if (res.isOk && isCurrent()) this.setState({ comments: res.data.data?.comment_list });
  };
}

const styles = StyleSheet.create({
  content: { paddingBottom: SERVICE_CLEARANCE - 20 },
  section: {
    marginTop: 10,
    padding: pageMargin2,
    fontSize: 16,
    fontWeight: '700',
    color: colors.ink,
    backgroundColor: colors.white,
  },
});
