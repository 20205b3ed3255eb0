/*
 * Shows the files of a bought manuscript in a grid, above a receipt, and lets the user view or
 * save each one. Mounting first announces the change to other pages and then loads the detail by
 * the `_id` in the navigation parameters. The grid is drawn from the loaded list, whose length
 * also decides the size of the tiles.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Download from 'lucide-react-native/icons/download';
import { StyleSheet, View } from 'react-native';
import { downloadToAlbum } from '@/app/downloadToAlbum';
import { showImageViewer } from '@/app/host/ImagePreview';
import { oneAtATime } from '@/app/oneAtATime';
import { toastFailure } from '@/app/toast';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import {
  BlackCommonNavBar,
  Body,
  EventBus,
  Grid,
  IconButton,
  NetImage,
  Text,
  Touchable,
  WhiteScreen,
} from '@/components/uiKit';
import { getFeedsDetailAPI } from '../api';
import { fittedImageUrl } from '../images';

interface State {
  manuscript_urls: string[];
}

/**
 * One file fills the width, two or four take half each, and other counts take a third. At a width
 * of 400 that gives 400, 200 and 133; the thirds are rounded down so that three tiles never add up
 * to more than the window.
 */
function cellSide(fileCount: number) {
  if (fileCount === 1) return windowWidth;
  return fileCount === 2 || fileCount === 4 ? windowWidth / 2 : Math.trunc(windowWidth / 3);
}

/** The files of a manuscript that the user has bought. */
export class MSBuySuccessScreen extends WhiteScreen<'MSBuySuccess', State> {
  override getInitState(): State {
    // Until the load succeeds the list is empty, so the receipt is shown without tiles.
    return { manuscript_urls: [] };
  }

  override onMount() {
    // `ManuscriptPayDialog` does not fire this event when it opens this page, so it has to be
    // fired here. It comes before the load and therefore goes out even if the load fails.
    EventBus.fire('changeManuscript');
    void this.load();
  }

  override renderHeader() {
    return <BlackCommonNavBar back title="下载原图" />;
  }

  /**
   * The tile shows an address fitted to its side, while the viewer and the download receive the
   * address as loaded. The viewer gets the whole list plus the index, so it can start at the
   * tapped picture.
   */
  override renderBody() {
    const imageUrls = this.state.manuscript_urls;
    const side = cellSide(imageUrls.length);
    return (
      <Body contentContainerStyle={styles.content}>
        <Grid>
          {imageUrls.map((url, index) => (
            <View key={index}>
              <Touchable
                accessibilityLabel="查看原图"
                activeOpacity={0.9}
                onPress={() => showImageViewer({ imageUrls, index })}
              >
                <NetImage
                  source={fittedImageUrl(url, side)}
                  cut={false}
                  style={[styles.file, { width: side, height: side }]}
                />
              </Touchable>
              <IconButton
                icon={Download}
                label="保存到相册"
                size={19}
                color={colors.white}
                style={styles.download}
                onPress={() => this._save(url)}
              />
            </View>
          ))}
        </Grid>
        <View style={styles.receipt}>
          <CircleCheck size={56} color={colors.white} fill={colors.green} />
          <Text style={styles.success}>购买成功</Text>
          <Text style={styles.note}>{'此手稿仅供付费用户本人使用，\n不得公开传播分享，违者必究。'}</Text>
        </View>
      </Body>
    );
  }

  private async load() {
    const res = await getFeedsDetailAPI(this.navigationParams._id);
    // A failure is reported by a toast and leaves the state untouched.
    if (!res.isOk) return toastFailure(res);
    // A reply without a detail or without files counts as an empty list, which keeps `length` and
    // `map` in `renderBody` valid.
    this.setState({ manuscript_urls: res.data.data?.manuscript_urls ?? [] });
  }

  private readonly _save = oneAtATime(downloadToAlbum, (url) => url);
}

const styles = StyleSheet.create({
  content: { paddingBottom: 50 },
  file: { backgroundColor: colors.ground },
  download: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 39,
    height: 39,
    borderTopLeftRadius: 12,
    backgroundColor: '#000a',
  },
  receipt: { alignItems: 'center', gap: 10, marginTop: 40 },
  success: { fontSize: 18, fontWeight: '600', color: colors.green },
  note: { marginTop: 6, fontSize: 13, lineHeight: 22, color: colors.muted, textAlign: 'center' },
});
