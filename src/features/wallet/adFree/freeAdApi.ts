/*
 * Requests for ad-free cards: reading the user's current state, spending one card by its id, and
 * paging through the spent ones, 50 at a time.
 */
import { appHttp } from '@/app/http/clients';
import { requestListedPage } from '@/app/http/paging';
import type { FreeAdCard, FreeAdInfo } from './types';

const USED_PAGE_SIZE = 50;

export const getDismissAdCardInfo = ({ isQuiet = false } = {}) =>
  appHttp.get<FreeAdInfo>('/new/users/freeAd/info', { isQuiet });

export const useDismissAdCardAPI = (cardId: string) =>
  appHttp.post('/new/users/freeAd/card/use', { data: { cardId } });

export const getUsedDismissAdCardListAPI = (index?: number) =>
  requestListedPage<FreeAdCard>('/new/users/freeAd/card/used/list', { index }, USED_PAGE_SIZE);
