/*
 * Holds the requests for a user's certifications: reads of their state and validity, and two
 * applications, for signing and for enrolment. Both applications are built by `submitTo` and send
 * the same four inputs, so they differ in their path alone.
 */
import type { CertificationValidity } from '@/app/api/certification';
import { withEncrypted } from '@/app/api/encrypted';
import { appHttp } from '@/app/http/clients';
import type { Id } from '@/app/records/common';
import type { ApproveInfo, ContractApplication, SkillValidity } from './types';

/**
 * Takes the path first and answers the function that submits. The phone is not put in the body
 * directly: `withEncrypted` turns it into a credential, whose fields are spread between the
 * others, and the post starts only in its callback.
 */
const submitTo = (path: string) => (realName: string, phone: string, wxNum: string, cityName: string) =>
  withEncrypted(phone, (credential) =>
    appHttp.post(path, { data: { realName, ...credential, wxNum, cityName } }),
  );

export const approvalsApi = {
  getApproveInfoAPI: () => appHttp.get<ApproveInfo>('/new/users/certification/management'),

  getHandicraftInfoAPI: () => appHttp.get<SkillValidity>('/new/users/handicraft/certification/info'),

  getCompanySignInfoAPI: (companyId?: Id) =>
    appHttp.get<CertificationValidity>('/new/company/certification/sign/info', { params: { companyId } }),

  getSignInfoAPI: () => appHttp.get<ContractApplication>('/new/users/sign/authentication/config'),

  createSignApprove: submitTo('/new/users/sign/authentication'),

  getEnrolmentInfoAPI: () =>
    appHttp.get<CertificationValidity>('/new/users/enrolmentApply/certification/info'),

  getEnrolmentApplyInfoAPI: () => appHttp.get<ContractApplication>('/new/users/enrolmentApply/info'),

  // The server has this one under "user", in the singular.
  createEnrolmentApply: submitTo('/new/user/enrolmentApply/submit'),
};
