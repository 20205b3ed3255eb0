/*
 * Wraps the requests for publishing works, gallery applications and special tattoos, handing back
 * what the shared HTTP client or paging helper returns. Adding and editing a work share one path
 * and one form type and differ by the verb: PUT adds, POST edits.
 */
import { appHttp } from '@/app/http/clients';
import { requestListedPage } from '@/app/http/paging';
import type { Product } from '@/app/records/product';
import type { SpecialTattoo, SpecialTattooQuota } from '@/app/records/specialTattoo';
import type { GalleryApplication, ProductForm } from './types';

/** `productNum` counts the user's works, this one included. */
export const addProductAPI = (data: ProductForm) =>
  appHttp.put<{ product?: Product & { productNum?: number } }>('/new/products', { data });

export const editProductAPI = (data: ProductForm) => appHttp.post<Product>('/new/products', { data });

/**
 * Takes its pictures as `image_urls`, where the two work requests above take `images`.
 */
export const addProductToGalleryAPI = (data: GalleryApplication) =>
  appHttp.post('/new/gallery/application', { data });

export const getMySpecialTattooListAPI = (index?: number) =>
  requestListedPage<SpecialTattoo>('/new/users/feed/specialtattoo/mine/list', { index });

export const getCreateSpecialTattooInfo = () =>
  appHttp.get<SpecialTattooQuota>('/new/users/specialtattoo/service');
