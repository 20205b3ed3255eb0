/*
 * Pairs route names with the parameters their screens are opened with, purely as types, so nothing
 * here exists at run time. A route typed `undefined` takes no parameters.
 */
import type { Company } from '../records/company';

/** Routes that screens already push but that this layer does not draw yet. Each moves to its feature's `routes.ts` when built. */
export interface UpcomingRouteParams {
  /**
   * The union with `undefined` lets the route be opened with no parameters at all, besides each
   * field being optional.
   */
  Chapter: { index?: number; canExam?: boolean } | undefined;
  Chat: { userId: string; nickname?: string };
  ClassCate: undefined;
  ClassDescription: { _id: string };
  CodeScanning: { from: string };
  CompanyManager: { companyId?: string | number };
  /**
   * Picked from `Company`, where each of these fields is optional, so any of them may be missing.
   */
  ConfirmAddress: Pick<Company, 'province' | 'city' | 'area' | 'address' | 'companyId'>;
  createShop: undefined;
  Delete: { removeType: number; id: string; title?: string; content?: string; image?: string };
  DismissAdCard: undefined;
  IdentifyingExplain: { type: number };
  JobDetail: { _id: string; showManagerBtn?: boolean };
  ManageList: undefined;
  ManageTeam: undefined;
  MSDetail: { _id: string };
  MSList: undefined;
  MyCoupons: undefined;
  NameApprove: undefined;
  OrderAndIncome: undefined;
  OrderManage: undefined;
  Questions: undefined;
  RemindSetting: undefined;
  RNAppointment: { userInfo: string };
  RNShop: { companyId?: string | number };
  SalesDetail: { _id: string };
  SalesTattooList: { specialType: number };
  secondHand: undefined;
  /**
   * JSON text, not an object: `toShopCreation` stringifies the application before it pushes this
   * route.
   */
  ShopCheckState: { checkInfo: string };
  ShopWorks: { companyId?: string | number; canEdit?: boolean };
  Sign: undefined;
  StoreCouponList: undefined;
  StoreRank: undefined;
  StudyRecordList: undefined;
  TattooRankListTabs: undefined;
  TeacherInfo: { userId?: string | number };
  Verification: { data: string };
}
