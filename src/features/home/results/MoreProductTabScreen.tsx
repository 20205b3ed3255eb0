/*
 * Lists works from two sources in turn, each under its own title, with a strip of material topics
 * on top. `getPage` asks the source that `loadProduct` selects, and an empty gallery page switches
 * it to the tattooists. The success handlers merge each page into the sections, after which
 * `fillScreen` asks for another if the list cannot prompt one by scrolling. A refresh starts again
 * with the gallery.
 */
import { SectionList } from 'react-native';
import { getSuCaiListAPI, type MaterialTopic } from '@/app/api/feedLists';
import { getNewGalleryListMoreListAPINew } from '@/app/api/gallery';
import { getSearchProductMoreListAPI } from '@/app/api/search';
import { sentLength } from '@/app/http/encoding';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import type { GalleryItem } from '@/app/records/pictureSet';
import { toastMessage } from '@/app/toast';
import { windowHeight } from '@/components/metrics';
import { WINDOW_SIZE } from '@/components/screens/ListScreen';
import { ResultTitle } from '../rows/ResultTitle';
import { WORK_ROW_HEIGHT, WorkTiles } from '../rows/WorkTiles';
import { MaterialStrip } from './MaterialStrip';
import { ResultList } from './ResultList';
import {
  cursorAfter,
  inPairs,
  MORE_WORKS,
  withWorks,
  WORKS,
  worksUnder,
  type WorkSection,
} from './workSections';

interface State {
  /**
   * Absent until the first answer. A failed request leaves the earlier topics in place.
   */
  sucaiData?: MaterialTopic[];
}

/** The works found by a word: first all that the gallery has, then those of the tattooists. */
export class RawMoreProductTabScreen extends ResultList<WorkSection, State> {
  protected readonly title = WORKS;

  /** True once the gallery has run out. */
  private loadProduct = false;
  /**
   * Compared by identity in `onLoadMore`: a new array means that a page arrived, even an empty
   * one.
   */
  private lastPage: GalleryItem[] = [];
  /** The offset in the gallery. */
  private sentCount = 0;

  override onMount() {
    // `follow` only reports later words, so the topics for the first word are requested here.
    super.onMount();
    void this.loadMaterials();
  }

  protected override onWord() {
    super.onWord();
    // Works of the old word must not stand under the new one during the delay before its search.
    this.setState({ list: [] });
  }

  protected override onSearchDue() {
    super.onSearchDue();
    void this.loadMaterials();
  }

  override async onRefresh() {
    // Must come before the request, because `getPage` reads it to choose the source.
    this.loadProduct = false;
    const succeeded = await super.onRefresh();
    if (succeeded) this.fillScreen();
    return succeeded;
  }

  override async onLoadMore() {
    const pageBefore = this.lastPage;
    await super.onLoadMore();
    // After a failure `lastPage` is still the same array. Asking again then would repeat a failing
    // request without end.
    if (this.lastPage !== pageBefore) this.fillScreen();
  }

  protected getPage(word: string, index?: number) {
    const held =
      index === undefined ? [] : worksUnder(this.state.list, this.loadProduct ? MORE_WORKS : WORKS);
    // The cursor comes from the current source's own section, so the first tattooist page starts
    // with empty texts although gallery works are held. After seven gallery works t0 to t6, the
    // next gallery request sends t6 and the offset 7.
    const { time, refreshed } = cursorAfter(held);
    if (this.loadProduct) return getSearchProductMoreListAPI(word, time, refreshed);
    const offset = index === undefined ? 0 : this.sentCount;
    return getNewGalleryListMoreListAPINew({ tag: word, time, refreshed, index: offset });
  }

  override onRefreshSuccess({ data = [] }: Envelope<GalleryItem[]>) {
    this.sentCount = sentLength(data);
    // There is more even after an empty gallery page, since the tattooists are yet to be asked.
    return this.withWorksPage([], data, true);
  }

  override onLoadMoreSuccess({ data = [] }: Envelope<GalleryItem[]>) {
    this.sentCount += sentLength(data);
    // Worked out before the switch below. An empty gallery page still sees `loadProduct` as false
    // and so reports more to come; an empty tattooist page reports the end.
    const patch = this.withWorksPage(this.state.list, data, data.length > 0 || !this.loadProduct);
    if (data.length === 0) this.loadProduct = true;
    return patch;
  }

  override _getHeaderComponent() {
    const { sucaiData } = this.state;
    if (!sucaiData?.length) return null;
    return (
      <MaterialStrip
        topics={sucaiData}
        onAll={() => navigation.push('ListMaterial', { tag: this.search.word })}
      />
    );
  }

  /**
   * Replaces the base class's list to get section headers, and therefore has to pass on the pull,
   * the paging and the footer itself.
   */
  override renderSuccessBody() {
    return (
      <SectionList
        sections={this.state.list.map(inPairs)}
        keyExtractor={(_pair, index) => String(index)}
        renderItem={({ item }) => <WorkTiles works={item} />}
        renderSectionHeader={({ section }) => <ResultTitle>{section.title}</ResultTitle>}
        stickySectionHeadersEnabled={false}
        ListHeaderComponent={this._getHeaderComponent()}
        ListEmptyComponent={this.renderEmpty()}
        ListFooterComponent={this.renderListFooter()}
        refreshing={this.isSpinning}
        onRefresh={this.pull}
        onEndReached={this.loadMore}
        onEndReachedThreshold={0.1}
        windowSize={WINDOW_SIZE}
        keyboardShouldPersistTaps="handled"
      />
    );
  }

  private withWorksPage(held: WorkSection[], page: GalleryItem[], hasMore: boolean) {
    this.lastPage = page;
    return { list: withWorks(held, this.loadProduct ? MORE_WORKS : WORKS, page), hasMore };
  }

  /** A list that has not grown, or is too short to scroll, never reports its end. */
  private fillScreen() {
    // Pairs are counted per section, as a row never spans two: seven and three works make 4 + 2 =
    // 6 rows, not 5.
    const rows = this.state.list.flatMap((section) => inPairs(section).data).length;
    if (this.lastPage.length === 0 || rows * WORK_ROW_HEIGHT < windowHeight) this.loadMore();
  }

  private async loadMaterials() {
    // Watches the current search instead of beginning one, which would make the first page of
    // works count as outdated.
    const isLatest = this.search.watch();
    const res = await getSuCaiListAPI(this.search.word, '', '1');
    if (!isLatest()) return;
    if (res.isOk) this.setState({ sucaiData: res.data.data });
    else toastMessage(res);
  }
}
