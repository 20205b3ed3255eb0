import { sameId } from '@/app/records/common';
import type { PictureSet } from '@/app/records/pictureSet';
import type { UserInfo } from '@/app/records/user';

export const Privacy = { private: 0, public: 1 } as const;

export const isPrivate = ({ isPublic }: PictureSet) => String(isPublic) === String(Privacy.private);

export const ownsSet = (viewer: UserInfo, set: PictureSet) => sameId(set.ownerInfo?.userId, viewer.userId);

export const isPrivateTo = (viewer: UserInfo, set: PictureSet) => isPrivate(set) && !ownsSet(viewer, set);

/** Whether the set's cover and pictures are kept from this viewer. */
export const isClosedTo = (viewer: UserInfo, set: PictureSet) =>
  (isPrivate(set) || !!set.deleted) && !ownsSet(viewer, set);

const TEN_THOUSAND = 10_000;

export const likeCountText = (count?: number) =>
  count && count >= TEN_THOUSAND ? `${(count / TEN_THOUSAND).toFixed(2)}万` : String(count ?? 0);

/** A reply without a set carries an empty list in its place. */
export const receivedSet = (payload: PictureSet | undefined) =>
  Array.isArray(payload) ? undefined : payload;
