import type {
  ApprovalState,
  AuthenticationCostPlan,
  AuthenticationRights,
  CertificationValidity,
  Refusal,
} from '@/app/api/certification';
import { appHttp } from '@/app/http/clients';

export interface NameApplication {
  realName: string;
  idCard: string;
  imageFront: string;
  imageBack: string;
  /** The user holding the card. */
  image: string;
  giveType?: number;
}

export interface AuthenticationConfig extends Partial<NameApplication>, ApprovalState {
  /** 1 when the application is a yearly review. */
  annual?: number;
}

export interface SkillApplication {
  exhibitionName: string;
  exhibitionRank: string;
  /** The date of the award. */
  exhibitionStringTime: string;
  exhibitionDes?: string;
  image: string[];
}

export interface HandicraftAuthentication extends Partial<SkillApplication>, Refusal {
  /** -100 none, 0 in review, 1 passed, -1 failed. */
  status?: number;
  /** 1 while a contest can be entered. */
  workVote?: number;
}

export const getNameApproveInfoAPI = () =>
  appHttp.get<AuthenticationConfig>('new/user/authentication/config');

export const createNameApprove = (application: NameApplication) =>
  appHttp.post('/new/user/authentication/config', { data: { ...application, annual: 1 } });

/** Completes or resubmits the real-name application. */
export const presentInformation = (application: NameApplication) =>
  appHttp.post('/new/user/authentication/config/prefectInformation', { data: { ...application, annual: 1 } });

export const getNameExpiryDateAPI = () =>
  appHttp.get<CertificationValidity>('new/users/certification/v/info');

/** The rights that the real-name certification gives. */
export const getAdminAuthenticationAPI = () =>
  appHttp.get<AuthenticationRights>('/new/users/authentication/v/rights');

export const getAuthenticationCostSelect = () =>
  appHttp.get<AuthenticationCostPlan[]>('/new/user/authentication/cost/select');

export const getSkillApproveInfoAPI = () =>
  appHttp.get<HandicraftAuthentication>('new/users/handicraft/authentication/info');

export const createSkillApprove = ({ exhibitionDes = '', ...application }: SkillApplication) =>
  appHttp.post('/new/users/handicraft/authentication', { data: { ...application, exhibitionDes } });
