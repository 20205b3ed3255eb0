import { sameId } from '@/app/records/common';
import type { PictureSet } from '@/app/records/pictureSet';
import type { UserInfo } from '@/app/records/user';
import { disposeTenThousand } from '@/components/countFormat';

export const Privacy = { private: 0, public: 1 } as const;

export const isPrivate = ({ isPublic }: PictureSet) => String(isPublic) === String(Privacy.private);

export const ownsSet = (viewer: UserInfo, set: PictureSet) => sameId(set.ownerInfo?.userId, viewer.userId);

export const isPrivateTo = (viewer: UserInfo, set: PictureSet) => isPrivate(set) && !ownsSet(viewer, set);

/** Whether the set's cover and pictures are kept from this viewer. */
export const isClosedTo = (viewer: UserInfo, set: PictureSet) =>
  (isPrivate(set) || !!set.deleted) && !ownsSet(viewer, set);

export const likeCountText = (count?: number) => String(disposeTenThousand(count ?? 0, '万', 2));

/** A reply without a set carries an empty list in its place. */
export const receivedSet = (payload: PictureSet | undefined) =>
  Array.isArray(payload) ? undefined : payload;
