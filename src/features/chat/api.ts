import { appHttp } from '@/app/http/clients';
import { requestPage } from '@/app/http/paging';
import type { ServerTime } from '@/app/records/common';
import type { FeedNotice, NoticeItems } from './types';

/** `time` is the `created` of the last notice held. */
export const getFeedMessagesAPI = <Group extends keyof NoticeItems>(type: Group, time?: ServerTime) =>
  requestPage<NoticeItems[Group][]>('/new/notices/list', { type, time });

export const getFanFeedReplyMessagesAPI = (time?: ServerTime) =>
  requestPage<FeedNotice[]>('/new/notices', { time });

/** For a consultation, `_id` is its `noticeId`. */
export const updateMessageRead = (_id?: string) => appHttp.put('/new/notices/read', { data: { _id } });
