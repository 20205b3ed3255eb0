/*
 * Holds the contest's requests, one function each: enrolling, the three steps of an entry,
 * judging, points and teams. Reads and posts go through two small helpers, paged lists through a
 * third, while puts and deletes call `appHttp` directly. The functions hand back what the client
 * or the pager gives them, so checking for failure is left to the caller.
 */
import { appHttp } from '@/app/http/clients';
import { PAGE_SIZE, requestPage, type Listed } from '@/app/http/paging';
import type { OrderBill } from '@/app/records/bill';
import type { Flag, Id } from '@/app/records/common';
import type {
  Arbitrator,
  CommentedEntry,
  ConfirmedEnroll,
  ContestHome,
  Enroll,
  EnrollFee,
  EnrollHistory,
  PointsDetail,
  PointsRanking,
  TakePart,
  TeamCheck,
  WorkVote,
  WorkVoteAwardList,
  WorkVoteDetail,
  WorkVoteFeed,
  WorkVoteGrade,
  WorkVoteGradeFeed,
  WorkVotePostInfo,
  WorkVoteStep,
  WorkVoteTeam,
} from './types';

/**
 * `Payload` is the caller's claim about the answer; nothing checks it at run time.
 */
const get = <Payload>(path: string, params?: object) => appHttp.get<Payload>(path, { params });

const post = <Payload>(path: string, data: object) => appHttp.post<Payload>(path, { data });

/** The items are in the payload's `list`, or are the payload itself. */
const requestWorkVotePage = <Item, Beside = unknown>(path: string, params: object) =>
  requestPage<Listed<Item> & Beside>(path, params, PAGE_SIZE, (payload) => payload.list ?? payload);

export const getWorkVoteListAPI = (style?: string) => get<ContestHome>('/new/workVote/list', { style });

export const getWorkVoteDetailAPI = (workVoteId: string) =>
  get<WorkVoteDetail>('/new/workVote/detail', { workVoteId });

export const getWorkVoteEnrollAPI = () => get<EnrollFee>('new/workVote/enroll');

/**
 * `workVoteId` is spread in last, so it wins over a field of the same name in `enroll`. The answer
 * is typed as a bill, unlike that of the free variant.
 */
export const postEnrollAPI = (enroll: Enroll, workVoteId: string) =>
  post<OrderBill>('new/workVote/enroll', { ...enroll, workVoteId });

export const postEnrollFreeAPI = (enroll: Enroll, workVoteId: string) =>
  post('new/workVote/enroll/free', { ...enroll, workVoteId });

export const getWorkVoteUsersEnrollAPI = (workVoteId: string) =>
  get<ConfirmedEnroll>('/new/workVote/users/enroll', { workVoteId });

export const getWorkVoteUsersEnrollHistoryAPI = () =>
  get<EnrollHistory>('/new/workVote/users/enroll/history');

/**
 * The three step reads share one payload type and differ only in their path, so a screen can treat
 * their answers alike.
 */
export const getWorkVoteWorkBeforeAPI = (_id?: string) =>
  get<WorkVoteStep>('/new/workVote/feed/workBefore', { _id });

export const getWorkVoteWorkFilmingAPI = (_id?: string) =>
  get<WorkVoteStep>('/new/workVote/feed/workFilming', { _id });

export const getWorkVoteWorkAfterAPI = (_id?: string) =>
  get<WorkVoteStep>('/new/workVote/feed/workAfter', { _id });

/**
 * What a step's form hands over for saving. `originality` reaches the server with the last step
 * only, because the other two pick their fields by name and leave it out.
 */
export interface SavedStep {
  _id?: string;
  image_urls: string[];
  video_url: string[];
  content: string;
  originality?: number;
}

// Of the three steps, only this one takes its lists as JSON text.
export const postWorkVoteWorkBeforeAPI = ({ _id, image_urls, video_url, content }: SavedStep) =>
  post('/new/workVote/feed/workBefore', {
    _id,
    image_urls: JSON.stringify(image_urls),
    video_url: JSON.stringify(video_url),
    content,
  });

/**
 * The lists go as plain arrays here. A field added to `SavedStep` is not sent until it is named in
 * this function.
 */
export const postWorkVoteWorkFilmingAPI = ({ _id, image_urls, video_url, content }: SavedStep) =>
  post('/new/workVote/feed/workFilming', { _id, image_urls, video_url, content });

/**
 * Sends the step whole, so a field added to `SavedStep` goes along without a change here.
 */
export const postWorkVoteWorkAfterAPI = (step: SavedStep) => post('/new/workVote/feed/workAfter', step);

/** Submits the entry for judging, after which it can no longer change. */
export const postWorkVoteCommitVoteAPI = (_id?: string) => post('/new/workVote/feed/commitVote', { _id });

export const getWorkVoteBrowseAPI = (_id?: string) => get<WorkVoteFeed>('/new/workVote/feed/browse', { _id });

export const getWorkVoteGradeListAPI = (index = 0) =>
  requestWorkVotePage<WorkVoteGrade>('/new/workVote/grade/list', { index });

