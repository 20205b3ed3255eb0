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
    PublishFeed: FeedFormParams | undefined;
    ReplacePublishFeed: FeedFormParams;
    PublishTopic: Pick<FeedFormParams, 'topic'> | undefined;
    FollowingTattooList: MentionPickerParams | undefined;
    ReplaceFollowingTattooList: MentionPickerParams;

    InterLocutionList: undefined;
    QuestionAndAnswer: { _id: Id };
    IssueAnswer: { _id: Id; title?: string };

    PublishQuestion: undefined;
    ChooseQuestionFeedTime: undefined;
    QuestionRecommend: undefined;
    /** Pushed as JSON. */
    QuestionDetail: Feed;
    QuestionList: undefined;
    SameCityQuestions: undefined;
    QuestionsWrapper: undefined;
    QuestionFeedMessages: undefined;

    BuyShowRelease: undefined;
    ShowTattooRelease: undefined;
    /** `imagesData` is a list of `{ uri }`, as JSON text. */
    RNIssueShow: { imagesData?: string } | undefined;
    ReleaseChoose: undefined;
    RNFansShow: undefined;
    /** `showId` is the show to list first. */
    FansShowListSingle: { showId?: string } | undefined;
  }
}

declare module '@/app/eventBus' {
  interface Events {
    /** The tattooist to mention, in a list of one. */
    atUser: UserInfo[];
    /** When the fan would like the tattoo done. */
    intentionalTime: string;
    /** A Q&A topic was answered. */
    IssueAnswer: void;
    publishFansShow: void;
    publishQuestion: void;
  }
}

export const publishRoutes = {
  PublishFeed: () => BasePublishFeedScreen,
  ReplacePublishFeed: () => ReplacePublishFeedScreen,
  PublishTopic: () => PublishTopicScreen,
  FollowingTattooList: () => BaseFollowingTattooListScreen,
  ReplaceFollowingTattooList: () => ReplaceFollowingTattooListScreen,

  InterLocutionList: () => InterLocutionListScreen,
  QuestionAndAnswer: () => QuestionAndAnswerScreen,
  IssueAnswer: () => IssueAnswerScreen,

  PublishQuestion: () => PublishQuestionScreen,
  ChooseQuestionFeedTime: () => ChooseQuestionFeedTimeScreen,
  QuestionRecommend: () => QuestionRecommendScreen,
  QuestionDetail: () => QuestionDetailScreen,
  QuestionList: () => QuestionListScreen,
  SameCityQuestions: () => SameCityQuestionsScreen,
  QuestionsWrapper: () => QuestionsWrapperScreen,
  QuestionFeedMessages: () => QuestionsWrapperScreen,

  BuyShowRelease: () => BuyShowReleaseScreen,
  ShowTattooRelease: () => ShowTattooReleaseScreen,
  RNIssueShow: () => IssueShowScreen,
  ReleaseChoose: () => ReleaseChooseScreen,
  RNFansShow: () => FansShowScreen,
  FansShowListSingle: () => FansShowListSingleScreen,
} satisfies RouteTable;
