/*
 * Publishes or edits a single design, with one picture and one video. The videos are kept in the
 * form's state beside the pictures, whether they come from the camera event or from the stored
 * offer. On publishing, onceRefusal looks at the draft, and send puts the uploaded addresses into
 * it before the inherited save chooses between creating and editing.
 */
import { StyleSheet } from 'react-native';
import { createOnceTattoo, editOnceTattoo } from '@/app/api/specialOffers';
import { withoutIndex } from '@/app/lists';
import { SpecialType } from '@/app/records/specialTattoo';
import { FIRST_ALERT_SPECIAL_TATTOO_ONCE } from '@/app/storage/keys';
import { videoAddress, type VideoEntry } from '@/app/upload/videos';
import { VideoTile } from '@/components/forms/VideoTile';
import type { Uploaded } from '@/components/listing/ListingForm';
import { CameraTile } from '@/components/listing/listingParts';
import { VIDEO_BOX } from '@/components/listing/sizes';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { onceRefusal, type Draft } from './draftRules';
import { Field } from './formParts';
import { OfferForm } from './OfferForm';

/** One design for one person: its picture, and a video of the manuscript. */
export class SalesOnceTattooCreateScreen extends OfferForm {
  protected override readonly specialType = SpecialType.oneOff;
  protected override readonly rulesKey = FIRST_ALERT_SPECIAL_TATTOO_ONCE;
  /**
   * onceRefusal has a limit of 1 of its own for pictures. Change both together, or the form will
   * take pictures that it then refuses to send.
   */
  protected override readonly maxPictures = 1;

  override onMount() {
    super.onMount();
    // The result may be one video, a list or nothing: a single v becomes [v], [v, w] stays as it
    // is, and undefined becomes an empty list.
    this.listenOnTop('cameraVideo', (result) => this.addVideos([result ?? []].flat()));
  }

  override refusal(draft: Draft) {
    return onceRefusal(draft);
  }

  override videosToUpload() {
    return this.state.videos;
  }

  override send(uploaded: Uploaded) {
    // Like the pictures, the videos travel as the JSON text of a list, not as a list.
    const draft = { ...this.commonFields(uploaded), video_urls: JSON.stringify(uploaded.videos) };
    return this.save(draft, createOnceTattoo, editOnceTattoo);
  }

  override renderFields() {
    return (
      <>
        {this.renderPictures('原创手稿图')}
        {this.renderVideos()}
        {this.renderText('title', '作品名称', '如:A4大小 原创般若')}
        {this.renderServiceText()}
        {this.renderColors()}
        {this.renderText('size', '图案尺寸', '如:A4大小')}
        {this.renderText('price', '纹身价格', '单位:元', { keyboardType: 'numeric' })}
      </>
    );
  }

  private renderVideos() {
    const { videos } = this.state;
    // Passed as the aside, which Field puts inside a Text, so only the star needs a style of its
    // own.
    const required = (
      <>
        (<Text style={styles.star}>*</Text>必填)
      </>
    );
    // The camera tile shows only while there is no video, and deleting the last one brings it
    // back. Each stored video gets a tile, so an offer that holds more than one can be cut down to
    // what onceRefusal accepts.
    return (
      <Field label="手稿视频展示" aside={required}>
        {videos.length === 0 && <CameraTile params={{ right: true, max: 1 }} />}
        {videos.map((video, index) => (
          <VideoTile
            key={index}
            video={video}
            {...VIDEO_BOX}
            style={index > 0 && styles.furtherVideo}
            onDelete={() => this.setState({ videos: withoutIndex(videos, index) })}
          />
        ))}
      </Field>
    );
  }

  private addVideos(picked: VideoEntry[]) {
    // Left as a text, a path would pass for a stored video and never be uploaded.
    const local = picked.map((video) => (typeof video === 'string' ? { path: video } : video));
    // Adds to the videos that the state holds at that moment, so two results in a row both stay.
    // Entries for which videoAddress finds nothing are dropped.
    this.setState(({ videos }) => ({ videos: [...videos, ...local.filter(videoAddress)] }));
  }
}

const styles = StyleSheet.create({
  star: { color: colors.red },
  furtherVideo: { marginTop: 5 },
});
