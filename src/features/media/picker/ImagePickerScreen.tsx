/*
 * Pages through the device's photos or videos, keeps an ordered choice of them and sends it out as
 * an event. The list base class asks for pages through `getDataByApi` and hands the results to the
 * success hooks, which merge them and store the cursor for the next request. Taps change
 * `selected`, from which the header count and the numbers on the cells are derived. Saving first
 * has the library open the chosen items, then fires the event and closes.
 */
import { StyleSheet } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { localFailure, localSuccess, type Envelope } from '@/app/http/response';
import { log } from '@/app/log';
import { navigation } from '@/app/navigation/navigation';
import { withProgress } from '@/app/progress';
import { toastError } from '@/app/toast';
import { colors } from '@/components/styles';
import { ListScreen, type Row } from '@/components/uiKit';
import { photoLibrary, type LibraryItem, type LibraryRequest } from '@/platform/photoLibrary';
import { CameraTile, COLUMNS, PickerCell } from './PickerCell';

const PAGE_SIZE = 20;
const CAMERA_TILE = { type: 'add' } as const;

type Entry = LibraryItem | typeof CAMERA_TILE;

interface Page {
  entries: Entry[];
  cursor?: string;
  isFull: boolean;
}

interface State {
  /** Oldest choice first. */
  selected: LibraryItem[];
  cursor?: string;
}

/**
 * Falls back to `uri` for items without an id. Choices passed in by the caller may carry another
 * `uri` than the library's entry, so the id decides first.
 */
const idOf = ({ id, uri }: LibraryItem) => id ?? uri;
const isSame = (item: LibraryItem) => (other: LibraryItem) => idOf(other) === idOf(item);

/** Chooses photos, or videos, from the device's library. */
export class ImagePickerScreen extends ListScreen<'ImagePicker', Entry, State> {
  override getInitState(): State {
    // Given items count towards the maximum even if the grid does not show them.
    return { selected: this.navigationParams.selected ?? [] };
  }

  override getHeaderProps() {
    const save = `${this.state.selected.length} / ${this.max}    保存`;
    return { title: this.title, back: true, save, onSave: this._save };
  }

  override async getDataByApi(isMore?: boolean) {
    const tiles = this.navigationParams.take && !isMore ? [CAMERA_TILE] : [];
    // The tile takes one place of the first page, so 19 items are requested there and 20 on later
    // pages.
    const size = PAGE_SIZE - tiles.length;
    const after = isMore ? this.state.cursor : undefined;
    try {
      const { items, cursor } = await photoLibrary.query({ size, kind: this.kind, after });
      const entries = [...tiles, ...items];
      return localSuccess<Page>({ entries, cursor, isFull: entries.length >= size });
    } catch (error) {
      log('The photo library could not be read.', error);
      // Returned and not thrown, so that the list treats it like any failed load and can offer a
      // retry.
      return localFailure();
    }
  }

  override onRefreshSuccess({ data }: Envelope<Page>) {
    return this.withEntries([], data);
  }

  override onLoadMoreSuccess({ data }: Envelope<Page>) {
    return this.withEntries(this.state.list, data);
  }

  override renderNumColumns() {
    return COLUMNS;
  }

  override flatListStyle() {
    return styles.list;
  }

  override renderItem = ({ item, index }: Row<Entry>) => {
    if (!('uri' in item)) return <CameraTile onPress={this._openCamera} />;
    // With the tile at index 0 the first photo is at index 1, so the index already counts from 1.
    const number = this.navigationParams.take ? index : index + 1;
    // `findIndex` gives -1 for an item that is not chosen, which becomes place 0.
    const place = this.state.selected.findIndex(isSame(item)) + 1;
    return <PickerCell item={item} number={number} place={place} onPress={this._toggle} />;
  };

  override renderFloatViews() {
    return this.renderProgress();
  }

  protected get title(): string {
    return this.navigationParams.video ? '选择视频' : '选择照片';
  }

  protected get kind(): LibraryRequest['kind'] {
    return this.navigationParams.video ? 'video' : 'photo';
  }

  private get max() {
    return this.navigationParams.max ?? 1;
  }

  /**
   * Without a page the held entries stay and loading more ends.
   */
  private withEntries(held: Entry[], page?: Page) {
    return {
      list: [...held, ...(page?.entries ?? [])],
      cursor: page?.cursor,
      hasMore: Boolean(page?.isFull),
    };
  }

  /**
   * Removes a chosen item, or appends a new one while there is room. With a maximum of 3 and 3
   * chosen, tapping a fourth leaves the choice as it was, while tapping the second removes it and
   * moves the third to place 2.
   */
  private readonly _toggle = (item: LibraryItem) =>
    this.setState(({ selected }) => {
      const others = selected.filter((other) => !isSame(item)(other));
      const joins = others.length === selected.length && selected.length < this.max;
      return { selected: joins ? [...selected, item] : others };
    });

  private readonly _openCamera = () =>
    navigation.push('CameraPhoto', { max: this.navigationParams.max, video: true });

  private readonly _save = this.nav.sendAndLeave(async () => {
    const opening = photoLibrary.open(this.state.selected);
    // On failure the handler's result is undefined, which leads to the toast with the picker still
    // open. An empty choice gives an empty array, which is truthy and is sent.
    const chosen = await withProgress(this.showProgress, opening, '加载中').catch((error: unknown) =>
      log('A chosen item could not be read.', error),
    );
    if (!chosen) return toastError('读取失败，请重试！');
    // Opening can take a while, and the user may have left meanwhile.
    if (this.nav.isGone) return;
    if (this.navigationParams.video) {
      EventBus.fire('cameraVideo', chosen);
      // Videos also close the screen beneath the picker, photos just the picker.
      this.closeScreens(2);
    } else {
      EventBus.fire('imagePicker', chosen);
      this.close();
    }
  });
}

/** The same picker, over photos and videos together. */
export class ImageVideoPickerScreen extends ImagePickerScreen {
  protected override get title() {
    return '选择照片/视频';
  }

  /**
   * Widens the query alone; which event is fired still depends on the `video` parameter.
   */
  protected override get kind() {
    return 'all' as const;
  }
}

const styles = StyleSheet.create({
  // Centres the grid, whose cells have their gaps on the left.
  list: { paddingLeft: 3, backgroundColor: colors.white },
});
