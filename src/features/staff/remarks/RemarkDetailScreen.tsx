/*
 * Shows the remarks staff have written about one user under one plan, and lets them add another.
 * The user id and plan type from the route serve both the loading and the sending. Pressing the
 * action in the author row opens an input sheet, and a remark that was accepted makes the screen
 * load the thread again.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { ACTION_FAILED, toastFailure } from '@/app/toast';
import { BottomInputAlert } from '@/components/inputs/BottomInputAlert';
import { colors, commonStyles } from '@/components/styles';
import { InitScreen, Text } from '@/components/uiKit';
import { getremarksList, postWriteRemarks } from '../api';
import { StaffAuthorRow } from '../components/StaffAuthorRow';
import type { RemarkThread, StaffRemark } from '../types';
import { RemarkActions, RemarkBubble } from './remarkParts';

/**
 * The loaded thread and the flag of the sheet share one state.
 */
interface State extends RemarkThread {
  isWriting: boolean;
}

export class RemarkDetailScreen extends InitScreen<'RemarkDetail', State> {
  override getInitState(): State {
    return { isWriting: false };
  }

  override getHeaderProps() {
    return { title: '备注详情', back: true };
  }

  override rootStyle() {
    return styles.page;
  }

  override getDataByApi() {
    const { userId, type } = this.navigationParams;
    return getremarksList({ userId, type });
  }

  /**
   * Names the two fields of the thread and leaves isWriting out, so a load does not itself open or
   * close the sheet.
   */
  override onRefreshSuccess({ data }: Envelope<RemarkThread>) {
    return { list: data?.list, user: data?.user };
  }

  /**
   * The list is empty by default, and an empty thread draws no bubble, while the author row with
   * its action stays so that a first remark can be written.
   */
  override renderSuccessBody() {
    const { list = [], user } = this.state;
    return (
      <>
        <StaffAuthorRow userInfo={user?.userInfo}>
          <RemarkActions
            maintainer={user?.adminInfo?.nickname}
            onPress={() => this.setState({ isWriting: true })}
          />
        </StaffAuthorRow>
        <ScrollView style={[commonStyles.fill, styles.thread]}>
          {list.length > 0 && (
            <RemarkBubble style={styles.remarks}>
              {list.map((remark, index) => (
                <Remark key={index} remark={remark} />
              ))}
            </RemarkBubble>
          )}
        </ScrollView>
      </>
    );
  }

  /**
   * The place differs by user and by plan: user 7 gives "remark 7 1" under plan 1 and "remark 7 2"
   * under plan 2.
   */
  override renderFloatViews() {
    const { userId, type } = this.navigationParams;
    return (
      <BottomInputAlert
        visible={this.state.isWriting}
        place={`remark ${userId} ${type}`}
        placeholder="请填写备注"
        closeAlert={this._closeSheet}
        sendAction={this._send}
      />
    );
  }

  private readonly _closeSheet = () => this.setState({ isWriting: false });

  /**
   * The sheet closes before the request goes out, so a failure is told by a toast. The new remark
   * is not added by hand but comes with the fresh thread, and the returned flag tells the sheet
   * whether the sending worked.
   */
  private readonly _send = async (content: string) => {
    const { userId, type } = this.navigationParams;
    this._closeSheet();
    const res = await postWriteRemarks({ userId, content, type });
    if (res.isOk) this.reInit();
    else toastFailure(res, ACTION_FAILED);
    return res.isOk;
  };
}

/**
 * Without a nickname the label stands alone, and a missing content is drawn as empty text.
 */
function Remark({ remark: { adminInfo, content = '', created } }: { remark: StaffRemark }) {
  return (
    <View style={styles.remark}>
      <Text style={styles.content}>
        <Text style={styles.author}>{`${adminInfo?.nickname ?? ''} 备注：`}</Text>
        {content}
      </Text>
      <Text style={styles.time}>{created}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  thread: { marginTop: 12 },
  remarks: { paddingBottom: 30 },
  remark: { gap: 4, paddingTop: 14, paddingHorizontal: 12 },
  content: { fontSize: 14, lineHeight: 21, color: colors.text },
  author: { fontSize: 14, fontWeight: '600', color: colors.ink },
  time: { fontSize: 12, color: colors.muted },
});
