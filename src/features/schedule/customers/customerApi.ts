/*
 * Holds the requests for the customer service and its two lists. The lists page by time: the
 * caller passes the last row's `created`, or nothing to get the first page.
 */
import { appHttp } from '@/app/http/clients';
import { PAGE_SIZE, pickList, requestPageAny } from '@/app/http/paging';
import type { ContactPage, CustomerRecord, CustomerService, VisitorPage } from './types';

type Cursor = CustomerRecord['created'];

export const getManageInfoAPI = () => appHttp.get<CustomerService>('new/customer/management/service');

export const openCustomerAPI = () => appHttp.post('new/customer/management/service/open');

export const getCustomerListAPI = (time?: Cursor) =>
  requestPageAny<ContactPage>('new/customer/management/list', { time }, PAGE_SIZE, pickList);

export const getVisitorListAPI = (time?: Cursor) =>
  requestPageAny<VisitorPage>('/new/users/customer/visit/list', { time }, PAGE_SIZE, pickList);
