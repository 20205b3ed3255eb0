import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { UMSocial } from '@/app/host/UMSocial';
import { oneAtATime } from '@/app/oneAtATime';
import { RecordScreen } from '@/components/screens/RecordScreen';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, NavBar, PillButton } from '@/components/uiKit';
import type { VotePoster } from '../voteTypes';
import { getShareCode, getVoteProductPoster } from '../workVoteNewApi';
import { shareOf, votingPage } from './posterShare';
import { savePoster } from './savePoster';
import { SharePoster } from './SharePoster';

export class ShareSaveScreen extends RecordScreen<'ShareSave', VotePoster, { code?: string }> {
  private readonly panel = createRef<View>();

  override async getDataByApi() {
    const res = await getVoteProductPoster(this.navigationParams._id);
    void this.loadCode();
    return res;
  }

  override rootStyle() {
    return styles.white;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="Vantero" />;
  }

  override renderRecord(poster: VotePoster) {
    const button = { height: 44, color: colors.ink, style: commonStyles.fill };
    return (
      <>
        <SharePoster ref={this.panel} poster={poster} code={this.state.code} />
        <View style={[commonStyles.row, styles.buttons]}>
          <PillButton
            {...button}
            outlined
            text="分享详情"
            onPress={() => UMSocial.shareWeb(shareOf(poster))}
          />
          <PillButton {...button} text="保存海报" onPress={this._save} />
        </View>
      </>
    );
  }

  private async loadCode() {
    const res = await getShareCode(votingPage(this.navigationParams._id));
    if (res.isOk && typeof res.data.data === 'string') this.setState({ code: res.data.data });
  }

  private readonly _save = oneAtATime(() => savePoster(this.panel.current));
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  buttons: { gap: 12, padding: pageMargin2, paddingBottom: pageMargin2 + NavBar.IphoneXTH },
});
