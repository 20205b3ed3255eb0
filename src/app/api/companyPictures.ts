/*
 * Lists and edits a shop's works and the photos of its premises. A work is a record that is
 * deleted by its `_id`, while a photo is a bare string without an id, so removing one means
 * sending the list that is left.
 */
import { appHttp } from '../http/clients';
import { requestListedPage, requestPage } from '../http/paging';
import type { Id } from '../records/common';

export interface CompanyWork {
  _id: string;
  image?: string;
}

export const getCompanyWorkListAPI = (companyId: Id, index = 0) =>
  requestListedPage<CompanyWork>('/new/company/work/list', { companyId, index });

/** `images` is the JSON text of a list of addresses. */
export const postCompanyWorkAPI = (companyId: Id, images: string) =>
  appHttp.post('/new/company/work', { data: { companyId, images } });

export const deleteCompanyWorkAPI = (_id: string) => appHttp.delete('/new/company/work', { params: { _id } });

/**
 * Load every page before building the list for `deleteCompanyEnvironmentAPI`: one made from the
 * first page alone would leave out the later photos.
 */
export const getCompanyEnvironmentListAPI = (companyId: Id, index = 0) =>
  requestPage<string[]>('new/company/accreditation/environment', { companyId, index });

/** Adds photos of the premises. */
export const postCompanyEnvironmentAPI = (companyId: Id, environment: string[]) =>
  appHttp.put('new/company/accreditation/environment', { data: { companyId, environment } });

/** `environment` is the photos that remain. */
export const deleteCompanyEnvironmentAPI = (companyId: Id, environment: string[]) =>
  appHttp.put('new/company/accreditation/environment/update', { data: { companyId, environment } });
