import { topicFollowAPI, unTopicFollowAPI } from '@/app/api/topics';
import { passesLogin } from '@/app/loginGate';
import { isOne, sameId } from '@/app/records/common';
import type { Topic } from '@/app/records/topic';
import { toastFailure } from '@/app/toast';

type JoinFlag = Topic['isFollow'];

/** Leaves a joined circle and joins any other. Answers the new flag, or nothing when nothing has changed. */
export async function toggleMembership(topicId: string, flag: JoinFlag): Promise<'0' | '1' | undefined> {
  if (!passesLogin()) return undefined;
  const leaving = isOne(flag);
  const res = await (leaving ? unTopicFollowAPI : topicFollowAPI)(topicId);
  if (res.isOk) return leaving ? '0' : '1';
  toastFailure(res);
  return undefined;
}

/** The list with `change` laid over every copy of one circle. */
export const changeCircle = (circles: Topic[], topicId: string, change: Partial<Topic>) =>
  circles.map((circle) => (sameId(circle.topicId, topicId) ? { ...circle, ...change } : circle));
