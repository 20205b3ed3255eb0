/*
 * Fetches the equipment categories and, through a different client, the details of one category.
 */
import { appHttp, marketHttp } from '@/app/http/clients';
import type { MarketCategory, MarketCateInfo } from '../types';

export const getCateAPI = () => marketHttp.get<MarketCategory[]>('/mall/category/list');

export const getCateInfoAPI = (_id: string) =>
  appHttp.get<MarketCateInfo>('/new/mall/category/info', { params: { _id } });
