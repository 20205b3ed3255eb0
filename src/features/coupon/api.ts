import { appHttp } from '@/app/http/clients';
import { requestListedPage, requestPage, type OffsetQuery } from '@/app/http/paging';
import type { ApiResponse } from '@/app/http/response';
import type { Id, RegionCode } from '@/app/records/common';
import type {
  ActivityRegistration,
  ActivityShop,
  CompanyActivity,
  CouponRecord,
  Enrolment,
  ShopActivity,
  UserStoreCoupon,
} from './types';

interface CityQuery extends OffsetQuery {
  province?: RegionCode;
  city?: RegionCode;
  area?: RegionCode;
}

interface ShopQuery extends OffsetQuery {
  status: string;
  companyId?: Id;
}

interface Quantity {
  availableNum: number | string;
}

/** This service also refuses with a 2xx reply, so a write is `isOk` only when its `code` is 0. */
async function write<Payload>(path: string, data: object): Promise<ApiResponse<Payload>> {
  const res = await appHttp.post<Payload>(path, { data });
  return res.isOk && res.data.code !== 0 ? { ...res, isOk: false } : res;
}

// For customers.

export const companyActivityLis = (query: CityQuery) =>
  requestListedPage<ActivityShop>('/new/companyActivity/companyActivityList', {
    ...query,
    area: query.area || undefined,
  });

/** Claims one of a shop's coupons. */
export const getCoupons = (enrolment: Enrolment) => write('/new/companyActivity/getCoupons', enrolment);

/** `status` is one of `CouponStatus`. */
export const getUserCouponList = (query: OffsetQuery & { status: number }) =>
  requestListedPage<UserStoreCoupon>('/new/companyActivity/user/userCouponList', query);

export const getRule = () => requestPage<string[]>('/new/companyActivity/getRule');

// For shops.

/** `status` is one of `ActivityStatus`. */
export const getCompanyActivityList = (query: ShopQuery) =>
  requestListedPage<CompanyActivity>('/new/companyActivity/getCompanyActivityList', query);

export const getActivityInfo = (params: ShopActivity) =>
  appHttp.get<ActivityRegistration>('/new/companyActivity/getActivityInfo', { params });

export const registrationActivities = (form: ShopActivity & Quantity) =>
  write('/new/companyActivity/registrationActivities', form);

export const editQuantityReceived = (form: Enrolment & Quantity) =>
  write('/new/companyActivity/editQuantityReceived', form);

export const quitTheActivity = (enrolment: Enrolment) =>
  write('/new/companyActivity/quitTheActivity', enrolment);

/** `status` is one of `RecordStatus`. Without `regId` it lists the records of all activities. */
export const getWriteOffRecord = (query: ShopQuery & { regId?: string }) =>
  requestListedPage<CouponRecord>('/new/companyActivity/user/writeOffRecord', query);

export const writeOffDiscount = (form: { number: string }) =>
  write<UserStoreCoupon>('/new/companyActivity/writeOffDiscount', form);
