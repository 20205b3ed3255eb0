import type { EmploymentPublishResult } from '@/app/api/employment';
import type { Flag, Id, RegionCode, ServerTime } from '@/app/records/common';
import type { Company } from '@/app/records/company';
import type { UserInfo } from '@/app/records/user';

export const CultivationType = { consultation: 1, apprentice: 2, class: 3 } as const;

/** How far from the viewer the learners of a list may live. */
export const ConsultRange = { latest: 1, province: 2, country: 3 } as const;

/** Which of the user's own posts a list holds. */
export const OwnKind = { consultations: 1, admissions: 2 } as const;

/** Whether the viewer may see a WeChat id. */
export const WxLimit = { none: 0, institutionsOnly: 1, usedUp: 2 } as const;

/** What a teacher is chosen for. */
export const TeacherOf = { apprentices: 1, class: 2 } as const;

export interface Place {
  province?: RegionCode;
  city?: RegionCode;
}

/** A post of the training area. */
interface Cultivation {
  _id: string;
  /** One of `CultivationType`. */
  cultivationType?: number;
  userInfo?: UserInfo;
  created?: ServerTime;
  updated?: ServerTime;
}

/** What a learner chooses in the pickers. Each text is stored beside its code. */
export interface ConsultChoices {
  grade?: number;
  gradeStr?: string;
  learningTime?: number;
  learningTimeStr?: string;
  learningBased?: number;
  learningBasedStr?: string;
}

/** A learner's wish to learn tattooing. */
export interface Consultation extends Cultivation, ConsultChoices, Place {
  age?: string | number;
  /** 1 once the learner has closed it. */
  close?: number;
}

/** An admission post that a shop has sent to a learner. */
export interface Offer {
  /** The post. */
  cultivationId: string;
  companyInfo?: Company;
  created?: ServerTime;
}

export interface CultivationDetail extends Consultation {
  /** 1 when the viewer's shop has sent an offer. */
  isReply?: number;
  /** How many shops have sent one, and how many may. */
  acceptReplyNum?: number;
  limitReplyNum?: number;
  /** 0 when the viewer has no admission post to send. */
  isPublicCultivation?: number;
  recruitReplyList?: Offer[];
  classReplyList?: Offer[];
}

/** A shop's apprentice recruitment or training class. */
export interface Admission extends Cultivation {
  companyId?: Id;
  companyInfo?: Company;
  teacherInfo?: UserInfo;

  /** The number of apprentice places. */
  apprentice?: number;
  free?: number;
  freeStr?: string;
  apprenticeDes?: string;

  /** The class's first day, as its local midnight in milliseconds. */
  beginTime?: number | string;
  chargeType?: number;
  chargeTypeStr?: string;
  recruitNum?: number | string;
  classStr?: string;
}

export interface OwnAdmission extends Admission {
  /** 1 when it has been sent to learners. */
  reply?: number;
  /** The days that must pass between two posts of one teacher. */
  deleteDayNum?: number;
  /** The days until it may be refreshed again. */
  limitDayNum?: number;
}

/** What a shop chooses in the pickers. */
export interface AdmissionChoices extends Pick<
  Admission,
  'apprentice' | 'free' | 'freeStr' | 'chargeType' | 'chargeTypeStr'
> {
  apprenticeStr?: string;
  teacherId?: Id;
  teacherStr?: string;
}

export type PublishResult = Pick<
  EmploymentPublishResult,
  'publicLimit' | 'publicLimitStr' | 'lastPublicTime'
>;

export interface CultivationContact {
  wxNum?: string;
  phoneNum?: string;
  /** One of `WxLimit`. */
  wxLimit?: number;
  /** The views left today. */
  wxLimitNum?: number;
}

export interface Teacher extends UserInfo {
  /** 1 when they already teach in a post of the kind asked for. */
  publicLimit?: number;
}

/** A recommended training institution. */
export interface Institution extends Place, Pick<Company, 'companyId' | 'logo' | 'name'> {
  teacherName?: string;
}

/** What the training home shows above its posts. */
export interface TrainingOverview {
  consultNum?: number;
  companyTraining?: Institution[];
}

export interface InstitutionDetail {
  companyTrainingUrl?: string;
  companyWxNum?: string;
  phoneNum?: string;
  ownerId?: Id;
}

export interface CultivationNotices {
  cultivationPushTip?: Flag;
  cultivationWxTip?: Flag;
}
