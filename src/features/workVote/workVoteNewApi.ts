import { appHttp } from '@/app/http/clients';
import { PAGE_SIZE, pickList, requestPage, type Listed } from '@/app/http/paging';
import type { Id } from '@/app/records/common';
import type {
  CommunicationTopic,
  PastContest,
  ProductQuery,
  ReplyFields,
  VoteGroup,
  VoteHome,
  VotePoster,
  VoteProduct,
  VoteProductDetail,
} from './voteTypes';

/** Tells the server that a vote or a comment comes from the app, not from the voting web pages. */
const FROM_APP = 1;

/** Every read carries `limit`, and a missing payload arrives as an empty list, also where a record is expected. */
const requestVotePage = <Payload>(path: string, params?: object, pick?: (payload: Payload) => unknown) =>
  requestPage<Payload>(path, params, PAGE_SIZE, pick);

export const getCommunicationList = () =>
  requestVotePage<Listed<CommunicationTopic>>('/new/workVote/getCommunicationList', {}, pickList);

export const previousWorkVote = () =>
  requestVotePage<Listed<PastContest>>('/new/workVote/previousWorkVote', {}, pickList);

export const getVoteHome = (year?: Id) =>
  requestVotePage<VoteHome>('/new/workVote/vote/home', { year }, pickList);

/** The current contest. */
export const getVoteHomeOld = () => requestVotePage<VoteHome>('/new/h5/workVote/vote/home', {}, pickList);

export const getWorkVoteSearchAPI = (keyword: string) =>
  requestVotePage<Listed<VoteProduct>>('/new/h5/workVote/vote/search', { keyword }, pickList);

export const getVoteInfo = (workVoteId: string) =>
  requestVotePage<VoteGroup>('/new/h5/workVote/vote/info', { workVoteId }, pickList);

export const getVoteProduct = (_id: string, query?: ProductQuery) =>
  requestVotePage<VoteProductDetail>('/new/h5/workVote/vote/product', { _id, ...query });

export const postProductComment = (feed_id: string, content: string, reply: ReplyFields) =>
  appHttp.post('/new/h5/workVote/vote/product/comment', {
    data: { feed_id, content, from: FROM_APP, ...reply },
  });

export const postProductVote = (_id: string) =>
  appHttp.post('/new/h5/workVote/product/vote', { data: { _id, from: FROM_APP } });

export const getVoteProductPoster = (_id: string) =>
  requestVotePage<VotePoster>('/new/h5/workVote/vote/product/poster', { _id });

/** The address of a picture of the QR code for `url`. */
export const getShareCode = (url: string) =>
  requestVotePage<string | []>('/new/workVote/getShareCode', { url });
