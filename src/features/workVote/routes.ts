/*
 * Ties the contest feature into the app's navigation and event bus. It declares which parameters
 * each route takes, declares the events the feature's screens exchange, and exports the table that
 * maps route names to screens. The two declarations exist for the type checker alone and leave
 * nothing at run time; the table is the part that runs. A route needs an entry in both the
 * parameter list and the table, under the same name.
 */
import type { RouteTable } from '@/app/navigation/routeTable';
import type { Flag, Id } from '@/app/records/common';
import { ExhibitionActivitiesScreen } from './exhibition/ExhibitionActivitiesScreen';
import { ExhibitionCommentsScreen } from './exhibition/ExhibitionCommentsScreen';
import { ExhibitionDetailScreen } from './exhibition/ExhibitionDetailScreen';
import { ChoiceTicketScreen, TicketOredrDetailScreen } from './exhibition/ticketScreens';
import { WorkVoteDetailScreen } from './group/WorkVoteDetailScreen';
import { WorkVoteHomeScreen } from './home/WorkVoteHomeScreen';
import { WorkVoteNounDetailScreen } from './judges/WorkVoteNounDetailScreen';
import { WorkVoteNounScreen } from './judges/WorkVoteNounScreen';
import { WorkVoteMarkDetailScreen } from './judging/WorkVoteMarkDetailScreen';
import { WorkVoteMarkListScreen } from './judging/WorkVoteMarkListScreen';
import { WorkVoteMarkRankScreen } from './judging/WorkVoteMarkRankScreen';
import { WorkVoteMarkScreen } from './judging/WorkVoteMarkScreen';
import { LogisticsMessageScreen } from './mine/LogisticsMessageScreen';
import { WorkVoteMineScreen } from './mine/WorkVoteMineScreen';
import { WorkVoteNotesScreen } from './mine/WorkVoteNotesScreen';
import { ActivitiesGameScreen, CommunicationScreen } from './past/cardLists';
import { PastGameScreen } from './past/PastGameScreen';
import { PreviousTrophyScreen } from './past/PreviousTrophyScreen';
import { WorkVoteMyTeamScreen } from './points/WorkVoteMyTeamScreen';
import { WorkVoteSearchScreen } from './points/WorkVoteSearchScreen';
import { WorkVoteTeamScreen } from './points/WorkVoteTeamScreen';
import { WorkVoteLookScreen } from './preview/WorkVoteLookScreen';
import { WorkVoteMySignUpScreen } from './signUp/WorkVoteMySignUpScreen';
import { WorkVoteSignUpScreen } from './signUp/WorkVoteSignUpScreen';
import { WorkVoteSignUpSuccessScreen } from './signUp/WorkVoteSignUpSuccessScreen';
import { WorkVoteTeamManagerScreen } from './team/WorkVoteTeamManagerScreen';
import { WorkVoteCommentScreen } from './thread/WorkVoteCommentScreen';
import type { StepType } from './types';
import type { StepParams } from './upload/stepForms';
import {
  WorkVoteUploadEndScreen,
  WorkVoteUploadNextScreen,
  WorkVoteUploadScreen,
} from './upload/stepScreens';
import type { ProductQuery } from './voteTypes';
import { RulesScreen } from './voting/RulesScreen';
import { SearchResultsScreen } from './voting/SearchResultsScreen';
import { VoteListScreen } from './voting/VoteListScreen';
import { ShareSaveScreen } from './works/ShareSaveScreen';
import { WorksDetailScreen } from './works/WorksDetailScreen';

/**
 * Merges into the app's own `RouteParams`, so these names and parameters are checked wherever that
 * interface is used. A name declared elsewhere with a different type is a compile error.
 */
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    /**
     * `undefined` marks a route that takes no parameters.
     */
    ActivitiesGame: undefined;
    ChoiceTicket: undefined;
    Communication: undefined;
    ExhibitionActivities: undefined;
    ExhibitionComments: { _id: string };
    ExhibitionDetail: { _id: string };
    LogisticsMessage: { workVoteId: string };
    /**
     * A union with `undefined` lets the route be opened without parameters, so the screen must
     * cope with having none.
     */
    PastGame: { year?: Id; judgesNum?: number } | undefined;
    PreviousTrophy: undefined;
    /** The picture of the selection rules. */
    Rules: { uri?: string };
    /**
     * `keyWord` has a capital W here, while `WorkVoteSearch` uses `keyword`. The two are not
     * interchangeable.
     */
    SearchResults: { keyWord?: string } | undefined;
    ShareSave: { _id: string };
    /**
     * This spelling is the route's actual name and appears again in the table, so both places and
     * every caller must change together.
     */
    TicketOredrDetail: undefined;
    /** The group to show first: by its id, or else by its position. */
    VoteList: { workVoteId?: string; index?: number } | undefined;
    /** `_id` is the entry's `workVoteFeedId`. */
    WorksDetail: { _id?: string; param?: ProductQuery };
    WorkVoteComment: { _id: string; title?: string };
    WorkVoteDetail: { workVoteId: string };
    WorkVoteHome: undefined;
    WorkVoteHomeNew: undefined;
    /**
     * The id is passed unchanged to the request for the preview.
     */
    WorkVoteLook: { _id?: string };
    WorkVoteMark: undefined;
    /** `finish` is set once the group's scores have been submitted. `title` is not read. */
    WorkVoteMarkDetail: { _id: string; finish?: Flag; title?: string };
    WorkVoteMarkList: { workVoteId: string; title?: string };
    WorkVoteMarkRank: { workVoteId: string; title?: string };
    WorkVoteMine: undefined;
    /**
     * Has the same shape as `WorkVoteSignUpSuccess`, because `EnrollScreen` serves both and reads
     * `workVoteId` for either.
     */
    WorkVoteMySignUp: { workVoteId: string };
    /** A notice's link sends only `workVoteTeamId`, which is not read. */
    WorkVoteMyTeam: { userId?: Id; workVoteTeamId?: Id };
    /**
     * The points page passes the id from its loaded record, which can still be undefined, hence
     * the optional field.
     */
    WorkVoteNotes: { userId?: Id };
    WorkVoteNoun: undefined;
    WorkVoteNounDetail: { userId: string };
    /**
     * The ranking screen passes the submitted word, which becomes the first word searched for.
     */
    WorkVoteSearch: { keyword?: string } | undefined;
    WorkVoteSignUp: { workVoteId: string };
    WorkVoteSignUpSuccess: { workVoteId: string };
    WorkVoteTeam: undefined;
    WorkVoteTeamManager: { workVoteTeamId: Id };
    /**
     * The three upload routes share one parameter type, so a change to `StepParams` reaches all of
     * them.
     */
    WorkVoteUpload: StepParams;
    WorkVoteUploadEnd: StepParams;
    WorkVoteUploadNext: StepParams;
  }
}

