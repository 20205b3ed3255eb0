import { marketHttp } from '@/app/http/clients';
import { getGoodsPage } from '../lists/api';

export interface HotWord {
  tag?: string;
  /** 1 is highlighted. */
  recommend?: number;
}

export const getMallSearchTagAPI = () => marketHttp.get<HotWord[]>('/mall/search/key/list');

// The server expects the text encoded twice: here, then by the query.
export const searchSKUAPI = (text: string, index = 0) =>
  getGoodsPage('/mall/search/commodity/list', { search: encodeURI(text), index });
