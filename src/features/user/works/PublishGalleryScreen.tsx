import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { commonStyles, pageMargin2 } from '@/components/styles';
import { Chip, Divider, Text } from '@/components/uiKit';
import { addProductToGalleryAPI } from '@/features/feed/publishApi';
import type { GalleryApplication } from '@/features/feed/types';
import { isAndroid } from '@/platform/os';
import { ProductPublishForm } from './ProductPublishForm';

interface State {
  /** Where the pictures come from, as the server codes it. */
  genre?: number;
}

const SOURCES = [
  { text: '原创', genre: 0 },
  { text: '转载', genre: 1 },
];

export class PublishGalleryScreen extends ProductPublishForm<State> {
  override title = '图库投稿';

  override _getSubmitApi() {
    return addProductToGalleryAPI;
  }

  override _getSubmitData(images: string[] = []): GalleryApplication {
    return { ...this.workFields(), image_urls: images, genre: this.state.genre ?? 0 };
  }

  override _submitSuccess() {
    if (this.state._id) return;
    super._submitSuccess();
    if (!isAndroid) this.nav.push('AddGalleryFinish');
    else this.close(true, () => navigation.push('AddGalleryFinish'));
  }

  override getStoryLabel() {
    return '作品描述（选填）';
  }

  override renderOwnRows() {
    return (
      <>
        <View style={[commonStyles.row, styles.row]}>
          <Text style={styles.label}>作品来源</Text>
          {SOURCES.map(({ text, genre }) => (
            <Chip
              key={genre}
              text={text}
              selected={genre === this.state.genre}
              look={genre === this.state.genre ? 'pale' : 'plain'}
              onPress={() => this.setState({ genre })}
            />
          ))}
        </View>
        <Divider inset={pageMargin2} />
      </>
    );
  }

  protected override whatIsMissing() {
    return super.whatIsMissing() ?? (this.state.genre === undefined ? '请选择作品来源' : undefined);
  }
}

const styles = StyleSheet.create({
  row: { height: 50, gap: 10, paddingHorizontal: pageMargin2 },
  label: { flex: 1, fontSize: 15 },
});
