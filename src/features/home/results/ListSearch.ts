import { EventBus } from '@/app/eventBus';
import type { ApiFailure, ApiResponse } from '@/app/http/response';
import { LatestRequest } from '@/app/LatestRequest';
import type { Lifetime } from '@/app/Lifetime';

export interface ResultListProps {
  /** The word of the first search. Later words arrive by event. */
  searchWord: string;
  /** A search has failed after an earlier one had loaded. The list itself shows only a failed first load. */
  onSearchFailed?: (res: ApiFailure) => void;
}

/** For a refusal that comes without a message. */
export const SEARCH_FAILED = '搜索失败';

/** Whose searches a list follows: those of the search screen's tabs, those of the search-more screen, or both. */
export type Follows = 'tabs' | 'more' | 'both';

const SEARCH_DELAY_MS = 200;

const EVENTS = {
  tabs: ['searchTabTap'],
  more: ['searchMoreTap'],
  both: ['searchTabTap', 'searchMoreTap'],
} as const;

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
  private reportsLoading = false;

  constructor(
    private readonly props: ResultListProps,
    private readonly lifetime: Lifetime,
  ) {
    this.word = props.searchWord;
    this.searches = new LatestRequest(lifetime);
  }

  follow(follows: Follows, { onWord, onDue }: Handlers) {
    this.reportsLoading = follows !== 'tabs';
    const hear = ({ searchWord }: { searchWord: string }) => {
      if (this.reportsLoading) EventBus.fire('showSearchMoreLoading');
      this.word = searchWord;
      this.searches.begin();
      onWord();
      this.lifetime.after(SEARCH_DELAY_MS, onDue);
    };
    for (const event of EVENTS[follows]) {
      EventBus.register(event, hear);
      this.lifetime.add(() => EventBus.unregister(event, hear));
    }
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

    const showsEarlierSearch = this.loadedSearch !== undefined && this.loadedSearch < this.searches.count;
    if (res.isOk) this.loadedSearch = this.searches.count;
    else if (showsEarlierSearch) this.props.onSearchFailed?.(res);
    if (this.reportsLoading) EventBus.fire('dismissSearchMoreLoading');
    return res;
  }
}
