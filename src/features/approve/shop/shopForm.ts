/*
 * Turns the stored approval record into a form without gaps and holds the rules on it: which
 * verdict a status means, when the form may be sent and how pictures pair with their uploaded
 * keys. `shopFormOf` supplies the defaults on which the other functions rely. `picturesOf` and
 * `splitKeys` are a pair and must keep the same order of lists.
 */
import type { Company } from '@/app/records/company';
import type { PictureEntry } from '@/app/upload/pictures';
import type { CompanyAuthenticationConfig } from '../companyApprovalApi';
import { FeeStep } from '../fee/feeRules';
import { NO_APPLICATION, type Verdict } from '../types';

/**
 * The entries are pictures while the form is edited and plain keys once they are uploaded.
 */
export type PictureLists<Entry> = Record<'logo' | 'license' | 'environment', Entry[]>;

export interface ShopForm extends PictureLists<PictureEntry> {
  company: Company;
  /** 0 until one is chosen. */
  certificateType: number;
  status: number;
  reason: string;
  reapply: number;
  giveType: number;
  annualType?: number;
  authenticationType: number;
  /** Still URI-encoded. */
  param: string;
}

export const CERTIFICATE_TYPES = [
  { certificateType: 1, title: '营业执照' },
  { certificateType: 2, title: '租赁合同' },
] as const;

const LEAST_SHOP_PHOTOS = 6;

/**
 * A status not listed here yields `undefined` at run time, which the screen takes as leave to show
 * the form. `NO_APPLICATION` must therefore stay out of this table.
 */
const VERDICTS: Record<number, Verdict> = { 1: 'inReview', 2: 'inReview', 3: 'passed', [-1]: 'refused' };

export const verdictOf = ({ status }: ShopForm) => VERDICTS[status];

/**
 * Called without a record, it gives the blank form of the first render. `??` replaces only null
 * and undefined, so a stored 0 is kept.
 */
export const shopFormOf = (record: CompanyAuthenticationConfig = {}): ShopForm => ({
  company: record.company ?? {},
  logo: record.logo ?? [],
  license: record.license ?? [],
  environment: record.environment ?? [],
  certificateType: record.certificateType ?? 0,
  status: record.status ?? NO_APPLICATION,
  reason: record.reason ?? '',
  reapply: record.reapply ?? 0,
  giveType: record.giveType ?? -1,
  annualType: record.annualType,
  authenticationType: record.authenticationType ?? FeeStep.single,
  param: record.param ?? '',
});

/**
 * Code 1 takes the first title and other codes except 0 the second, so the order of
 * `CERTIFICATE_TYPES` matters.
 */
export function certificateTitle({ certificateType }: ShopForm) {
  if (certificateType === 0) return '';
  return CERTIFICATE_TYPES[certificateType === 1 ? 0 : 1].title;
}

/**
 * Province and district are not required; the city is enough.
 */
export const isComplete = ({ company, logo, license, environment, certificateType }: ShopForm) =>
  Boolean(company.name && company.address && company.city) &&
  certificateType !== 0 &&
  logo.length > 0 &&
  license.length > 0 &&
  environment.length >= LEAST_SHOP_PHOTOS;

export const picturesOf = ({ logo, license, environment }: ShopForm) => [...logo, ...license, ...environment];

/** Hands the keys of `picturesOf` back to the lists that they came from. */
export function splitKeys({ logo, license }: ShopForm, keys: string[]): PictureLists<string> {
  // With two logos, one license and six shop photos, `papers` is 3: keys 0 and 1 are logos, key 2
  // is the license and keys 3 to 8 are shop photos.
  const papers = logo.length + license.length;
  return {
    logo: keys.slice(0, logo.length),
    license: keys.slice(logo.length, papers),
    environment: keys.slice(papers),
  };
}
