import type { Id } from '@/app/records/common';
import { sendFollow } from '@/app/relations';
import { toastFailure } from '@/app/toast';

/** Follows or unfollows a user, and answers whether the server agreed. A refusal has been shown. */
export async function changeFollow(userId: Id | undefined, follow: boolean): Promise<boolean> {
  const res = await sendFollow(userId, follow);
  if (!res.isOk) toastFailure(res);
  return res.isOk;
}
