/*
 * The feedback form collects a text and up to five pictures, uploads the pictures and then posts
 * the text with their addresses. Pictures arrive in two ways, as the answer to the picker call and
 * through the 'imagePicker' event, and both end in _add, which keeps the limit. The text, the
 * progress display and the final request come from RemarkFormScreen.
 */
import { StyleSheet, View } from 'react-native';
import { isPickedFor } from '@/app/host/lastPick';
import { pickPictures } from '@/app/host/pickedPaths';
import { withoutIndex } from '@/app/lists';
import { toastError } from '@/app/toast';
import { asLocalPicture, type LocalPicture, type PictureEntry } from '@/app/upload/pictures';
import { uploadPictures } from '@/app/upload/uploadPictures';
import { PictureGrid } from '@/components/forms/PictureGrid';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, FooterAction, Text } from '@/components/uiKit';
import { postAppFeedback } from '../settingApi';
import { RemarkFormScreen } from './RemarkFormScreen';

interface State {
  pictures: LocalPicture[];
}

const MAX_PICTURES = 5;
const GAP = 8;

export class AppFeedbackScreen extends RemarkFormScreen<'AppFeedback', State> {
  override getInitState(): State {
    return { pictures: [] };
  }

  override onMount() {
    // The event is not addressed to one screen, so isPickedFor decides whether this one takes the
    // pictures.
    this.listen('imagePicker', (picked) => isPickedFor(this.nav) && this._add(picked));
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="意见反馈" />;
  }

  /**
   * Three cells and two gaps fill a row between the page margins. A window 390 wide with margins
   * of 15 gives (390 - 30 - 16) / 3, about 114.7 a cell.
   */
  override renderBody() {
    const { pictures } = this.state;
    return this.renderForm(
      '您有什么想要吐槽的吗？',
      '请您输入反馈意见，帮助我们变得更好',
      <>
        <View style={[commonStyles.row, styles.picturesHead]}>
          <Text style={styles.title}>上传图片</Text>
          <Text style={styles.count}>{`${pictures.length}/${MAX_PICTURES}`}</Text>
        </View>
        <PictureGrid
          images={pictures}
          cellSize={(windowWidth - 2 * pageMargin2 - 2 * GAP) / 3}
          imgDivider={GAP}
          imgRadius={6}
          addWhileFewerThan={MAX_PICTURES}
          onAdd={this._pick}
          onPicturePress={this._pick}
          onDelete={(index) => this.setState({ pictures: withoutIndex(pictures, index) })}
        />
      </>,
    );
  }

  override renderFooter() {
    return <FooterAction text="提交" onPress={this._submit} />;
  }

  private readonly _pick = async () => {
    // With three pictures held the picker is asked for at most two; with five it is not opened.
    const room = MAX_PICTURES - this.state.pictures.length;
    if (room > 0) this._add(await pickPictures(room));
  };

  /**
   * Works from the state at the time of the update, since pictures may have come in while the
   * picker was open. Three held and three picked make six, and the slice drops the last.
   */
  private readonly _add = (picked: PictureEntry[] = []) =>
    this.setState(({ pictures }) => ({
      pictures: [...pictures, ...picked.map(asLocalPicture)].slice(0, MAX_PICTURES),
    }));

  private readonly _submit = this.nav.sendAndLeave(async () => {
    const { remark, pictures } = this.state;
    if (!remark) return toastError('请填写文字！');
    const options = { asUrls: true, formPost: true, onProgress: this.showProgress };
    // The addresses must exist before the feedback can name them. Without pictures the upload is
    // skipped and an empty list is sent; when the upload yields no list, nothing is posted and the
    // form stays.
    const urls = pictures.length > 0 ? await uploadPictures(pictures, options) : [];
    if (urls) await this.send(postAppFeedback(remark, urls));
  });
}

const styles = StyleSheet.create({
  picturesHead: { justifyContent: 'space-between', marginTop: 10 },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  count: { fontSize: 12, color: colors.muted },
});
