/*
 * Turns the codes and counts of a management record into the texts and colours of its rows, with a
 * wording for values that are missing or unknown.
 */
import type { CompanyManagement } from '@/app/api/company';
import { knownRegionNames } from '@/app/regions';

export interface Standing {
  text: string;
  color: string;
}

const missing = (text: string) => ({ text, color: '#FF302E' });
const certified = (text: string) => ({ text, color: '#2776F4' });
const signed = (text: string) => ({ text, color: '#FF5700' });

/**
 * Only listed codes have a text of their own. A missing status becomes 0, which is not listed, and
 * so ends in the fallback of `certificationOf`, as would an unlisted 4.
 */
const CERTIFICATIONS: Record<number, Standing> = {
  [-1]: missing('待年审'),
  1: certified('已认证'),
  2: missing('待年审'),
  3: certified('3年认证'),
  5: certified('5年认证'),
};

const SIGNINGS: Record<number, Standing> = {
  1: signed('已签约'),
  3: signed('3年签约'),
  5: signed('5年签约'),
};

export const certificationOf = ({ certification_status = 0 }: CompanyManagement) =>
  CERTIFICATIONS[certification_status] ?? missing('未认证');

export const signingOf = ({ company_sign_status = 0 }: CompanyManagement) =>
  SIGNINGS[company_sign_status] ?? missing('未签约');

/**
 * Region names and street address are joined without a separator, so a shop with neither gives an
 * empty string.
 */
export const addressText = ({ city, area, address = '' }: CompanyManagement) =>
  `${knownRegionNames(city, area).join('')}${address}`;

export const membersText = ({ clerks }: CompanyManagement) =>
  clerks?.length ? `${clerks.length}位成员` : '暂无成员';

export const worksText = ({ companyWorksNum = 0 }: CompanyManagement) =>
  companyWorksNum > 0 ? `上传${companyWorksNum}张作品` : '未上传作品';
