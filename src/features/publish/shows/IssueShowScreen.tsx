/*
 * Collects pictures and an optional text and sends them as an application for the fan show. The
 * form starts with the pictures from the route, and the base class supplies the picker and
 * `confirm`. A successful application is announced on the event bus before the form closes, and
 * the fan show screens respond with their success dialog.
 */
import { StyleSheet } from 'react-native';
import { publishFansShowAPI } from '@/app/api/publishing';
import { parseList } from '@/app/json';
import { toastError, toastFailure } from '@/app/toast';
import type { PictureEntry } from '@/app/upload/pictures';
import { PublishFormScreen } from '@/components/screens/PublishFormScreen';
import { colors, pageMargin2 } from '@/components/styles';
import { Body, EventBus, Input } from '@/components/uiKit';
import { postDraft } from '../post/postDraft';
import { PublishHeader } from '../PublishHeader';

interface State {
  content: string;
  imagePathList: PictureEntry[];
}

/** Applies for a place in the fan show. What it sends is an application, not a post. */
export class IssueShowScreen extends PublishFormScreen<'RNIssueShow', State> {
  override getInitState() {
    return { content: '', imagePathList: parseList<PictureEntry>(this.navigationParams.imagesData) };
  }

  /**
   * At least one picture is required. An empty text passes, as it is not checked here.
   */
  override _validateData() {
    const hasPictures = this.state.imagePathList.length > 0;
    if (!hasPictures) toastError('请选择照片');
    return hasPictures;
  }

  /** The overlay keeps the upload's last text while the application is sent. */
  override async _uploadData(images?: string[]) {
    const res = await publishFansShowAPI(postDraft({ content: this.state.content, images }));
    // Clears the overlay before the result is examined, so it is gone after a refusal as well.
    this.showProgress(undefined);
    // A refusal returns early: the form stays open with its text and pictures, and no event is
    // fired.
    if (!res.isOk) return toastFailure(res);
    EventBus.fire('publishFansShow');
    this.close();
  }

  override rootStyle() {
    return styles.root;
  }

  override renderHeader() {
    // The publish button is enabled even without pictures, so a missing picture is reported by the
    // toast in `_validateData`.
    return <PublishHeader canPublish pillStyle={styles.publish} onPublish={this.confirm} />;
  }

  override renderBody() {
    return (
      <Body>
        <Input
          autoFocus
          multiline
          placeholder="只能上传本人形象照，且一定要能看到纹身哦…"
          placeholderTextColor="#c2c0c0"
          style={styles.input}
          onChangeText={(content) => this.setState({ content })}
        />
        {this._getPicPickerWithoutTitle()}
      </Body>
    );
  }
}

const styles = StyleSheet.create({
  root: { backgroundColor: colors.white },
  publish: { width: 61, height: 27 },
  input: { height: 66, marginVertical: 12, paddingHorizontal: pageMargin2, lineHeight: 22 },
});
