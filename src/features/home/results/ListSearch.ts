import { EventBus } from '@/app/eventBus';
import type { Lifetime } from '@/app/Lifetime';

export interface ResultListProps {
  /** The word of the first search. Later words arrive by event. */
  searchWord: string;
}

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
  private searches = 0;
  private reportsLoading = false;

  constructor(public word: string) {}

  follow(follows: Follows, lifetime: Lifetime, { onWord, onDue }: Handlers) {
    this.reportsLoading = follows !== 'tabs';
    const hear = ({ searchWord }: { searchWord: string }) => {
      if (this.reportsLoading) EventBus.fire('showSearchMoreLoading');
      this.word = searchWord;
      this.searches += 1;
      onWord();
      lifetime.after(SEARCH_DELAY_MS, onDue);
    };
    for (const event of EVENTS[follows]) {
      EventBus.register(event, hear);
      lifetime.add(() => EventBus.unregister(event, hear));
    }
  }

  /** Call before a request. The answer tells afterwards whether no further word has come since. */
  watch() {
    const seen = this.searches;
    return () => seen === this.searches;
  }

  /** Passes a first page on. Whatever its outcome, that of the latest word ends the overlay. */
  async firstPage<Page>(page: Promise<Page>) {
    const isLatest = this.watch();
    const answer = await page;
    if (this.reportsLoading && isLatest()) EventBus.fire('dismissSearchMoreLoading');
    return answer;
  }
}
