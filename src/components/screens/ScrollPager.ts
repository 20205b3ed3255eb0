import { sentLength } from '@/app/http/encoding';
import type { ApiResponse } from '@/app/http/response';
import { LatestRequest } from '@/app/LatestRequest';
import type { Lifetime } from '@/app/Lifetime';
import { toastFailure } from '@/app/toast';
import { isNearEnd } from './ListWaterFallScreen';
import { PAGE_REST_MS, type ScrollEvent } from './PagedScreen';

/** Asks for the page of one list that starts at `index`. */
type PageRequest<Payload> = (index: number) => Promise<ApiResponse<Payload>>;

interface Grid<Payload> {
  /** The page's entries; nothing for a payload that the grid does not take. */
  entriesOf(payload: Payload | undefined): unknown[] | undefined;
  onPage(payload: Payload | undefined, isFirst: boolean): Promise<void>;
}

/** Pages a grid from its scroll events. It does not know the end of a list: there it asks once more after each rest. */
export class ScrollPager<Payload> {
  /** The list whose rows the grid holds, which after a failed switch is not the one last asked for. */
  private shown?: PageRequest<Payload>;
  private readonly loads: LatestRequest;
  /** How many entries the server has sent of that list. */
  private readCount = 0;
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
    await this.fetch(request, this.readCount);
    this.lifetime.after(PAGE_REST_MS, () => (this.isGuardOpen = true));
  }

  /** Answers whether the grid took the page. */
  private async fetch(request: PageRequest<Payload>, index: number) {
    const isLatest = this.loads.watch();
    const res = await request(index);
    if (!isLatest()) return false;
    if (!res.isOk) {
      toastFailure(res);
      return false;
    }
    const payload = res.data.data;
    const entries = this.grid.entriesOf(payload);
    if (entries) this.readCount = index + sentLength(entries);
    await this.grid.onPage(payload, index === 0);
    return true;
  }
}
