import type { RouteTable } from '@/app/navigation/routeTable';
import type { UserInfo } from '@/app/records/user';
import { GuideCounsellingScreen } from './guide/closing/GuideCounsellingScreen';
import { GuidePhotoScreen } from './guide/closing/GuidePhotoScreen';
import { GuideDetailScreen } from './guide/GuideDetailScreen';
import { GuideScreen } from './guide/GuideScreen';
import type { RegistrationParams } from './profile/submitRegister';
import { RecommendAttentionListScreen } from './recommend/RecommendAttentionListScreen';
import { AddInfoScreen } from './wizard/AddInfoScreen';
import { AdditionalInfoScreen } from './wizard/AdditionalInfoScreen';

interface EditParams {
  /** One of `Step`. */
  step?: number;
  edit?: boolean;
  /** The profile as it stands. */
  user?: UserInfo;
}

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    Guide: RegistrationParams | undefined;
    /** Without parameters it resumes from `guideStore`. */
    GuideDetail: RegistrationParams | undefined;
    GuidePhoto: undefined;
    GuideCounselling: undefined;
    AdditionalInfo: (EditParams & RegistrationParams) | undefined;
    /** JSON text of the pages to show, such as `["gender","nickname",5]`. */
    AddInfo: { steps: string };
    RecommendAttentionList: undefined;
  }
}

declare module '@/app/eventBus' {
  interface Events {
    /** The user's own profile has been saved. */
    userInfoChange: void;
  }
}

declare module '@/app/host/hostEvents' {
  interface HostEvents {
    /** The host has found the device's position. */
    LocationReady: void;
  }
}

export const onboardingRoutes = {
  Guide: () => GuideScreen,
  GuideDetail: () => GuideDetailScreen,
  GuidePhoto: () => GuidePhotoScreen,
  GuideCounselling: () => GuideCounsellingScreen,
  AdditionalInfo: () => AdditionalInfoScreen,
  AddInfo: () => AddInfoScreen,
  RecommendAttentionList: () => RecommendAttentionListScreen,
} satisfies RouteTable;
