import type { RouteTable } from '@/app/navigation/routeTable';
import type { Id } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import type { UserInfo } from '@/app/records/user';
import { InterLocutionListScreen } from './answers/InterLocutionListScreen';
import { IssueAnswerScreen } from './answers/IssueAnswerScreen';
import { QuestionAndAnswerScreen } from './answers/QuestionAndAnswerScreen';
import { ChooseQuestionFeedTimeScreen } from './consultations/ChooseQuestionFeedTimeScreen';
import { PublishQuestionScreen } from './consultations/PublishQuestionScreen';
import { QuestionDetailScreen } from './consultations/QuestionDetailScreen';
import { QuestionListScreen, SameCityQuestionsScreen } from './consultations/QuestionListScreen';
import { QuestionRecommendScreen } from './consultations/QuestionRecommendScreen';
import { QuestionsWrapperScreen } from './consultations/QuestionsWrapperScreen';
import { BasePublishFeedScreen } from './post/BasePublishFeedScreen';
import {
  BaseFollowingTattooListScreen,
  ReplaceFollowingTattooListScreen,
} from './post/FollowingTattooListScreen';
import { PublishTopicScreen } from './post/PublishTopicScreen';
import { ReplacePublishFeedScreen } from './post/ReplacePublishFeedScreen';
import { FansShowListSingleScreen } from './shows/FansShowListSingleScreen';
import { FansShowScreen } from './shows/FansShowScreen';
import { IssueShowScreen } from './shows/IssueShowScreen';
import { ReleaseChooseScreen } from './shows/ReleaseChooseScreen';
import { BuyShowReleaseScreen, ShowTattooReleaseScreen } from './shows/ShowReleaseScreen';

interface FeedFormParams {
  /** The circle to start with, as JSON text. */
  topic?: string;
  /** 1 from a circle's page, to which the form then returns. */
  isFrom?: number | string;
  /** Asks for a fan's post to enter the fan show. */
  fanShow?: unknown;
  /** The user for whom staff publish, as JSON text. */
  userInfo?: string;
}

interface MentionPickerParams extends Pick<FeedFormParams, 'userInfo'> {
  /** The form's mentions, as JSON text. Like `maxCount`, they change nothing: a tap picks one tattooist. */
  users?: string;
  maxCount?: number;
}

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    BuyShowRelease: undefined;
    ChooseQuestionFeedTime: undefined;
    /** `showId` is the show to list first. */
    FansShowListSingle: { showId?: string } | undefined;
    FollowingTattooList: MentionPickerParams | undefined;
    InterLocutionList: undefined;
    IssueAnswer: { _id: Id; title?: string };
    PublishFeed: FeedFormParams | undefined;
    PublishQuestion: undefined;
    PublishTopic: Pick<FeedFormParams, 'topic'> | undefined;
    QuestionAndAnswer: { _id: Id };
    /** Pushed as JSON. */
    QuestionDetail: Feed;
    QuestionFeedMessages: undefined;
    QuestionList: undefined;
    QuestionRecommend: undefined;
    QuestionsWrapper: undefined;
    ReleaseChoose: undefined;
    ReplaceFollowingTattooList: MentionPickerParams;
    ReplacePublishFeed: FeedFormParams;
    RNFansShow: undefined;
    /** `imagesData` is a list of `{ uri }`, as JSON text. */
    RNIssueShow: { imagesData?: string } | undefined;
    SameCityQuestions: undefined;
    ShowTattooRelease: undefined;
  }
}

declare module '@/app/eventBus' {
  interface Events {
    /** The tattooist to mention, in a list of one. */
    atUser: UserInfo[];
    /** The tattooist has opened the consultation with this id, so it is new in no list any more. */
    consultationRead: string;
    /** When the fan would like the tattoo done. */
    intentionalTime: string;
    /** The user has followed or unfollowed a Q&A topic. */
    interLocutionFollowed: { interLocutionId: Id; isFollowed: boolean };
    /** A Q&A topic was answered. */
    IssueAnswer: void;
    publishFansShow: void;
    publishQuestion: void;
  }
}

export const publishRoutes = {
  BuyShowRelease: () => BuyShowReleaseScreen,
  ChooseQuestionFeedTime: () => ChooseQuestionFeedTimeScreen,
  FansShowListSingle: () => FansShowListSingleScreen,
  FollowingTattooList: () => BaseFollowingTattooListScreen,
  InterLocutionList: () => InterLocutionListScreen,
  IssueAnswer: () => IssueAnswerScreen,
  PublishFeed: () => BasePublishFeedScreen,
  PublishQuestion: () => PublishQuestionScreen,
  PublishTopic: () => PublishTopicScreen,
  QuestionAndAnswer: () => QuestionAndAnswerScreen,
  QuestionDetail: () => QuestionDetailScreen,
  QuestionFeedMessages: () => QuestionsWrapperScreen,
  QuestionList: () => QuestionListScreen,
  QuestionRecommend: () => QuestionRecommendScreen,
  QuestionsWrapper: () => QuestionsWrapperScreen,
  ReleaseChoose: () => ReleaseChooseScreen,
  ReplaceFollowingTattooList: () => ReplaceFollowingTattooListScreen,
  ReplacePublishFeed: () => ReplacePublishFeedScreen,
  RNFansShow: () => FansShowScreen,
  RNIssueShow: () => IssueShowScreen,
  SameCityQuestions: () => SameCityQuestionsScreen,
  ShowTattooRelease: () => ShowTattooReleaseScreen,
} satisfies RouteTable;
