import { EventBus } from '@/app/eventBus';
import type { ApiResponse } from '@/app/http/response';
import { LatestRequest } from '@/app/LatestRequest';
import type { Lifetime } from '@/app/Lifetime';
import { hearOnTop } from '@/app/navigation/hearOnTop';
import type { ScreenNav } from '@/app/navigation/ScreenNav';
import { toastFailure } from '@/app/toast';

export interface ResultListProps {
  /** The word of the first search. Later words arrive by event. */
  searchWord: string;
  /** The list is the only one of the search-more screen, which has searches and an overlay of its own. */
  isMore?: boolean;
}

/** For a refusal that comes without a message. */
export const SEARCH_FAILED = '搜索失败';

const SEARCH_DELAY_MS = 200;

interface Handlers {
  /** At once, for every new word. */
  onWord: () => void;
  /** A moment later, when the list should search for it. */
  onDue: () => void;
}

/** The word that one result list shows. It also keeps the search-more screen's overlay in step with that list. */
export class ListSearch {
  word: string;

  private readonly searches: LatestRequest;
  /** The number of the search that succeeded last. */
  private loadedSearch?: number;

  constructor(
    private readonly props: ResultListProps,
    private readonly lifetime: Lifetime,
    private readonly nav: ScreenNav,
  ) {
    this.word = props.searchWord;
    this.searches = new LatestRequest(lifetime);
  }

  follow({ onWord, onDue }: Handlers) {
    const { isMore } = this.props;
    const hear = ({ searchWord }: { searchWord: string }) => {
      if (isMore) EventBus.fire('showSearchMoreLoading');
      this.word = searchWord;
      this.searches.begin();
      onWord();
      this.lifetime.after(SEARCH_DELAY_MS, onDue);
    };
    this.lifetime.add(hearOnTop(this.nav, isMore ? 'searchMoreTap' : 'searchTabTap', hear));
  }

  /** Call before a request. The answer tells afterwards whether the list is still open and no further word has come. */
  watch() {
    return this.searches.watch();
  }

  /** Passes a first page on. Whatever its outcome, that of the latest word ends the overlay. */
  async firstPage(page: Promise<ApiResponse>) {
    const isLatest = this.watch();
    const res = await page;
    if (!isLatest()) return res;

    const { isMore } = this.props;
    if (res.isOk) this.loadedSearch = this.searches.count;
    else if (isMore && this.showsEarlierSearch) toastFailure(res, SEARCH_FAILED);
    if (isMore) EventBus.fire('dismissSearchMoreLoading');
    return res;
  }

  /** For `onRefreshFailed`. A tab shows a refused search as it does a failed first load: nobody else tells of it. */
  get failure() {
    return !this.props.isMore && this.showsEarlierSearch ? { initiateState: -1 } : {};
  }

  private get showsEarlierSearch() {
    return this.loadedSearch !== undefined && this.loadedSearch < this.searches.count;
  }
}
