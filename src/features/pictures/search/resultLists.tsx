import { StyleSheet } from 'react-native';
import type { Listed } from '@/app/http/paging';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { pictureHeight } from '@/app/pictureSize';
import type { Manuscript } from '@/app/records/manuscript';
import type { GalleryItem, PictureSet } from '@/app/records/pictureSet';
import { EmptyPicture } from '@/assets/empty/EmptyPicture';
import { windowWidth } from '@/components/metrics';
import { ListWaterFallScreen, Touchable, type Row } from '@/components/uiKit';
import { ManuscriptPicture } from '@/features/manuscript/components/ManuscriptPicture';
import { GalleryWorkResultItem } from '../components/galleryCells';
import { PictureSetCard } from '../components/PictureSetCard';
import { SubmitButton } from '../components/SubmitButton';
import { WhiteGridScreen, whiteGridStyles } from '../components/WhiteGridScreen';
import { getGallerySearchListAPI } from '../galleryApi';
import { GallerySearchType } from '../types';

type Props = { searchWord: string };

const MANUSCRIPT_WIDTH = (windowWidth - 37) / 2;
const MANUSCRIPT_GAP = 9;

const manuscriptHeight = ({ image_urls }: Manuscript) => pictureHeight(image_urls?.[0], MANUSCRIPT_WIDTH);

const NoResults = () => <EmptyPicture kind="search" width={214} style={styles.empty} />;

abstract class ResultGrid<Item> extends WhiteGridScreen<never, Item, object, Props> {
  protected abstract readonly type: typeof GallerySearchType.works | typeof GallerySearchType.sets;

  override getDataByApi(isMore?: boolean) {
    return getGallerySearchListAPI(this.type, this.props.searchWord, isMore ? this.state.list.length : 0);
  }

  override renderHeader() {
    return null;
  }

  override renderEmpty() {
    return <NoResults />;
  }
}

export class GalleryWorkResultList extends ResultGrid<GalleryItem> {
  protected readonly type = GallerySearchType.works;

  override renderItem = ({ item }: Row<GalleryItem>) => <GalleryWorkResultItem data={item} />;

  override renderFloatViews() {
    return <SubmitButton />;
  }
}

export class GallerySetResultList extends ResultGrid<PictureSet> {
  protected readonly type = GallerySearchType.sets;

  override renderItem = ({ item, index }: Row<PictureSet>) => <PictureSetCard data={item} index={index} />;
}

export class GalleryManuscriptResultList extends ListWaterFallScreen<never, Manuscript, object, Props> {
  override getDataByApi(isMore?: boolean) {
    const index = isMore ? this.state.list.length : 0;
    return getGallerySearchListAPI(GallerySearchType.manuscripts, this.props.searchWord, index);
  }

  override getRows({ data }: Envelope<Listed<Manuscript>>) {
    return data?.list;
  }

  override renderNumColumns() {
    return 2;
  }

  override preferColumnWidth() {
    return MANUSCRIPT_WIDTH;
  }

  override sideInset() {
    return 9.5;
  }

  override heightForItem(item: Manuscript) {
    return manuscriptHeight(item) + MANUSCRIPT_GAP;
  }

  override rootStyle() {
    return whiteGridStyles.white;
  }

  override flatListStyle() {
    return [whiteGridStyles.white, whiteGridStyles.content];
  }

  override renderHeader() {
    return null;
  }

  override renderEmpty() {
    return <NoResults />;
  }

  override renderItem = ({ item }: Row<Manuscript>) => (
    <Touchable accessibilityLabel="查看手稿" onPress={() => navigation.push('MSDetail', { _id: item._id })}>
      <ManuscriptPicture
        manuscript={item}
        width={MANUSCRIPT_WIDTH}
        height={manuscriptHeight(item)}
        style={styles.manuscript}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  empty: { alignSelf: 'center', marginTop: 70 },
  manuscript: { borderRadius: 4 },
});