/**
 * Merges into the bus's `Events` in the same way. The type beside each name is the payload: `void`
 * events carry none, so a listener learns that something happened and must fetch the details
 * itself.
 */
declare module '@/app/eventBus' {
  interface Events {
    /** The group page's entry-number tip was closed. */
    alertUpdate: void;
    /** A group turned out to have moved on to scoring or voting. */
    changeProgress: void;
    /** A judge scored an entry, submitted a group or commented. */
    markSubmitSuccess: void;
    /** The user signed up, or saved this step of an entry. */
    saveProgress: { entryId?: string; step: StepType } | undefined;
    /** Has the group page show its rules outline. */
    showUpdateAlert: void;
    stopVoice: void;
    /** Has the group page confirm and submit the entry. */
    submitWorkVoteDialog: void;
    submitWorkVoteSuccess: void;
    /**
     * The ranking screen and the player's points screen both listen for this and run `reInit`.
     */
    teamManageChange: void;
  }
}

/**
 * Each value is a function that returns the screen class, so the class is looked up when the route
 * is resolved and not when the table is built. `satisfies` checks the table against `RouteTable`
 * but keeps the exact route names in its type, where an annotation would replace them with the
 * general one.
 */
export const workVoteRoutes = {
  ActivitiesGame: () => ActivitiesGameScreen,
  ChoiceTicket: () => ChoiceTicketScreen,
  Communication: () => CommunicationScreen,
  ExhibitionActivities: () => ExhibitionActivitiesScreen,
  ExhibitionComments: () => ExhibitionCommentsScreen,
  ExhibitionDetail: () => ExhibitionDetailScreen,
  LogisticsMessage: () => LogisticsMessageScreen,
  PastGame: () => PastGameScreen,
  PreviousTrophy: () => PreviousTrophyScreen,
  Rules: () => RulesScreen,
  SearchResults: () => SearchResultsScreen,
  ShareSave: () => ShareSaveScreen,
  TicketOredrDetail: () => TicketOredrDetailScreen,
  VoteList: () => VoteListScreen,
  // Contest rows open this with the entry's `workVoteFeedId` as `_id` and an empty `param`.
  WorksDetail: () => WorksDetailScreen,
  WorkVoteComment: () => WorkVoteCommentScreen,
  WorkVoteDetail: () => WorkVoteDetailScreen,
  WorkVoteHome: () => WorkVoteHomeScreen,
  // A second name for the home screen. Both names must stay while anything still opens either of
  // them.
  WorkVoteHomeNew: () => WorkVoteHomeScreen,
  WorkVoteLook: () => WorkVoteLookScreen,
  WorkVoteMark: () => WorkVoteMarkScreen,
  WorkVoteMarkDetail: () => WorkVoteMarkDetailScreen,
  WorkVoteMarkList: () => WorkVoteMarkListScreen,
  WorkVoteMarkRank: () => WorkVoteMarkRankScreen,
  WorkVoteMine: () => WorkVoteMineScreen,
  WorkVoteMySignUp: () => WorkVoteMySignUpScreen,
  // Reached from the ranking's cards and from search results, in both cases with the player's
  // `userId`.
  WorkVoteMyTeam: () => WorkVoteMyTeamScreen,
  WorkVoteNotes: () => WorkVoteNotesScreen,
  WorkVoteNoun: () => WorkVoteNounScreen,
  WorkVoteNounDetail: () => WorkVoteNounDetailScreen,
  WorkVoteSearch: () => WorkVoteSearchScreen,
  WorkVoteSignUp: () => WorkVoteSignUpScreen,
  WorkVoteSignUpSuccess: () => WorkVoteSignUpSuccessScreen,
  WorkVoteTeam: () => WorkVoteTeamScreen,
  WorkVoteTeamManager: () => WorkVoteTeamManagerScreen,
  WorkVoteUpload: () => WorkVoteUploadScreen,
  WorkVoteUploadEnd: () => WorkVoteUploadEndScreen,
  WorkVoteUploadNext: () => WorkVoteUploadNextScreen,
} satisfies RouteTable;
