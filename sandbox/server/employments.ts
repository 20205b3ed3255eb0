/*
 * Turns stored job posts into the form that replies carry. City names, the company and the posting
 * interval are added to a copy, so the seeded post stays unchanged.
 */
import { FeedType } from '@/app/records/feed';
import type { World } from '../seed/createWorld';
import { POSTING_INTERVAL, type Employment } from '../seed/employments';
import { nameOfRegion } from '../seed/places';

/** A post as every reply carries it. */
export const showEmployment = (post: Employment): Employment => ({
  ...post,
  employmentCity: post.cityList.map(nameOfRegion).join('、'),
  companyInfo: post.type === FeedType.recruitment ? post.userInfo.company : undefined,
  limitPublicDayNum: POSTING_INTERVAL,
});

/**
 * An undefined userId matches no post whose author has an id.
 */
export const employmentsOf = ({ employments }: World, userId: string | undefined) =>
  employments.all.filter(({ userInfo }) => userInfo.userId === userId).map(showEmployment);
