import { appHttp } from './clients';
import { sentLength } from './encoding';
import type { ApiResponse } from './response';

export const PAGE_SIZE = 20;

/** The page size of the lists that come in a small and a full length. */
export const pageSize = (small?: boolean) => (small ? 10 : 30);

/** The payload of a page whose items are in `list`. */
export interface Listed<Item> {
  list?: Item[];
}

/** The query of a list that pages by offset. */
export interface OffsetQuery {
  /** The number of items already held. */
  index?: number;
}

type PickItems<Payload> = (payload: Payload) => unknown;

export const pickList = ({ list }: Listed<unknown>) => list;

async function requestCountedPage<Payload>(
  path: string,
  params: object,
  leastForMore: number,
  pick?: PickItems<Payload>,
): Promise<ApiResponse<Payload>> {
  const res = await appHttp.get<Payload>(path, { params });
  if (!res.isOk) return res;
  const payload = res.data.data;
  // An empty list also serves callers who expect a record: all its fields read as absent.
  if (!payload) return { ...res, data: { ...res.data, data: [] as Payload, hasMore: false } };
  const items = pick ? pick(payload) : payload;
  return {
    ...res,
    data: { ...res.data, hasMore: Array.isArray(items) && sentLength(items) >= leastForMore },
  };
}

/** One page. `hasMore` is true when it is full; `pick` finds the items where the payload is not the list itself. */
export function requestPage<Payload>(
  path: string,
  params?: object | null,
  limit = PAGE_SIZE,
  pick?: PickItems<Payload>,
) {
  return requestCountedPage(path, { limit, ...params }, limit, pick);
}

/** As `requestPage`, but `hasMore` is true as long as the page holds any item. */
export function requestPageAny<Payload>(
  path: string,
  params?: object | null,
  limit = PAGE_SIZE,
  pick?: PickItems<Payload>,
) {
  return requestCountedPage(path, { limit, ...params }, 1, pick);
}

/** `requestPage` for a payload that holds its items in `list`. `Beside` is the payload's other fields. */
export function requestListedPage<Item, Beside = unknown>(
  path: string,
  params?: object | null,
  limit?: number,
) {
  return requestPage<Listed<Item> & Beside>(path, params, limit, pickList);
}

/** A list that comes whole: no `limit` is sent, and `hasMore` is false. */
export function requestOnlyPage<Payload>(path: string, params: object = {}) {
  return requestCountedPage<Payload>(path, params, Infinity);
}
