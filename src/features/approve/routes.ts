/*
 * Binds the route names of the approval feature to their screens and declares, for the type
 * checker, the parameters that each name takes. The two `declare module` blocks merge into types
 * owned by the navigation and event bus modules, so a push or an event elsewhere is checked
 * against the entries here. At run time only `approveRoutes` remains. A new screen needs both a
 * parameter entry and a table entry under the same name.
 */
import type { RouteTable } from '@/app/navigation/routeTable';
import { IdentifyingExplainScreen } from './badges/IdentifyingExplainScreen';
import { RecruitStudentApplyScreen, SignScreen } from './contract/applyScreens';
import { RecruitStudentExplainScreen, SignExplainScreen } from './contract/explainScreens';
import { CompanyApproveExplainScreen } from './explain/CompanyApproveExplainScreen';
import { InformationInReviewScreen } from './explain/InformationInReviewScreen';
import { NameApproveExplainScreen } from './explain/NameApproveExplainScreen';
import { RNNameApproveNewScreen, RNShopApproveNewScreen } from './fee/planScreens';
import { RNNameApproveScreen } from './fee/RNNameApproveScreen';
import { RNShopApproveScreen } from './fee/RNShopApproveScreen';
import { RNAppointmentScreen } from './hub/RNAppointmentScreen';
import { NameApproveScreen } from './realName/NameApproveScreen';
import { CompanyApproveScreen } from './shop/CompanyApproveScreen';
import { SkillApproveExplainScreen } from './skill/SkillApproveExplainScreen';
import { SkillApproveScreen } from './skill/SkillApproveScreen';

/**
 * `undefined` marks a route that takes no parameters. A union with `undefined`, as for
 * `RNAppointment`, lets the parameters be left out, while a plain object type with optional fields
 * still describes an object.
 */
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    CompanyApprove: undefined;
    CompanyApproveExplain: undefined;
    /** 1 guarantee, 2 real name, 3 to 5 the gold, silver and bronze medal. */
    IdentifyingExplain: { type?: number | string } | undefined;
    InformationInReview: { title?: string };
    NameApprove: undefined;
    NameApproveExplainRN: undefined;
    RecruitStudentApply: undefined;
    RecruitStudentExplain: undefined;
    /** The mine page sends the user's record as JSON text; it is not read. */
    RNAppointment: { userInfo?: string } | undefined;
    /** Of the form, only `param` is read: the fee's SKU map, decoded. */
    RNNameApprove: { state?: { param?: string } };
    RNNameApproveNew: undefined;
    /** The fee's SKU map, URI-encoded. */
    RNShopApprove: { param?: string };
    RNShopApproveNew: undefined;
    Sign: undefined;
    SignExplain: undefined;
    SkillApprove: undefined;
    SkillApproveExplain: undefined;
  }
}

/**
 * The `void` payload means that listeners learn only that something happened and must fetch the
 * new state themselves.
 */
declare module '@/app/eventBus' {
  interface Events {
    /** A real-name fee was paid, or may have been. */
    refreshNameApprove: void;
  }
}

/**
 * Each entry is a function, so the screen is read from its import only when the route is asked
 * for. `satisfies` checks the table against `RouteTable` yet keeps the exact keys in its type.
 */
export const approveRoutes = {
  CompanyApprove: () => CompanyApproveScreen,
  CompanyApproveExplain: () => CompanyApproveExplainScreen,
  IdentifyingExplain: () => IdentifyingExplainScreen,
  InformationInReview: () => InformationInReviewScreen,
  NameApprove: () => NameApproveScreen,
  NameApproveExplainRN: () => NameApproveExplainScreen,
  RecruitStudentApply: () => RecruitStudentApplyScreen,
  RecruitStudentExplain: () => RecruitStudentExplainScreen,
  RNAppointment: () => RNAppointmentScreen,
  RNNameApprove: () => RNNameApproveScreen,
  RNNameApproveNew: () => RNNameApproveNewScreen,
  RNShopApprove: () => RNShopApproveScreen,
  RNShopApproveNew: () => RNShopApproveNewScreen,
  Sign: () => SignScreen,
  SignExplain: () => SignExplainScreen,
  SkillApprove: () => SkillApproveScreen,
  SkillApproveExplain: () => SkillApproveExplainScreen,
} satisfies RouteTable;
