/*
 * Provides the three result lists of a gallery search. Works and sets share `ResultGrid`, which
 * builds the request from the subclass's type, the word and the offset, and differ in the cell
 * they draw. Manuscripts build on the manuscript feature's own screen and share only the request
 * function.
 */
import type { GalleryItem, PictureSet } from '@/app/records/pictureSet';
import { NoResults, type Row } from '@/components/uiKit';
import { ManuscriptResultsScreen } from '@/features/manuscript/components/ManuscriptResultsScreen';
import { GalleryWorkResultItem } from '../components/galleryCells';
import { PictureSetCard } from '../components/PictureSetCard';
import { SubmitButton } from '../components/SubmitButton';
import { WhiteGridScreen, whiteGridStyles } from '@/components/screens/WhiteGridScreen';
import { getGallerySearchListAPI } from '../galleryApi';
import { GallerySearchType } from '../types';

type Props = { searchWord: string };

abstract class ResultGrid<Item> extends WhiteGridScreen<never, Item, object, Props> {
  /**
   * Abstract, so a subclass without a type does not compile. Subclasses set it as a class field,
   * which happens after the base constructors have run; a request made from a constructor would
   * find it undefined.
   */
  protected abstract readonly type: typeof GallerySearchType.works | typeof GallerySearchType.sets;

  override getDataByApi(_isMore: boolean, offset: number) {
    return getGallerySearchListAPI(this.type, this.props.searchWord, offset);
  }

  override renderHeader() {
    // The tab screen around the lists already draws the title bar.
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

export class GalleryManuscriptResultList extends ManuscriptResultsScreen<Props> {
  override getDataByApi(_isMore: boolean, index: number) {
    return getGallerySearchListAPI(GallerySearchType.manuscripts, this.props.searchWord, index);
  }

  /**
   * This list does not extend `WhiteGridScreen`, so it borrows that grid's styles by hand.
   */
  override flatListStyle() {
    return [whiteGridStyles.white, whiteGridStyles.content];
  }
}
