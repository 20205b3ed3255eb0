/*
 * Lists a shop's reviews by filter, shows a single one and takes in new ones. The filter list is
 * the core: a filter's position gives its type number, and the same groups supply both the
 * requested page and the figures for all tabs.
 */
import { ofShop, type ShopReview } from '../../seed/shopRecords';
import { now } from '../../seed/time';
import type { Backend } from '../Endpoints';
import { listOf } from '../fields';
import { page } from '../paging';

/**
 * This type filters nothing, just like type 1, and reports NOT_SHOWN in place of a count.
 */
const NEWEST = 2;
const NOT_SHOWN = -1;

/** The filter types, from 1 on. */
const FILTERS: ((review: ShopReview) => unknown)[] = [
  () => true,
  () => true,
  ({ totalAssessment = 0 }) => totalAssessment >= 4,
  ({ totalAssessment }) => totalAssessment === 3,
  ({ totalAssessment = 0 }) => totalAssessment <= 2,
  ({ image_urls }) => image_urls?.length,
  ({ effectAssessment = 0 }) => effectAssessment >= 4,
  ({ environmentAssessment = 0 }) => environmentAssessment >= 4,
  ({ serviceAssessment = 0 }) => serviceAssessment >= 4,
];

export function companyReviews({ api, world }: Backend) {
  api.get('/new/company/assessment/list', ({ fields }) => {
    // Every group is built even though one is listed, since the statistic needs all their sizes.
    // For total ratings of 5, 3 and 1, types 1 to 5 report 3, -1, 1, 1 and 1.
    const groups = FILTERS.map((holds) => ofShop(world.shopReviews, fields.companyId).filter(holds));
    // Types start at 1 and the array at 0. A missing or unknown type finds no group and gives an
    // empty list.
    return {
      list: page(groups[Number(fields.type) - 1] ?? [], fields),
      statistic: groups.map(({ length }, index) => ({
        type: index + 1,
        num: index + 1 === NEWEST ? NOT_SHOWN : length,
      })),
    };
  });

  api.get('/new/company/assessment/detail', ({ viewer, fields }) => {
    const review = world.shopReviews.get(fields._id);
    // Reading changes the stored review, so the reply already includes this visit.
    review.visitCount = (review.visitCount ?? 0) + 1;
    return { ...review, liked: Number(world.likes.has(viewer?.userId, review._id)) };
  });

  api.post('/new/company/assessment', ({ user, fields }) => {
    // The ratings become numbers because the filters compare strictly: the text "3" would not
    // equal 3.
    world.shopReviews.add({
      _id: world.newId(),
      companyId: world.companies.get(fields.companyId).companyId,
      userInfo: user,
      created: now(),
      content: fields.content,
      image_urls: listOf(fields.image_urls),
      atUserList: world.users.pick(listOf(fields.atUserIds)),
      totalAssessment: Number(fields.totalAssessment),
      effectAssessment: Number(fields.effectAssessment),
      environmentAssessment: Number(fields.environmentAssessment),
      serviceAssessment: Number(fields.serviceAssessment),
    });
  });
}
