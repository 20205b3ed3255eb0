import { makeVisitToken } from '@/app/api/requestToken';
import { appHttp } from '@/app/http/clients';
import type { Id } from '@/app/records/common';

/** Reports how often each post came into view. */
export const postFeedIds = (userId: Id, counts: Record<string, number>) =>
  appHttp.post('/new/upload/users/feeds/visit/statistics', {
    data: { token: makeVisitToken(userId), list: JSON.stringify(counts) },
  });
