import { appHttp } from '../http/clients';
import type { Flag, Id } from '../records/common';
import type { Company } from '../records/company';
import type { SpecialTattoo } from '../records/specialTattoo';
import type { CompanyAssessment } from './companyAssessments';
import type { CompanyWork } from './companyPictures';
import type { Clerk } from './companyTeam';

/** A shop's offer in one of the platform's coupon activities. */
export interface CompanyActivityOffer {
  _id: string;
  activitiesId?: string;
  /** 1 voucher, 2 discount. */
  type?: number;
  discountContent?: {
    consumption?: number | string;
    reduction?: number | string;
    discountRange?: string;
    discount?: number | string;
  };
  subtitle?: string;
  availableNum?: number;
  receiveNum?: number;
  /** 1 when the viewer has claimed one. */
  received?: number;
}

export interface CompanyHome {
  company?: Company;
  companyWorks?: { count?: number; list?: CompanyWork[] };
  /** The host page of the shop's training admissions. */
  companyTraining?: { type?: number | string; url?: string };
  assessmentList?: CompanyAssessment[];
  assessmentNum?: number;
  clerks?: Clerk[];
  specialTattooList?: SpecialTattoo[];
  companyActivityList?: CompanyActivityOffer[];
}

/** A shop as its management page shows it. */
export interface CompanyManagement extends Company {
  clerks?: Clerk[];
  worksList?: { list?: CompanyWork[] };
  companyWorksNum?: number;
  /** It has special-price tattoos. */
  specialTattoo?: Flag;
  /** It is enrolled in a coupon activity. */
  companyActivity?: Flag;
}

export interface ShopApplication {
  /** 0 and 1 in review, 2 rejected. */
  applicationStatus?: number | string;
  /** Why it was rejected. */
  remark?: string;
}

export const getCompanyHomeAPI = (
  companyId: Id,
  location?: string,
  assessment?: number,
  noClerkProduct?: number,
  companyWorks?: number,
) =>
  appHttp.get<CompanyHome>('/new/company/home', {
    params: { companyId, location, assessment, noClerkProduct, companyWorks, showActivity: 1 },
  });

export const companyInfoAPI = (companyId: Id, clerks?: number) =>
  appHttp.get<{ company?: Company }>('new/company/info', { params: { companyId, clerks } });

/** The shop as its owner manages it. */
export const getCompanyManagementAPI = (companyId?: Id) =>
  appHttp.get<CompanyManagement>('/new/company/management', { params: { companyId } });

/** The user's own application to open a shop; absent when there is none. */
export const getCompanyApplicationAPI = () => appHttp.get<ShopApplication>('/new/company/application');

export const postCompanyFavoritesAPI = (companyId?: Id) =>
  appHttp.post('/new/company/favorites', { data: { companyId } });

export const deleteCompanyFavoritesAPI = (companyId?: Id) =>
  appHttp.delete('/new/company/favorites', { params: { companyId } });

/** @public */
export const getCompanyFavoritesAPI = () => appHttp.get<Company[]>('/new/company/favorites');

export const putCompanyWxServiceAPI = (companyId: Id, companyWxNum: string) =>
  appHttp.put('/new/company/wx/service', { params: { companyId, companyWxNum } });

export const postCompanyPhoneAPI = (companyId: Id, phoneNum: string) =>
  appHttp.post('/V3.0.0/Company/info', { data: { companyId, phoneNum } });

export const postCompanyLogoAPI = (companyId: Id, logo: string) =>
  appHttp.post('/V3.0.0/Company/info', { data: { companyId, logo } });

/** Makes a member the one who answers the shop's private messages. */
export const putHXServiceAPI = (userId: Id, companyId: Id) =>
  appHttp.put('/new/company/hx/service', { params: { userId, companyId } });
