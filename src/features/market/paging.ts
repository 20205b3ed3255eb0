import { marketHttp } from '@/app/http/clients';
import { sentLength } from '@/app/http/encoding';
import type { Listed } from '@/app/http/paging';
import type { ApiResponse } from '@/app/http/response';

const PAGE_SIZE = 10;

/** One page from the market server. `hasMore` is true when its `list` is full; a payload without one gets an empty one. */
export async function getMarketPage<Payload extends object>(
  path: string,
  params: object,
): Promise<ApiResponse<Payload>> {
  const res = await marketHttp.get<Payload & Listed<unknown>>(path, {
    params: { limit: PAGE_SIZE, ...params },
  });
  if (!res.isOk) return res;
  const payload = res.data.data;
  if (typeof payload === 'object') payload.list ??= [];
  return { ...res, data: { ...res.data, hasMore: sentLength(payload?.list ?? []) >= PAGE_SIZE } };
}
