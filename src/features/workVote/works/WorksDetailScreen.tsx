import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { openProfile } from '@/app/navigation/openProfile';
import { toastFailure } from '@/app/toast';
import { stageColor } from '@/assets/workVote/contestColors';
import { BottomInputAlert } from '@/components/inputs/BottomInputAlert';
import { RecordScreen } from '@/components/screens/RecordScreen';
import { colors, commonStyles } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, NavBar, Text, Touchable } from '@/components/uiKit';
import type { ReplyFields, VoteProductDetail } from '../voteTypes';
import { getVoteProduct, postProductComment } from '../workVoteNewApi';
import { Counts, Entrant, Judges } from './entrantBlocks';
import { FullScreenVideo } from './FullScreenVideo';
import { Scores, Trophy } from './resultBlocks';
import { WorksBanner } from './WorksBanner';
import { WorksComments } from './WorksComments';

interface State {
  /** The video's address, while it plays. */
  playing?: string;
  showInput?: boolean;
}

function FooterCell({ text, main, onPress }: { text: string; main?: boolean; onPress: () => unknown }) {
  return (
    <Touchable style={[commonStyles.center, styles.cell, main && styles.mainCell]} onPress={onPress}>
      <Text style={styles.cellText}>{text}</Text>
    </Touchable>
  );
}

/** The public page of one entry. */
export class WorksDetailScreen extends RecordScreen<'WorksDetail', VoteProductDetail, State> {
  private readonly input = createRef<BottomInputAlert<ReplyFields>>();

  override getDataByApi() {
    return getVoteProduct(this.entryId, this.navigationParams.param);
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="作品详情" />;
  }

  override renderBody() {
    const { data: entry } = this.state;
    return (
      <ScrollView style={styles.page}>
        <WorksBanner
          steps={entry?.feed}
          onPlay={() => this.setState({ playing: entry?.feed?.[0]?.video_url?.[0] })}
        />
        {entry && (
          <>
            <Counts entry={entry} />
            <Entrant entry={entry} />
            <Judges entry={entry} />
            <Scores entry={entry} />
            <Trophy entry={entry} />
            <WorksComments comments={entry.comment_list} onReply={this._openInput} />
          </>
        )}
      </ScrollView>
    );
  }

  override renderFooter() {
    return (
      <View style={styles.footer}>
        <FooterCell text="评论" onPress={() => this._openInput({})} />
        <FooterCell text="分享" onPress={() => navigation.push('ShareSave', { _id: this.entryId })} />
        <FooterCell main text="更多作品" onPress={() => openProfile(this.state.data?.enrollInfo?.userId)} />
      </View>
    );
  }

  override renderFloatViews() {
    const { playing, showInput } = this.state;
    return (
      <>
        <BottomInputAlert<ReplyFields>
          ref={this.input}
          visible={showInput}
          place={`entry ${this.entryId}`}
          closeAlert={() => this.setState({ showInput: false })}
          sendAction={this._send}
        />
        {!!playing && <FullScreenVideo uri={playing} onBack={() => this.setState({ playing: undefined })} />}
      </>
    );
  }

  private get entryId() {
    return this.navigationParams._id ?? '';
  }

  private readonly _openInput = (reply: ReplyFields, placeholder = '说点什么') => {
    if (!passesLogin()) return;
    this.input.current?.setData(placeholder, reply);
    this.setState({ showInput: true });
  };

  private readonly _send = async (content: string, reply: ReplyFields) => {
    const { data } = this.state;
    this.setState({ showInput: false });
    if (!data) return false;
    const res = await postProductComment(data._id, content, reply);
    if (!res.isOk) toastFailure(res);
    return res.isOk;
  };
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  footer: { flexDirection: 'row', paddingBottom: NavBar.IphoneXTH, backgroundColor: stageColor },
  cell: { flex: 1, height: 50 },
  mainCell: { backgroundColor: colors.accent },
  cellText: { fontSize: 15, fontWeight: '600', color: colors.white },
});
