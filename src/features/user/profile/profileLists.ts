import { getOutboxFansNewAPI, getOutboxNewAPI } from '@/app/api/feedLists';
import { getProductsNewAPI, type ProductTagCount } from '@/app/api/products';
import { sentLength } from '@/app/http/encoding';
import type { Listed } from '@/app/http/paging';
import type { ApiResponse } from '@/app/http/response';
import { inGroupsOf, notYetHeld } from '@/app/lists';
import { sameId } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import type { PictureSet } from '@/app/records/pictureSet';
import type { Product } from '@/app/records/product';
import type { UserInfo } from '@/app/records/user';
import { isFan } from '@/app/roles';
import { getUsersPictureSetAPI } from '@/features/pictures/api';
import type { ListKind } from './tabs';

export const PostOrder = { latest: 1, hot: 2 } as const;

export type ProfileRow =
  | { kind: 'info' }
  /** The post's `_id` stands on the row too: `notYetHeld` goes by it. */
  | { kind: 'posts'; _id?: string; post: Feed }
  | { kind: 'works'; works: Product[] }
  | { kind: 'pictureSets'; sets: PictureSet[] };

export interface HeldList {
  rows: ProfileRow[];
  /** The items that the server has sent for them: the offset of the next page. */
  count: number;
  hasMore: boolean;
  /** Until then an empty list says nothing. */
  isAnswered: boolean;
  /** The last request has failed. */
  hasFailed?: boolean;
}

export const EMPTY_LIST: HeldList = { rows: [], count: 0, hasMore: false, isAnswered: false };

interface ListQuery {
  userInfo: UserInfo;
  /** One of `PostOrder`. */
  selectType: number;
  /** Null for all works. */
  selectTag: ProductTagCount | null;
}

interface Page extends HeldList {
  tagList?: ProductTagCount[];
}

function toPage<Item>(
  res: ApiResponse<Listed<Item> & Pick<Page, 'tagList'>>,
  toRows: (items: Item[]) => ProfileRow[],
): Page | undefined {
  if (!res.isOk) return undefined;
  const { list = [], tagList } = res.data.data ?? {};
  return {
    rows: toRows(list),
    count: sentLength(list),
    hasMore: !!res.data.hasMore,
    isAnswered: true,
    tagList,
  };
}

/** One page as rows, or nothing when the request failed. The first page has no `index`. */
export async function requestProfilePage(kind: ListKind, query: ListQuery, index?: number) {
  const { userInfo, selectType, selectTag } = query;
  const { userId } = userInfo;
  if (kind === 'works') {
    const res = await getProductsNewAPI({ userId, tagStatistics: 1, tag: selectTag?.tag, index });
    return toPage<Product>(res, (items) => inGroupsOf(2, items).map((works) => ({ kind, works })));
  }
  if (kind === 'pictureSets') {
    const res = await getUsersPictureSetAPI(userId, index);
    return toPage<PictureSet>(res, (items) => inGroupsOf(2, items).map((sets) => ({ kind, sets })));
  }
  const res = await (isFan(userInfo)
    ? getOutboxFansNewAPI({ userId, type: String(PostOrder.latest), index })
    : getOutboxNewAPI({ userId, type: selectType, index: index ?? 0 }));
  return toPage<Feed>(res, (items) => items.map((post) => ({ kind, _id: post._id, post })));
}

/** A later page never fills the short row of an earlier one. */
export function withPage(held: HeldList, { rows, count, hasMore }: HeldList): HeldList {
  return {
    rows: [...held.rows, ...notYetHeld(held.rows, rows)],
    count: held.count + count,
    hasMore,
    isAnswered: true,
  };
}

export function withoutPost(held: HeldList, _id: string): HeldList {
  const rows = held.rows.filter((row) => row.kind !== 'posts' || !sameId(row.post._id, _id));
  const dropped = held.rows.length - rows.length;
  return dropped > 0 ? { ...held, rows, count: held.count - dropped } : held;
}
