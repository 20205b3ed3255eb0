import type { ApiResponse } from '@/app/http/response';
import { LatestRequest } from '@/app/LatestRequest';
import type { Lifetime } from '@/app/Lifetime';
import { toastFailure } from '@/app/toast';
import { isNearEnd } from './ListWaterFallScreen';
import type { ScrollEvent } from './PagedScreen';

/** Asks for the page of one list that starts at `index`. */
type PageRequest<Payload> = (index: number) => Promise<ApiResponse<Payload>>;

interface Grid<Payload> {
  /** How many of the server's entries it holds. */
  count(): number;
  onPage(payload: Payload | undefined, isFirst: boolean): Promise<void>;
}

/** The pause between a further page and the next request, so that a burst of scroll events sends only one. */
const REST_MS = 1000;

/** Pages a grid from its scroll events. It does not know the end of a list: there it asks once more after each rest. */
export class ScrollPager<Payload> {
  /** The list whose rows the grid holds, which after a failed switch is not the one last asked for. */
  private shown?: PageRequest<Payload>;
  private readonly loads: LatestRequest;
  private isSwitching = false;
  private isGuardOpen = true;

  constructor(
    private readonly lifetime: Lifetime,
    private readonly grid: Grid<Payload>,
  ) {
    this.loads = new LatestRequest(lifetime);
  }

  /** Replaces the rows with the first page of this list. Pages that are still on their way are dropped. */
  async load(request: PageRequest<Payload>) {
    const isLatest = this.loads.begin();
    this.isSwitching = true;
    if (await this.fetch(request, 0)) this.shown = request;
    if (isLatest()) this.isSwitching = false;
  }

  readonly onScroll = (event: ScrollEvent) => {
    if (this.shown && this.isGuardOpen && !this.isSwitching && isNearEnd(event))
      void this.loadMore(this.shown);
  };

  private async loadMore(request: PageRequest<Payload>) {
    this.isGuardOpen = false;
    await this.fetch(request, this.grid.count());
    this.lifetime.after(REST_MS, () => (this.isGuardOpen = true));
  }

  /** Answers whether the grid took the page. */
  private async fetch(request: PageRequest<Payload>, index: number) {
    const isLatest = this.loads.watch();
    const res = await request(index);
    if (!isLatest()) return false;
    if (res.isOk) await this.grid.onPage(res.data.data, index === 0);
    else toastFailure(res);
    return res.isOk;
  }
}
