import { appHttp } from '../http/clients';
import { mapPayload } from '../http/mapPayload';
import { pickList, requestPageAny, type Listed, type OffsetQuery } from '../http/paging';
import type { Id, ServerTime } from '../records/common';
import type { Product } from '../records/product';

export interface ProductQuery extends OffsetQuery {
  userId?: Id;
  tag?: string;
  /** 1 asks for `tagList` too. */
  tagStatistics?: number;
  time?: ServerTime;
}

export interface ProductTagCount {
  _id?: string;
  tag?: string;
  /** How many of the user's works carry it. */
  num?: number;
}

export interface ProductTagCategory {
  title?: string;
  list?: ProductTagCount[];
}

export interface ProductPage extends Listed<Product> {
  tagList?: ProductTagCount[];
}

const WORKS_PAGE = 10;

/** A tattooist's works. */
export const getProductsNewAPI = (params?: ProductQuery | null) =>
  requestPageAny<ProductPage>('/new/portfolio/product/list', params, WORKS_PAGE, pickList);

/** Everybody's works, for staff to choose from. */
export const getAllProductAPI = (params?: ProductQuery | null) =>
  requestPageAny<Listed<Product>>('/new/admin/products/show/select/list', params, WORKS_PAGE, pickList);

/** Its payload is a list even when the request failed. @public */
export async function getProductsAPI(params?: ProductQuery | null) {
  const res = await requestPageAny<Product[]>('/new/products', params, WORKS_PAGE);
  res.data.data ||= [];
  return res;
}

export const getTagCategoryList = (params?: { userId?: Id } | null) =>
  appHttp.get<ProductTagCategory[]>('/new/portfolio/product/tag/category/list', { params });

/** One work, with the `image_urls` and `content` that let it be read like a post. */
export const getProductDetail = (_id: string) =>
  mapPayload(appHttp.get<Product>('/new/products/detail', { params: { _id } }), (work): Product => ({
    ...work,
    image_urls: work.images,
    content: `${work.title ?? ''}\n${work.description ?? ''}`,
  }));

/** Pins a work to the slot `top`; -1 unpins it. */
export const putProductsTopAPI = ({ _id, top }: { _id: string; top: number }) =>
  appHttp.put('new/products/top', { data: { _id, top } });

export const deleteProduct = (_id: string) => appHttp.delete('/new/products', { params: { _id } });

/** @public */
export const deleteProductsAPI = ({ _id }: { _id: string }) => deleteProduct(_id);

export const collectProduct = (_id: string) => appHttp.post('/new/products/favorites', { data: { _id } });

export const unCollectProduct = (_id: string) =>
  appHttp.delete('/new/products/favorites', { params: { _id } });

/** Staff copy a work into the gallery. */
export const postProductGalleryCopyAPI = ({ _id }: { _id: string }) =>
  appHttp.post('new/admin/product/gallery/copy', { data: { _id } });
