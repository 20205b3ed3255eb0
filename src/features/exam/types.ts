import type { AdBanner } from '@/app/records/adBanner';
import type { Id, ServerTime } from '@/app/records/common';

/** A video class as lists carry it. Its flags are 1 for yes. */
export interface TattooClass {
  _id: string;
  cover?: string;
  title?: string;
  /** A ready-made label of its size. */
  totalNumStr?: string;
  visit?: number;
  free?: number;
  /** A look-ahead class: "超前点播". */
  vip?: number;
}

export interface TattooClassDetail extends Pick<TattooClass, 'cover' | 'title' | 'vip'> {
  /** 1, or missing, until the user has studied it. */
  isFirstStudy?: number;
  background?: string;
  /** How many users study it. */
  learn?: number;
  teacherInfo?: ClassTeacher;
  introduction?: string;
  courseList?: Course[];
  /** 1 while the user lacks the look-ahead right for it. */
  needVipAccess?: number;
}

/** One lesson of a class. */
export interface Course {
  _id: string;
  title?: string;
  /** Its place in the class, from 1. */
  indexNum?: number;
  indexNumStr?: string;
  durationStr?: string;
  visit?: number;
  free?: number;
  /** 1 when the user has studied it. */
  status?: number;
  /** 1 for the lesson studied last. */
  review?: number;
}

export interface ClassTeacher {
  userId?: Id;
  cover?: string;
  name?: string;
  /** One line about the teacher, on the home. */
  faith?: string;
  /** The long introduction, everywhere else. */
  content?: string;
}

export interface ClassStudyRecord extends TattooClass {
  created?: ServerTime;
}

export interface ClassCategory {
  _id: string;
  name?: string;
}

export interface ClassBanner extends AdBanner {
  params?: object;
}

export interface TattooClassHomeInfo {
  category?: ClassCategory[];
  banner?: ClassBanner[];
  teacherList?: ClassTeacher[];
  recommendList?: { name?: string; data?: TattooClass[] }[];
}
