/*
 * Holds the requests for the certification of a shop: its application, the validity, the rights
 * and the cost plans. The application is read from and first sent to one path, and completed
 * through another. Both posts take their body from `applicationForm`, so a field added there
 * reaches both.
 */
import type {
  ApprovalState,
  AuthenticationCostPlan,
  AuthenticationRights,
  CertificationValidity,
  Refusal,
} from '@/app/api/certification';
import { appHttp } from '@/app/http/clients';
import type { Id } from '@/app/records/common';
import type { Company } from '@/app/records/company';

export interface CompanyPapers {
  giveType?: number;
  /** 1 business licence, 2 lease contract. */
  certificateType: number;
  logo: string[];
  license: string[];
  environment: string[];
}

/**
 * What was filed comes back with the state of its approval. The papers are partial and the company
 * optional, so a form filled from this must cope with gaps.
 */
export interface CompanyAuthenticationConfig extends Partial<CompanyPapers>, ApprovalState, Refusal {
  company?: Company;
}

/**
 * Picks the name and the address out of the company, so nothing else of that record is sent. The
 * papers are spread flat beside them, not nested.
 */
function applicationForm(
  companyId: Id | undefined,
  { name, province, city, area, address }: Company,
  papers: CompanyPapers,
) {
  return { companyId, name, province, city, area, address, ...papers };
}

/**
 * The id may be undefined, and the request is made all the same.
 */
export const getCompanyApproveInfoAPI = (companyId: Id | undefined) =>
  appHttp.get<CompanyAuthenticationConfig>('/new/company/authentication/config', { params: { companyId } });

export const createCompanyApprove = (companyId: Id | undefined, company: Company, papers: CompanyPapers) =>
  appHttp.post('/new/company/authentication/config', { data: applicationForm(companyId, company, papers) });

/** Completes or resubmits the shop's application. */
export const presentCompanyInformation = (
  companyId: Id | undefined,
  company: Company,
  papers: CompanyPapers,
) =>
  appHttp.post('/new/company/authentication/config/prefectInformation', {
    data: applicationForm(companyId, company, papers),
  });

export const getCompanyExpiryDateAPI = (companyId: Id | undefined) =>
  appHttp.get<CertificationValidity>('/new/company/certification/v/info', { params: { companyId } });

/** The rights that the shop certification gives. */
export const getCompanyAuthenticationAPI = () =>
  appHttp.get<AuthenticationRights>('/new/company/authentication/v/rights');

export const getCompanyCostSelect = () =>
  appHttp.get<AuthenticationCostPlan[]>('/new/company/authentication/cost/select');
