import { ScrollView, StyleSheet } from 'react-native';
import { pickPictures } from '@/app/host/pickedPaths';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { toastFailure } from '@/app/toast';
import { MAX_PICTURES, type PictureEntry } from '@/app/upload/pictures';
import { uploadPictures } from '@/app/upload/uploadPictures';
import { PictureGrid } from '@/components/forms/PictureGrid';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, EventBus, Loading, Text, WhiteScreen } from '@/components/uiKit';
import { putPicturePicAddAPI } from '../pictureApi';

type State = { images: PictureEntry[]; busyText?: string };

/** The camera sends a local path as a text, which would pass for a stored picture and never be uploaded. */
const asEntry = (picked: PictureEntry) =>
  typeof picked === 'string' && !/^https?:/i.test(picked) ? { uri: picked } : picked;

export class PicturesAddImageScreen extends WhiteScreen<'PicturesAddImage', State> {
  override getInitState(): State {
    return { images: [] };
  }

  override onMount() {
    this.listen('imagePicker', (picked) => this._append(picked.map(asEntry)));
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        bottomLine
        renderLeftView={() => <Text style={styles.cancel}>取消</Text>}
        renderRightView={() => <Text style={styles.publish}>发布</Text>}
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
    return <Loading visible={this.state.busyText !== undefined} text={this.state.busyText} />;
  }

  private _append(added: PictureEntry[]) {
    this.setState(({ images }) => ({ images: [...images, ...added] }));
  }

  private readonly _pick = async () => {
    const paths = await pickPictures(MAX_PICTURES - this.state.images.length);
    this._append(paths.map((uri) => ({ uri })));
  };

  private readonly _remove = (index: number) =>
    this.setState(({ images }) => ({ images: images.filter((_, place) => place !== index) }));

  private readonly _showProgress = (busyText: string | undefined) => this.setState({ busyText });

  private readonly _submit = oneAtATime(async () => {
    const { images } = this.state;
    const urls =
      images.length > 0 ? await uploadPictures(images, { asUrls: true, onProgress: this._showProgress }) : [];
    if (!urls) return;

    this._showProgress('提交数据...');
    const res = await putPicturePicAddAPI(this.navigationParams._id, urls);
    this._showProgress(undefined);
    if (!res.isOk) return toastFailure(res, undefined, { succ: false });
    EventBus.fire('onRefreshPictures');
    EventBus.fire('onRefreshPicturesDetail');
    navigation.goBack();
  });
}

const styles = StyleSheet.create({
  cancel: { paddingHorizontal: 15, fontSize: 15 },
  publish: {
    marginHorizontal: 15,
    paddingHorizontal: 16,
    borderRadius: 14,
    overflow: 'hidden',
    fontSize: 14,
    fontWeight: '600',
    lineHeight: 28,
    color: colors.white,
    backgroundColor: colors.accent,
  },
  body: { gap: 15, padding: 15 },
  hint: { fontSize: 13, color: colors.muted },
});
