import type { UserInfo } from '@/app/records/user';
import { regionName } from '@/app/regions';
import { isTattoo } from '@/app/roles';

/** The line under an author's name: their shop, or what kind of user they are. */
export function shopLine(author: UserInfo, showCity?: boolean) {
  if (!author.company) return isTattoo(author) ? '无店铺' : '爱好者';
  return [showCity && regionName(author.city), author.company.name].filter(Boolean).join(' | ');
}
