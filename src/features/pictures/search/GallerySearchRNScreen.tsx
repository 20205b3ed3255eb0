/*
 * Shows the pictures of one tag in two columns, under a header titled with the keyword. The base
 * list screen drives the loading; the code here supplies the request and the row layout, and drops
 * pictures already held when a further page arrives.
 */
import { StyleSheet } from 'react-native';
import { getGSListAPI } from '@/app/api/gallery';
import type { Envelope } from '@/app/http/response';
import type { GalleryItem } from '@/app/records/pictureSet';
import { windowWidth } from '@/components/metrics';
import { ListScreen, NetImage, type Row } from '@/components/uiKit';

const DEFAULT_TAG = '胸部';

/** A whole number from `lower` up to, but not including, `upper`. */
const getRandom = (upper: number, lower: number) => Math.floor(lower + Math.random() * (upper - lower));

/**
 * The key by which repeats are found: the first image's address, or the item's id if it has no
 * image.
 */
const pictureOf = ({ image_urls, _id }: GalleryItem) => image_urls?.[0] ?? _id;

/** The gallery's pictures of one tag. */
export class GallerySearchRNScreen extends ListScreen<'GallerySearchRN', GalleryItem> {
  override getHeaderProps() {
    return { title: this.navigationParams.keyword, back: true };
  }

  override getDataByApi() {
    // `||` makes an empty keyword fall back as well as a missing one. The header keeps the keyword
    // as given and does not show the fallback.
    return getGSListAPI(this.navigationParams.keyword || DEFAULT_TAG);
  }

  /** The request has no page position, so a further page may repeat what is held. */
  override onLoadMoreSuccess({ data = [], ...envelope }: Envelope<GalleryItem[]>) {
    // Collected before the page is merged. With `one` and `two` held, a page of `one`, `two`,
    // `three` passes on only `three`.
    const held = new Set(this.state.list.map(pictureOf));
    return super.onLoadMoreSuccess({ ...envelope, data: data.filter((item) => !held.has(pictureOf(item))) });
  }

  override renderNumColumns() {
    return 2;
  }

  override getListProps() {
    return { columnWrapperStyle: styles.row };
  }

  override rowHeight() {
    return 250;
  }

  override renderItem = ({ item }: Row<GalleryItem>) => (
    <NetImage
      source={item.image_urls?.[0]}
      quality={250 / windowWidth}
      style={[styles.picture, { height: getRandom(600, 200) }]}
    />
  );
}

/**
 * At a window width of 375 a picture is trunc(370 / 2 - 20) = 165 wide.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'space-between', paddingRight: 10 },
  picture: { width: Math.trunc((windowWidth - 5) / 2 - 20), marginLeft: 10, marginTop: 10, borderRadius: 4 },
});
