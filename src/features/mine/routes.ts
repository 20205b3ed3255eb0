/*
 * Ties the screens of this feature to their route names and declares the types that go with them.
 * The declare module blocks merge into interfaces owned by other modules, so navigation and event
 * calls are checked against the params and payloads given here. They exist for the type checker
 * alone, while mineRoutes is the one value at run time. A new screen therefore takes two edits,
 * its params and its entry in the table.
 */
import type { RouteTable } from '@/app/navigation/routeTable';
import { CuteHandScreen } from './assistant/CuteHandScreen';
import { MyCollectionScreen } from './collection/MyCollectionScreen';
import type { FaqSection } from './helpApi';
import { RNMineScreen } from './hub/RNMineScreen';
import { RNTouristMineScreen } from './hub/RNTouristMineScreen';
import type { HostCounts } from './hub/rules';
import { MyFeedsWrapperScreen } from './posts/MyFeedsWrapperScreen';
import { AddRatesScreen } from './profile/AddRatesScreen';
import { GenderSettingScreen } from './profile/GenderSettingScreen';
import { RatesDetailScreen } from './profile/RatesDetailScreen';
import { UserSettingScreen } from './profile/UserSettingScreen';
import { LikedTabScreen } from './records/LikedTabScreen';
import { VisitListScreen } from './records/VisitListScreen';
import { CommonQuestionScreen } from './screens/CommonQuestionScreen';
import { MineNotesScreen } from './screens/MineNotesScreen';
import { MineQuestionsScreen } from './screens/MineQuestionsScreen';
import { RecommendLikeScreen } from './screens/RecommendLikeScreen';
import { TreasureBoxScreen } from './screens/TreasureBoxScreen';
import { AboutUsScreen } from './settings/AboutUsScreen';
import { AppFeedbackScreen } from './settings/AppFeedbackScreen';
import { FeatureSettingScreen, TouristFeatureSettingScreen } from './settings/featureSettingScreens';
import { LogoutApplyScreen } from './settings/LogoutApplyScreen';
import { PersonalSetScreen } from './settings/PersonalSetScreen';
import { PrivacySettingScreen } from './settings/PrivacySettingScreen';
import { TouristPersonalSetScreen } from './settings/TouristPersonalSetScreen';

/**
 * A plain undefined means that the route takes no params. A union with undefined means that they
 * may be left out, so the screen must cope without them.
 */
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    AboutUs: undefined;
    /** The sheet to edit, as JSON text. */
    AddRates: { tattooQuotation?: string } | undefined;
    AppFeedback: undefined;
    /** The top level has no `subList`. */
    CommonQuestion: { subList?: FaqSection[]; title?: string } | undefined;
    CuteHand: undefined;
    FeatureSetting: undefined;
    GenderSetting: undefined;
    LikedTab: undefined;
    LogoutApply: undefined;
    MineNotes: undefined;
    MineQuestions: undefined;
    MyCollection: undefined;
    /** `info.index` is the tab that shows first. */
    MyFeedsWrapper: { info?: { index?: number } } | undefined;
    PersonalSet: undefined;
    PrivacySetting: undefined;
    /**
     * The one route here whose params are required: a push without a userId does not compile.
     */
    RatesDetail: { userId: string };
    RecommendLike: undefined;
    RNMine: undefined;
    RNTouristMine: undefined;
    TouristFeatureSetting: undefined;
    TouristPersonalSet: undefined;
    TreasureBox: undefined;
    /** `showEnd` scrolls down to the professional rows. */
    UserSettingRN: { showEnd?: boolean } | undefined;
    VisitList: undefined;
  }
}

/**
 * The type of an event is its payload, and void marks one fired with its name alone. Code that
 * fires or listens must agree with the types here.
 */
declare module '@/app/eventBus' {
  interface Events {
    changeArticleCollect: void;
    manuscriptFavorites: void;
    MineReload: void;
    saleFavorites: void;
    /** From the Android host. */
    sendCount: HostCounts;
    /** From the host: the account has a password now. */
    updatePassword: void;
    /** These three follow the clearing of a kind of record, and carry the position of its top tab. */
    VisitArticleRefresh: number;
    /**
     * The number is 0 for browsed, 1 for commented on and 2 for liked. Lists compare it with their
     * own position, so reordering the top tabs means changing these numbers as well.
     */
    VisitCircleRefresh: number;
    VisitPicturesRefresh: number;
    /**
     * Carries no position, since tattooists are listed under the browsed tab alone.
     */
    VisitTattooerRefresh: void;
  }
}

/**
 * The same counts can arrive by two channels, the event bus on Android and this emitter on iOS.
 * Both use HostCounts, so a listener can treat them alike.
 */
declare module '@/app/host/hostEvents' {
  interface HostEvents {
    /** From the iOS host, on its emitter `NativeModule`. */
    sendCount: HostCounts;
  }
}

/**
 * Each entry is a function, so the screen class is looked up when the entry is called and not
 * while this object is built. The satisfies check holds the table to RouteTable and still keeps
 * the exact route names in its type.
 */
export const mineRoutes = {
  AboutUs: () => AboutUsScreen,
  AddRates: () => AddRatesScreen,
  AppFeedback: () => AppFeedbackScreen,
  CommonQuestion: () => CommonQuestionScreen,
  CuteHand: () => CuteHandScreen,
  FeatureSetting: () => FeatureSettingScreen,
  GenderSetting: () => GenderSettingScreen,
  LikedTab: () => LikedTabScreen,
  LogoutApply: () => LogoutApplyScreen,
  MineNotes: () => MineNotesScreen,
  MineQuestions: () => MineQuestionsScreen,
  MyCollection: () => MyCollectionScreen,
  MyFeedsWrapper: () => MyFeedsWrapperScreen,
  PersonalSet: () => PersonalSetScreen,
  PrivacySetting: () => PrivacySettingScreen,
  RatesDetail: () => RatesDetailScreen,
  RecommendLike: () => RecommendLikeScreen,
  RNMine: () => RNMineScreen,
  RNTouristMine: () => RNTouristMineScreen,
  TouristFeatureSetting: () => TouristFeatureSettingScreen,
  TouristPersonalSet: () => TouristPersonalSetScreen,
  TreasureBox: () => TreasureBoxScreen,
  // The route name differs from the class name here, so a push must use UserSettingRN.
  UserSettingRN: () => UserSettingScreen,
  VisitList: () => VisitListScreen,
} satisfies RouteTable;
