import { getMarketPage } from '../paging';
import type { GoodsComment } from '../types';

/** The payload is the list itself, so there is never a further page. */
export const getCommentsAPI = (spu_id: string | undefined, index = 0) =>
  getMarketPage<GoodsComment[]>('/commodity/comment/list', { spu_id, index });
