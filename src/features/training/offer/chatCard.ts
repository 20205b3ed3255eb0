import { feedShowCreateTime } from '@/components/format';
import { beginText, placeText } from '../texts';
import type { Admission } from '../types';

/** The post with the ready texts that the host's chat card shows. */
export const chatCardOf = (post: Admission) => ({
  ...post,
  beginTimeStr: post.beginTime ? beginText(post.beginTime) : undefined,
  provinceAndCity: placeText(post.companyInfo),
  updatedStr: post.updated ? feedShowCreateTime(post.updated) : undefined,
});
