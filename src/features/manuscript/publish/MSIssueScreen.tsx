/*
 * Builds the form for publishing a paid design on top of `IssueForm`, adding an optional video, a
 * price and a number of copies. Its pictures live in `manuscript_urls`, both when a draft is read
 * and when it is sent. What the user types stays text in the state; `refusal` judges that text,
 * and `submit` combines it with the uploaded addresses.
 */
import { StyleSheet } from 'react-native';
import { videoAddress } from '@/app/upload/videos';
import { VideoTile } from '@/components/forms/VideoTile';
import type { Uploaded } from '@/components/listing/ListingForm';
import { CameraTile, NumberRow, Section, TagsRow } from '@/components/listing/listingParts';
import { VIDEO_BOX } from '@/components/listing/sizes';
import { colors, pageMargin2 } from '@/components/styles';
import { Body, Text } from '@/components/uiKit';
import { postFeedsAPI, putFeedsAPI } from '../api';
import type { ManuscriptFields } from '../types';
import { IssueForm } from './IssueForm';
import { draftOf, paidRefusal, type IssueDraft } from './issueRules';
import { IssueManuscriptTipDialog } from './tipDialogs';

/** The form of a design for sale. */
export class MSIssueScreen extends IssueForm<'MSIssue'> {
  protected override readonly bar = { title: '发布手稿', bottomLine: true };

  override getInitState() {
    return draftOf(this.navigationParams, 'manuscript_urls');
  }

  override onMount() {
    super.onMount();
    // The result may be one entry or a list, so it is wrapped and flattened before the first entry
    // with a video address is taken. If no entry has one, the video in the state is cleared.
    this.listenOnTop('cameraVideo', (result) => this.setState({ video: [result].flat().find(videoAddress) }));
  }

  override refusal(draft: IssueDraft) {
    return paidRefusal(draft);
  }

  /**
   * At most one video is handed over, which is why `submit` reads only the first entry of
   * `videos`.
   */
  override videosToUpload() {
    return this.state.video ? [this.state.video] : [];
  }

  /**
   * Without a video the list is empty and the default '' is sent, so the field is present in each
   * request.
   */
  override submit(fields: ManuscriptFields, { pictures, videos: [video = ''] }: Uploaded) {
    const { cost: price, count: stock } = this.state;
    const form = { ...fields, price, stock, manuscript_urls: pictures, manuscript_video_url: video };
    // The request carries the stock as typed, while the kept copy holds a number: "5" is sent, 5
    // is remembered. Code that reads `sent` must not expect the two to be identical.
    this.sent = { ...form, stock: Number(stock) };
    return (this.isEdit ? postFeedsAPI : putFeedsAPI)(form);
  }

  override renderTip() {
    return <IssueManuscriptTipDialog />;
  }

  /**
   * The video section shows either the chosen video or the camera tile. Deleting the video sets it
   * to undefined, which brings the camera tile back.
   */
  override renderBody() {
    const { video, cost, count, tags } = this.state;
    return (
      <Body automaticallyAdjustKeyboardInsets contentContainerStyle={styles.content}>
        <Text style={styles.band}>
          手稿发布后系统会<Text style={styles.stress}>自动压缩</Text>并做
          <Text style={styles.stress}>防盗图</Text>处理
        </Text>
        {this.renderPictures('请上传细节清楚的高清大图，用户付费后才可下载查看。')}
        <Section title="手稿视频展示" aside="(选填)" hint="可以给手稿拍摄小视频，更完整展示整体效果。">
          {video ? (
            <VideoTile video={video} {...VIDEO_BOX} onDelete={() => this.setState({ video: undefined })} />
          ) : (
            <CameraTile />
          )}
        </Section>
        {this.renderTexts()}
        <NumberRow
          label="手稿价格"
          unit="元"
          hint="限9.9~499元"
          value={cost}
          onChangeText={(text) => this.setState({ cost: text })}
        />
        <NumberRow
          label="出售数量"
          unit="件"
          value={count}
          onChangeText={(text) => this.setState({ count: text })}
        />
        <TagsRow tags={tags} />
      </Body>
    );
  }
}

const styles = StyleSheet.create({
  content: { paddingBottom: 50 },
  band: {
    paddingVertical: 10,
    paddingHorizontal: pageMargin2,
    fontSize: 12,
    color: colors.accentDeep,
    backgroundColor: colors.accentPale,
  },
  stress: { fontWeight: 'bold', color: colors.accentDeep },
});