/**
 * `finish` travels beside the list, so it can arrive only when the payload is an object and not
 * the bare list.
 */
export const getWorkVoteGradeFeedListAPI = (index = 0, workVoteId?: string) =>
  requestWorkVotePage<WorkVoteGradeFeed, { finish?: Flag }>('/new/workVote/grade/feed/list', {
    index,
    workVoteId,
  });

/**
 * Answers with the same type as an item of the list above.
 */
export const getWorkVoteGradeFeedDetailAPI = (_id: string) =>
  get<WorkVoteGradeFeed>('/new/workVote/grade/feed/detail', { _id });

/** An entry's first score. */
export const postWorkVoteGradeFeedScoreAPI = (_id: string, score: string) =>
  post('/new/workVote/grade/feed/score', { _id, score });

/**
 * Changes a score that was already given: same path and fields as the first score, but as a PUT.
 */
export const putWorkVoteGradeFeedScoreAPI = (_id: string, score: string) =>
  appHttp.put('/new/workVote/grade/feed/score', { data: { _id, score } });

/**
 * Takes the `workVoteId`, not an entry's `_id` as the two score calls do, so it is not about a
 * single entry.
 */
export const postWorkVoteGradeFeedScoreFinishAPI = (workVoteId: string) =>
  post('/new/workVote/grade/feed/score/finish', { workVoteId });

/**
 * The list is asked for by `workVoteId`, the detail below it by `_id`.
 */
export const getWorkVoteGradeCommentFeedListAPI = (workVoteId: string) =>
  get<WorkVoteAwardList>('/new/workVote/grade/comment/feed/list', { workVoteId });

export const getWorkVoteGradeCommentFeedDetailAPI = (_id: string) =>
  get<CommentedEntry>('/new/workVote/grade/comment/feed/detail', { _id });

/**
 * A comment without text or without a recording has to say so with null; only `replyUserId` may be
 * left out. The caller turns the pictures into text first, so an empty list goes as '[]'.
 */
export const postWorkVoteGradeFeedCommentAPI = (comment: {
  feed_id: string;
  replyUserId?: Id;
  content: string | null;
  /** JSON text. */
  image_urls: string;
  audio_url: string | null;
}) => post('/new/workVote/grade/feed/comment', comment);

export const getWorkVoteArbitratorListAPI = (index = 0) =>
  requestWorkVotePage<Arbitrator>('/new/workVote/arbitrator/list', { index });

/** Reads a judge, whatever its name says. */
export const getWorkVoteTeamDetailAPI = (userId?: Id) =>
  get<Arbitrator>('/new/workVote/arbitrator/detail', { userId });

/**
 * The points total comes beside the list, so a payload that is a bare list carries none.
 */
export const getWorkVoteMineListAPI = (index = 0) =>
  requestWorkVotePage<WorkVote, { accumulatePoints?: number }>('/new/workVote/mine/list', { index });

/**
 * Not paged, although the payload has a `list`: one request brings whatever the server gives.
 */
export const getWorkVoteTakePartListAPI = (userId?: Id) =>
  get<Listed<TakePart>>('new/workVote/takePart/list', { userId });

export const getWorkVotePostInfoAPI = (workVoteId: string) =>
  get<WorkVotePostInfo>('/new/workVote/users/enroll/postInfo', { workVoteId });

export const getWorkVoteAccumulatePointsListAPI = (search?: string) =>
  get<PointsRanking>('/new/workVote/accumulatePoints/list', { search });

export const getWorkVoteAccumulatePointsDetailAPI = (userId?: Id) =>
  get<PointsDetail>('/new/workVote/accumulatePoints/detail', { userId });

/**
 * This and the team calls below name the team by `workVoteTeamId`, which is not the `workVoteId`
 * used further up.
 */
export const getWorkVoteTeamManagementAPI = (workVoteTeamId: Id) =>
  get<WorkVoteTeam>('/new/workVote/team/management', { workVoteTeamId });

/** `action` is one of `TeamAction`. */
export const putManagementTeam = (workVoteTeamId: Id, userId: Id | undefined, action: number) =>
  appHttp.put('/new/workVote/team/management', { data: { workVoteTeamId, userId, action } });

// The server spells it "quite".
export const getCheckTeamAPI = (workVoteTeamId: Id) =>
  get<TeamCheck>('/new/workVote/team/quite/check', { workVoteTeamId });

/**
 * Quits at once: `getCheckTeamAPI` is not called from here, so asking first is up to the caller.
 * The id goes in the query, not in a body.
 */
export const deleteQuitTeam = (workVoteTeamId: Id) =>
  appHttp.delete('/new/workVote/team/quite', { params: { workVoteTeamId } });

/**
 * Deletes nothing, whatever its name suggests; it only reads the result of a check.
 */
export const checkDeleteTeam = (workVoteTeamId: Id) =>
  get<TeamCheck>('/new/workVote/team/delete/check', { workVoteTeamId });

/**
 * Also a mere check, this time for a transfer, with the same type of answer.
 */
export const checkDemiseTeam = (workVoteTeamId: Id) =>
  get<TeamCheck>('/new/workVote/team/transfer/check', { workVoteTeamId });
