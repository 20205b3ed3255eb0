/*
 * Sends a shop's application, address change and `faith` text to the server. The first two list
 * their fields by name, so a new field in a form must be added to both the interface and the list
 * to be sent.
 */
import { pickFields } from '@/app/api/pickFields';
import { appHttp } from '@/app/http/clients';
import type { Id, RegionCode } from '@/app/records/common';

interface Address {
  city: RegionCode;
  province: RegionCode;
  area: RegionCode;
  address: string;
}

interface NewShop extends Address {
  name: string;
  logo: string;
}

/**
 * Carries the region names beside the codes, unlike an application, which sends codes alone.
 */
interface AddressChange extends Address {
  companyId: Id;
  areaName: string;
  cityName: string;
  provinceName: string;
}

/** Applies for a new shop, which staff then review. */
export const createCompany = (shop: NewShop) =>
  appHttp.post('/new/company/application', {
    data: pickFields(shop, ['city', 'province', 'area', 'name', 'address', 'logo']),
  });

/** Asks an administrator to change the shop's address. */
export const updateCompanyAddress = (change: AddressChange) =>
  appHttp.post('/new/company/applyUpdateLocation', {
    data: pickFields(change, [
      'companyId',
      'city',
      'province',
      'area',
      'areaName',
      'cityName',
      'provinceName',
      'address',
    ]),
  });

/**
 * The data goes out as given, with no list of fields to pick from.
 */
export const pugCompanyFaith = (data: { faith: string; companyId: Id }) =>
  appHttp.put('/new/company/faith', { data });
