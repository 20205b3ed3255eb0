import { marketHttp } from '@/app/http/clients';
import type { AddressFields, MarketAddress } from './types';

const PATH = '/user/address';

export const getAddressesAPI = () => marketHttp.get<MarketAddress[]>(PATH);

export const addAddressAPI = (data: AddressFields) => marketHttp.post<MarketAddress>(PATH, { data });

export const updateAddressAPI = (data: AddressFields & { _id: string }) =>
  marketHttp.put<MarketAddress>(PATH, { data });

export const deleteAddressAPI = (_id?: string) => marketHttp.delete(PATH, { params: { _id } });

export const setDefaultAddressAPI = (_id?: string) =>
  marketHttp.post('/user/address/default', { params: { _id } });
