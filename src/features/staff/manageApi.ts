/*
 * Sends the removal of a post or a work, and fetches the reason recorded for one.
 */
import { appHttp } from '@/app/http/clients';
import { RemoveType, type RemoveReason } from './types';

interface Removal extends RemoveReason {
  id: string;
  /** 1 also clears what is related to the content. */
  removeAll?: number;
}

/**
 * The type decides whether the id goes out as feedId or productId. It is converted first, so a
 * type given as the string of a number matches too.
 */
export const AdminDeleteActionAPI = ({ removeType, id, reasonType, description, removeAll = 0 }: Removal) =>
  appHttp.delete('/new/admin/remove/action', {
    params: {
      removeType,
      ...(Number(removeType) === RemoveType.feed && { feedId: id }),
      ...(Number(removeType) === RemoveType.work && { productId: id }),
      reasonType,
      description,
      removeAll,
    },
  });

export const getDeleteReasonAPI = (_id: string) =>
  appHttp.get<RemoveReason>('/new/admin/remove/action/info', { params: { _id } });
