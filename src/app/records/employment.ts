import type { RegionCode } from './common';
import type { Company } from './company';
import type { Feed } from './feed';

/** A job wish or a recruitment post. */
export interface EmploymentPost extends Feed {
  /** The position's label as the forms send it. */
  employment?: string;
  /** The position as shown. */
  employmentTypeDesc?: string;
  employmentSalary?: string;
  /** Recruitment: the requirements. */
  employmentDesc?: string;
  /** Job wish: the poster's experience. */
  employmentResume?: string;
  /** Job wish: the places wished for, as one text. */
  employmentCity?: string;
  cityList?: RegionCode[];
  companyInfo?: Company;
  /** 1 when closed. */
  close?: number;
  /** 1 when it has already been moved to the top this week. */
  refresh?: number;
  /** The days that must pass between two posts of this poster. */
  limitPublicDayNum?: number;
}
