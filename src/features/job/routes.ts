import type { RouteTable } from '@/app/navigation/routeTable';
import type { EmploymentPost } from '@/app/records/employment';
import { JobDetailScreen } from './detail/JobDetailScreen';
import { JobsWrapperScreen } from './list/JobsWrapperScreen';
import { JobsScreen, RecruitsScreen, SameCityJobsScreen, SameCityRecruitsScreen } from './list/plainLists';
import { MyJobsScreen } from './mine/MyJobsScreen';
import type { CityEntry } from './places';
import { OpenRecruitScreen } from './publish/OpenRecruitScreen';
import { PublishJobScreen } from './publish/PublishJobScreen';
import { PublishRecruitScreen } from './publish/PublishRecruitScreen';
import { SelectCitiesScreen } from './publish/SelectCitiesScreen';
import { SelectPublishJobScreen } from './publish/SelectPublishJobScreen';
import { PublishSecondHandScreen } from './secondHand/PublishSecondHandScreen';
import { SameCitySecondHandScreen } from './secondHand/SameCitySecondHandScreen';
import { SecondHandDetailsScreen } from './secondHand/SecondHandDetailsScreen';
import { SecondHandScreen } from './secondHand/SecondHandScreen';

interface EmploymentFormParams {
  /** The post to edit, as JSON text. */
  data?: string;
  /** How many screens a new post closes. Without it the jobs board opens afresh. */
  backTime?: number;
}

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    /** `showManagerBtn` offers the poster's own menu. */
    JobDetail: { _id: string; showManagerBtn?: boolean };
    Jobs: undefined;
    /** 0 recruitment, 1 job wishes. */
    JobsWrapper: { index?: number } | undefined;
    MyJobs: undefined;
    /** How many screens close before an approval screen opens; all of them without it. */
    OpenRecruit: { backTime?: number } | undefined;
    PublishJob: EmploymentFormParams | undefined;
    PublishRecruit: EmploymentFormParams | undefined;
    /** `needFire`: a list is open beneath, and reloads in place of a new one opening. */
    PublishSecondHand: { needFire?: boolean } | undefined;
    Recruits: undefined;
    SameCityJobs: undefined;
    SameCityRecruits: undefined;
    SameCitySecondHand: undefined;
    secondHand: undefined;
    SecondHandDetails: { _id: string };
    /** The entries chosen so far, as JSON text. */
    SelectCities: { cityList?: string } | undefined;
    SelectPublishJob: undefined;
  }
}

declare module '@/app/eventBus' {
  interface Events {
    addJob: void;
    addRecruit: void;
    addSecondHand: void;
    /** A post was deleted from its detail screen. No screen of this layer listens. */
    changeMyJobList: void;
    SelectedCities: CityEntry[];
    /** An employment post as it was edited. */
    updateEmployment: EmploymentPost | undefined;
  }
}

export const jobRoutes = {
  JobDetail: () => JobDetailScreen,
  Jobs: () => JobsScreen,
  JobsWrapper: () => JobsWrapperScreen,
  MyJobs: () => MyJobsScreen,
  OpenRecruit: () => OpenRecruitScreen,
  PublishJob: () => PublishJobScreen,
  PublishRecruit: () => PublishRecruitScreen,
  PublishSecondHand: () => PublishSecondHandScreen,
  Recruits: () => RecruitsScreen,
  SameCityJobs: () => SameCityJobsScreen,
  SameCityRecruits: () => SameCityRecruitsScreen,
  SameCitySecondHand: () => SameCitySecondHandScreen,
  secondHand: () => SecondHandScreen,
  SecondHandDetails: () => SecondHandDetailsScreen,
  SelectCities: () => SelectCitiesScreen,
  SelectPublishJob: () => SelectPublishJobScreen,
} satisfies RouteTable;
