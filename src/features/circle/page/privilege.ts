import type { Topic } from '@/app/records/topic';
import type { UserInfo } from '@/app/records/user';
import { isTattoo, Sector } from '@/app/roles';

type Test = (user: UserInfo) => boolean;

// The server sends these fields as numbers or as text.
const isFan: Test = ({ sector }) => String(sector) === String(Sector.fan);
const isMale: Test = ({ gender }) => String(gender) === '1';
const isFemale: Test = ({ gender }) => String(gender) === '0';
const isApproved: Test = ({ v }) => String(v) === '1';

const RULES: Record<string, [mayPost: Test, refusal: string]> = {
  1: [isTattoo, '此话题只有纹身师能发布'],
  2: [(user) => !isTattoo(user), '此话题只有爱好者能发布'],
  3: [(user) => !isFemale(user), '此话题只有男性能发布'],
  4: [(user) => !isMale(user), '此话题只有女性能发布'],
  5: [(user) => isTattoo(user) && isMale(user), '此话题只有男性纹身师能发布'],
  6: [(user) => isTattoo(user) && isFemale(user), '此话题只有女性纹身师能发布'],
  7: [(user) => isFan(user) && isMale(user), '此话题只有男性爱好者能发布'],
  8: [(user) => isFan(user) && isFemale(user), '此话题只有女性爱好者能发布'],
  9: [(user) => isTattoo(user) && isApproved(user), '此话题只有实名认证纹身师能发布'],
};

/** Why the user may not post in a circle; nothing when they may. */
export function postingRefusal(privilege: Topic['privilege'], user: UserInfo): string | undefined {
  const [mayPost, refusal] = RULES[Number(privilege)] ?? [];
  return mayPost?.(user) ? undefined : refusal;
}
