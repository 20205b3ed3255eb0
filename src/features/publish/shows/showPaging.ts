import { sentLength } from '@/app/http/encoding';
import type { Listed } from '@/app/http/paging';
import type { ApiResponse } from '@/app/http/response';
import type { Feed } from '@/app/records/feed';

export type ShowPage = ApiResponse<Listed<Feed>>;

/** Gives a page the form that the list bases read. The endpoints never say that there is more, so a list goes on until a page is empty. */
export async function asListPage(request: Promise<ShowPage>): Promise<ApiResponse> {
  const res = await request;
  if (!res.isOk) return res;
  const list = res.data.data?.list ?? [];
  const data = { ...res.data, list, hasMore: sentLength(list) > 0 };
  return { ...res, data };
}
