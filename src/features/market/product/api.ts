import { marketHttp } from '@/app/http/clients';
import { mapPayload } from '@/app/http/mapPayload';
import type { ProductPage } from '../types';

/** A product page of either shop. The server leaves the shown SKU out of `skus`; here it is the last. */
export const getProductPage = (path: string, sku_id: string | undefined, spu_id: string | undefined) =>
  mapPayload(marketHttp.get<ProductPage>(path, { params: { spu_id, sku_id } }), (page) =>
    page.skus && page.select ? { ...page, skus: [...page.skus, page.select] } : page,
  );

export const getSKUDetailAPI = (sku_id: string | undefined, spu_id: string | undefined) =>
  getProductPage('/mall/commoditypage', sku_id, spu_id);
