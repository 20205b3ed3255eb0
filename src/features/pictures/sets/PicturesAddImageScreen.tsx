import { ScrollView, StyleSheet } from 'react-native';
import { isPickedFor } from '@/app/host/lastPick';
import { pickPictures } from '@/app/host/pickedPaths';
import { withoutIndex } from '@/app/lists';
import { withProgress } from '@/app/progress';
import { toastFailure } from '@/app/toast';
import { asLocalPicture, MAX_PICTURES, type PictureEntry } from '@/app/upload/pictures';
import { uploadPictures } from '@/app/upload/uploadPictures';
import { BarPill } from '@/components/bars/BarPill';
import { PictureGrid } from '@/components/forms/PictureGrid';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, EventBus, Text, WhiteScreen } from '@/components/uiKit';
import { putPicturePicAddAPI } from '../pictureApi';

type State = { images: PictureEntry[] };

/** The camera sends a local path as a text, which would pass for a stored picture and never be uploaded. */
const asEntry = (picked: PictureEntry) =>
  typeof picked === 'string' && !/^https?:/i.test(picked) ? { uri: picked } : picked;

export class PicturesAddImageScreen extends WhiteScreen<'PicturesAddImage', State> {
  override getInitState(): State {
    return { images: [] };
  }

  override onMount() {
    this.listen('imagePicker', (picked) => isPickedFor(this.nav) && this.append(picked.map(asEntry)));
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        bottomLine
        renderLeftView={() => <Text style={styles.cancel}>取消</Text>}
        renderRightView={() => <BarPill active text="发布" />}
        rightEvent={this._submit}
      />
    );
  }

  override renderBody() {
    return (
      <ScrollView contentContainerStyle={styles.body}>
        <Text style={styles.hint}>一次性最多可上传 9 张图片</Text>
        <PictureGrid
          showAdd
          images={this.state.images}
          cellSize={(Math.trunc(windowWidth) - 36) / 3}
          imgDivider={3}
          showCover={!this.navigationParams.cover}
          onAdd={this._pick}
          onDelete={this._remove}
        />
      </ScrollView>
    );
  }

  override renderFloatViews() {
    return this.renderProgress();
  }

  private append(added: PictureEntry[]) {
    this.setState(({ images }) => ({ images: [...images, ...added] }));
  }

  private readonly _pick = async () => {
    const paths = await pickPictures(MAX_PICTURES - this.state.images.length);
    this.append(paths.map(asLocalPicture));
  };

  private readonly _remove = (index: number) =>
    this.setState(({ images }) => ({ images: withoutIndex(images, index) }));

  private readonly _submit = this.nav.sendAndLeave(async () => {
    const { images } = this.state;
    const urls =
      images.length > 0 ? await uploadPictures(images, { asUrls: true, onProgress: this.showProgress }) : [];
    if (!urls) return;

    const res = await withProgress(this.showProgress, putPicturePicAddAPI(this.navigationParams._id, urls));
    if (!res.isOk) return toastFailure(res);
    EventBus.fire('onRefreshPictures');
    EventBus.fire('onRefreshPicturesDetail');
    this.close();
  });
}

const styles = StyleSheet.create({
  cancel: { paddingHorizontal: 15, fontSize: 15 },
  body: { gap: 15, padding: 15 },
  hint: { fontSize: 13, color: colors.muted },
});
