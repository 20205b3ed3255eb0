/*
 * Gives the sandbox a title, a persona and, where needed, parameters for opening the approval
 * screens. The values are plain data built once when the module loads, as none of them needs the
 * sandbox's origin.
 */
import type { approveRoutes } from '@/features/approve/routes';
import { ids } from '../seed/ids';
import type { Examples } from './example';

/**
 * Makes a JSON map from one fee's id to the quantity 1, with the id itself as the key.
 */
const oneOf = (feeId: string) => JSON.stringify({ [feeId]: 1 });

/**
 * The two payment screens take that map in different forms: RNNameApprove as plain JSON inside
 * state, RNShopApprove directly as param and URL-encoded, so that its opening {" becomes %7B%22.
 */
export const approveExamples: Examples<typeof approveRoutes> = {
  CompanyApprove: { title: '营业认证申请', user: 'owner' },
  CompanyApproveExplain: { title: '营业认证说明', user: 'owner' },
  IdentifyingExplain: { title: '认证标识说明', user: 'tattooist', params: { type: 3 } },
  InformationInReview: { title: '资料审核中', user: 'tattooist', params: { title: '实名认证' } },
  NameApprove: { title: '实名认证申请', user: 'tattooist' },
  NameApproveExplainRN: { title: '实名认证说明', user: 'tattooist' },
  RecruitStudentApply: { title: '申请入驻', user: 'tattooist' },
  RecruitStudentExplain: { title: '培训机构入驻说明', user: 'tattooist' },
  RNAppointment: { title: '认证管理', user: 'tattooist' },
  RNNameApprove: {
    title: '实名认证缴费',
    user: 'tattooist',
    params: { state: { param: oneOf(ids.fees.nameYear) } },
  },
  RNNameApproveNew: { title: '实名认证套餐', user: 'owner' },
  RNShopApprove: {
    title: '营业认证缴费',
    user: 'owner',
    params: { param: encodeURIComponent(oneOf(ids.fees.shopYear)) },
  },
  RNShopApproveNew: { title: '营业认证套餐', user: 'owner' },
  Sign: { title: '申请签约', user: 'tattooist' },
  SignExplain: { title: '签约保障说明', user: 'owner' },
  SkillApprove: { title: '手艺认证申请', user: 'owner' },
  SkillApproveExplain: { title: '手艺认证说明', user: 'tattooist', hostOnly: true },
};
