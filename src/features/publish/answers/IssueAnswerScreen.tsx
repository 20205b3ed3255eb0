/*
 * Writes an answer to a topic: a text, pictures from the phone and a publish button. Publishing
 * uploads the pictures first and then sends the text with their addresses, both reporting through
 * the same progress display. A success fires `IssueAnswer` and closes the form; a failure leaves
 * the input in place for another try.
 */
import { Keyboard, StyleSheet } from 'react-native';
import { putInterLocutionFeedAPI } from '@/app/api/publishing';
import { pickPictures } from '@/app/host/pickedPaths';
import { withoutIndex } from '@/app/lists';
import { withProgress } from '@/app/progress';
import { toast, toastError, toastMessage } from '@/app/toast';
import { asLocalPicture, MAX_PICTURES, type LocalPicture } from '@/app/upload/pictures';
import { uploadPictures } from '@/app/upload/uploadPictures';
import { FormBody } from '@/components/forms/FormBody';
import { PictureGrid } from '@/components/forms/PictureGrid';
import { windowWidth } from '@/components/metrics';
import { pageMargin2 } from '@/components/styles';
import { EventBus, Input, WhiteScreen } from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import { PublishHeader } from '../PublishHeader';
import { QuestionTitle } from './QuestionTitle';

interface State {
  content: string;
  images: LocalPicture[];
}

export class IssueAnswerScreen extends WhiteScreen<'IssueAnswer', State> {
  /** Stays set after a success, while the form closes. */
  private isSubmitting = false;

  override getInitState() {
    return { content: '', images: [] };
  }

  override renderHeader() {
    return <PublishHeader canPublish={this.state.content !== ''} onPublish={this._submit} />;
  }

  /**
   * Three cells share the width less 40: at 375 a cell is 335 / 3, about 111.67. What is left
   * serves the dividers and the margins.
   */
  override renderBody() {
    return (
      <FormBody>
        <QuestionTitle title={this.navigationParams.title} />
        <Input
          multiline
          placeholder="请发布与话题相关的内容，否则会被删除"
          style={styles.input}
          onChangeText={(content) => this.setState({ content })}
        />
        <PictureGrid
          images={this.state.images}
          cellSize={Math.floor(windowWidth - 40) / 3}
          imgDivider={5}
          imgRadius={6}
          showAdd
          style={styles.pictures}
          onAdd={this._addPictures}
          onDelete={this._deletePicture}
        />
      </FormBody>
    );
  }

  override renderFloatViews() {
    return this.renderProgress();
  }

  private readonly _addPictures = async () => {
    // On iOS the picker is offered as many pictures as still fit; elsewhere each tap adds one.
    const paths = await pickPictures(isIOS ? MAX_PICTURES - this.state.images.length : 1);
    // The list may have changed while the picker was open, so the update works from the current
    // state and cuts the result to `MAX_PICTURES`.
    this.setState(({ images }) => ({
      images: [...images, ...paths.map(asLocalPicture)].slice(0, MAX_PICTURES),
    }));
  };

  private readonly _deletePicture = (deleted: number) =>
    this.setState(({ images }) => ({ images: withoutIndex(images, deleted) }));

  /**
   * The pill does not block a press, so empty text is refused here. That check comes before the
   * flag is set; otherwise one empty try would lock the form.
   */
  private readonly _submit = async () => {
    Keyboard.dismiss();
    if (!this.state.content) return toastError('请填写内容');
    if (this.isSubmitting) return;
    this.isSubmitting = true;
    // The result of `publish` becomes the flag: false after a failure, which permits a retry, and
    // true after a success, which stops a second tap from sending the answer twice.
    this.isSubmitting = await this.publish();
  };

  /** Answers whether the answer went out. */
  private async publish() {
    const { content, images } = this.state;
    // Without pictures the upload is skipped and the list is empty, which is sent as '[]'.
    const urls =
      images.length > 0
        ? await uploadPictures(images, { onProgress: this.showProgress, asUrls: true, formPost: true })
        : [];
    // An empty array is truthy and passes, so this stops just the case where the upload gave no
    // list. Nothing has been sent to the topic at that point.
    if (!urls) return false;

    const res = await withProgress(
      this.showProgress,
      putInterLocutionFeedAPI({
        content,
        image_urls: JSON.stringify(urls),
        interLocutionId: this.navigationParams._id,
      }),
    );
    if (!res.isOk) {
      toastMessage(res);
      return false;
    }
    toast('发布成功');
    EventBus.fire('IssueAnswer');
    this.close();
    return true;
  }
}

const styles = StyleSheet.create({
  input: { height: 105, marginTop: 12, paddingHorizontal: pageMargin2, lineHeight: 25 },
  pictures: { margin: pageMargin2 },
});
