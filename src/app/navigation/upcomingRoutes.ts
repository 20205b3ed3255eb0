/** Routes that screens already push but that this layer does not draw yet. Each moves to its feature's `routes.ts` when built. */
export interface UpcomingRouteParams {
  Chapter: { index?: number; canExam?: boolean } | undefined;
  Chat: { userId: string; nickname?: string };
  ClassCate: undefined;
  ClassDescription: { _id: string };
  CodeScanning: { from: string };
  CompanyManager: { companyId?: string | number };
  createShop: undefined;
  Delete: { removeType: number; id: string; title?: string; content?: string; image?: string };
  DismissAdCard: undefined;
  GallerySearch: undefined;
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
  PicturesSearch: undefined;
  Questions: undefined;
  RemindSetting: undefined;
  RNAppointment: { userInfo: string };
  RNShop: { companyId?: string | number };
  SalesDetail: { _id: string };
  secondHand: undefined;
  ShopCheckState: { checkInfo: string };
  ShopWorks: { companyId?: string | number; canEdit?: boolean };
  Sign: undefined;
  StudyRecordList: undefined;
  TeacherInfo: { userId?: string | number };
  Verification: { data: string };
}
