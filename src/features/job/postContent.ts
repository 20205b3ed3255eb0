import type { RegionCode } from '@/app/records/common';
import { regionName } from '@/app/regions';
import { placeCode, placesText, type CityEntry } from './places';

interface Offer {
  /** One of the position labels. */
  position: string;
  pay: string;
}

// The server reads a post's fields back out of these labelled lines.
const asLines = (...lines: string[]) => lines.map((line) => `${line}\n`).join('');

/** The `content` and `cityList` of a recruitment post in the poster's own city. */
export function composeRecruitment(post: Offer & { city?: RegionCode; requirements: string }) {
  return {
    cityList: post.city === undefined ? [] : [post.city],
    content: asLines(
      `所在城市：${regionName(post.city)}`,
      `招聘职位：${post.position}`,
      `职位要求：${post.requirements}`,
      `薪资待遇：${post.pay}`,
    ),
  };
}

/** The `content` and `cityList` of a job wish. */
export function composeJobWish(post: Offer & { places: CityEntry[]; experience: string }) {
  return {
    cityList: post.places.map(placeCode),
    content: asLines(
      `应聘职位：${post.position}`,
      `工作经验：${post.experience}`,
      `期望待遇：${post.pay}`,
      `意向城市：${placesText(post.places)}`,
    ),
  };
}
