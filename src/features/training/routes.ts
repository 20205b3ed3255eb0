/*
 * Joins the training area to the app's navigation and event bus. Two module augmentations add its
 * route parameters and event payloads to the shared types, and `trainingRoutes` maps each route
 * name to a function that returns its screen. A route therefore has two entries under one name,
 * one for its parameters and one for its screen, and a rename must change both. Parameters reach a
 * screen as it opens; the events carry later results, such as a picker's choice, to a screen that
 * is already there.
 */
import type { RouteTable } from '@/app/navigation/routeTable';
import type { Id } from '@/app/records/common';
import { TrainingDetailScreen } from './admissionDetail/TrainingDetailScreen';
import { AdmissionScreen, AdmissionEditScreen } from './admissionForms/AdmissionScreen';
import { ChooseInfoScreen } from './admissionForms/ChooseInfoScreen';
import { ChooseTattooScreen } from './admissionForms/ChooseTattooScreen';
import { TrainingScreen, TrainingEditScreen } from './admissionForms/TrainingScreen';
import { AdmissionTypeScreen } from './admissionGate/AdmissionTypeScreen';
import { AdmissionsSuccessScreen, ReleaseSuccessScreen } from './components/successScreens';
import { ConsultingDetailScreen, TouristReleaseDetailScreen } from './consultDetail/ConsultingDetailScreen';
import { ConsultDataScreen } from './consultForm/ConsultDataScreen';
import { ChooseBaseScreen, ChooseEducationScreen, StudyTimeScreen } from './consultForm/pickerScreens';
import { StudyTattooScreen } from './consultLists/ownListScreens';
import { AdmissionsAssistantScreen, ConsultingListScreen } from './consultLists/rangeListScreens';
import { InstitutionScreen } from './home/InstitutionScreen';
import { RecommendTrainingScreen } from './home/RecommendTrainingScreen';
import { TattooReleaseScreen } from './myAdmissions/TattooReleaseScreen';
import { StudentsChooseScreen } from './offer/StudentsChooseScreen';
import { AdmissionRemindScreen } from './remind/AdmissionRemindScreen';
import type { Admission, AdmissionChoices, ConsultChoices } from './types';

/**
 * TypeScript merges this interface with the existing `RouteParams`. That works because the file
 * has imports and so counts as a module; in a plain script the block would declare the module anew
 * instead of extending it.
 */
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    Admission: undefined;
    /**
     * The object itself is required, though it may be empty because `item` is optional. Routes
     * typed with `| undefined` also accept no parameters at all.
     */
    AdmissionEdit: { item?: Admission };
    AdmissionRemind: undefined;
    AdmissionsAssistant: undefined;
    AdmissionsSuccess: undefined;
    AdmissionType: undefined;
    ChooseBase: undefined;
    ChooseEducation: undefined;
    /** `type` is an `InfoKind`. */
    ChooseInfo: { type?: number } | undefined;
    /** `isFrom` is a `TeacherOf`. */
    ChooseTattoo: { isFrom?: number } | undefined;
    ConsultData: undefined;
    ConsultingDetail: { _id?: string };
    ConsultingList: undefined;
    Institution: { companyId?: Id };
    /** `goBackTime` is the count that its back arrow hands to the host. */
    RecommendTraining: { goBackTime?: number } | undefined;
    ReleaseSuccess: undefined;
    /** The consultation's id, and its learner as JSON text. */
    StudentsChoose: { cultivationId: string; userInfo: string };
    StudyTattoo: undefined;
    StudyTime: undefined;
    TattooRelease: { isHeader?: boolean } | undefined;
    TouristReleaseDetail: { _id?: string };
    Training: undefined;
    TrainingDetail: { _id?: string };
    TrainingEdit: { item?: Admission };
  }
}

/**
 * These are types only: the block tells the compiler what each event carries and registers no
 * listener at run time.
 */
declare module '@/app/eventBus' {
  interface Events {
    /** From a picker to the admission form that opened it. */
    AdmissionEdit: AdmissionChoices;
    /** From a picker to the consultation form that opened it. */
    ConsultDataEdit: ConsultChoices;
    /**
     * `void` marks an event without a payload, so a listener learns only that it happened.
     */
    deleteConsulting: void;
    EVENT_CULTIVATION_CLOSE: void;
    /** The consultation that an admission post has gone to. Without an id it is the topmost one. */
    EVENT_STUDENT_CHOOSE: string | undefined;
    /** An admission post as it was edited. */
    TattooReleaseRoadData: Partial<Admission> | undefined;
  }
}

/**
 * Each entry is a function, so an imported screen is read when the route is looked up and not
 * while this module loads, which matters if a screen's own imports lead back here. `satisfies`
 * checks the table against `RouteTable` but keeps the exact route names in its type.
 */
export const trainingRoutes = {
  Admission: () => AdmissionScreen,
  AdmissionEdit: () => AdmissionEditScreen,
  AdmissionRemind: () => AdmissionRemindScreen,
  AdmissionsAssistant: () => AdmissionsAssistantScreen,
  AdmissionsSuccess: () => AdmissionsSuccessScreen,
  AdmissionType: () => AdmissionTypeScreen,
  ChooseBase: () => ChooseBaseScreen,
  ChooseEducation: () => ChooseEducationScreen,
  ChooseInfo: () => ChooseInfoScreen,
  ChooseTattoo: () => ChooseTattooScreen,
  ConsultData: () => ConsultDataScreen,
  ConsultingDetail: () => ConsultingDetailScreen,
  ConsultingList: () => ConsultingListScreen,
  Institution: () => InstitutionScreen,
  RecommendTraining: () => RecommendTrainingScreen,
  ReleaseSuccess: () => ReleaseSuccessScreen,
  StudentsChoose: () => StudentsChooseScreen,
  StudyTattoo: () => StudyTattooScreen,
  StudyTime: () => StudyTimeScreen,
  TattooRelease: () => TattooReleaseScreen,
  TouristReleaseDetail: () => TouristReleaseDetailScreen,
  Training: () => TrainingScreen,
  TrainingDetail: () => TrainingDetailScreen,
  TrainingEdit: () => TrainingEditScreen,
} satisfies RouteTable;
