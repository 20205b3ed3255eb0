/*
 * Runs the boards for recruitment, job wishes and second-hand goods. The first two share one table
 * of employments: lists and counts go through the same filter, and publishing and editing read the
 * form through the same function. Editing, removing and refreshing first check that the post
 * belongs to the user. Second-hand posts are ordinary feeds and are only read here. Who has opened
 * the recruitment service is kept in memory.
 */
import dayjs from 'dayjs';
import { sameId, type RegionCode } from '@/app/records/common';
import { FeedType } from '@/app/records/feed';
import { hasShop } from '@/app/roles';
import { POSTING_INTERVAL, type Employment } from '../../seed/employments';
import { newPost } from '../../seed/feeds';
import { ids } from '../../seed/ids';
import { now } from '../../seed/time';
import type { Call } from '../Call';
import { employmentsOf, showEmployment } from '../employments';
import type { Backend } from '../Endpoints';
import { decrypt, listOf, type Fields } from '../fields';
import { page, pageByTime } from '../paging';
import { refuse } from '../refuse';

const { jobWish, recruitment, secondHand } = FeedType;
/**
 * Alternatives for the regular expression in readDraft. A value ends before a line that starts
 * with one of these, so a label missing here would be swallowed by the value above it.
 */
const LABELS = '所在城市|招聘职位|职位要求|薪资待遇|应聘职位|工作经验|期望待遇|意向城市';
/** Nobody has a position here, so every shop is this many metres away. */
const DISTANCE = 2350;

/**
 * Keeps the first two digits: 330106 becomes 330000. A province's own code comes out unchanged.
 */
const provinceOf = (code: RegionCode) => `${String(code).slice(0, 2)}0000`;

/** A province matches each of its cities, either way round. */
const overlaps = (a: RegionCode, b: RegionCode) =>
  sameId(a, b) || sameId(a, provinceOf(b)) || sameId(provinceOf(a), b);

/** The fields of a post in a form's request. A value in `content` may run over several lines. */
function readDraft(fields: Fields, cdn: (key: string) => string) {
  const { content = '', employment, wxnum } = fields;
  // The value after a label at the start of a line, up to the line break before the next known
  // label or the end. From "招聘职位：纹身师\n薪资待遇：8千\n" the salary labels give "8千". The last value needs
  // its closing line break, and a label that is not there gives undefined.
  const line = (label: string) =>
    new RegExp(`(?:^|\n)(?:${label})：([^]*?)\n(?=(?:${LABELS})：|$)`).exec(content)?.[1];
  return {
    type: Number(fields.type),
    content,
    employment,
    employmentTypeDesc: employment,
    employmentSalary: line('薪资待遇|期望待遇'),
    employmentDesc: line('职位要求'),
    employmentResume: line('工作经验'),
    cityList: listOf(fields.cityList),
    image_urls: listOf(fields.image_urls).map(cdn),
    phonenum: decrypt(fields),
    wxnum,
    updated: now(),
  };
}

/** The jobs board and the second-hand board. */
export function job({ api, world }: Backend) {
  const { employments } = world;
  /** Whose recruitment service is open. The owner's has lapsed, and can be opened again. */
  const recruiters = new Set<string>([ids.users.tattooist]);

  // A filter that is not given lets everything through, so a call without fields lists the whole
  // board. The sort is stable: topped posts come first and the rest keep their order.
  const listed = (type: number, { city, employment }: Fields = {}) =>
    employments.all
      .filter((post) => post.type === type && (!employment || post.employment === employment))
      .filter(({ cityList }) => !city || cityList.some((code) => overlaps(code, city)))
      .sort((a, b) => Number(!a.topped) - Number(!b.topped));

  // Finds the post named by the request and refuses with 403 unless the user wrote it. The result
  // is the stored record, which editing changes in place.
  function own({ user, fields }: Call): Employment {
    const post = employments.get(fields._id);
    return post.userInfo.userId === user.userId ? post : refuse(403, '只能操作自己发布的信息');
  }

  for (const [kind, type] of Object.entries({ recruits: recruitment, jobs: jobWish })) {
    api.get(`/new/employment/${kind}/list`, ({ fields }) => ({
      list: page(listed(type, fields), fields).map(showEmployment),
    }));
  }

  // The first two counts cover the whole boards; the SameCity ones pass the request's fields on
  // and so follow its city and also its employment.
  api.get('/new/employment/statistics/num', ({ fields }) => ({
    recruitsCount: listed(recruitment).length,
    jobsCount: listed(jobWish).length,
    recruitsSameCityCount: listed(recruitment, fields).length,
    jobsSameCityCount: listed(jobWish, fields).length,
  }));

  api.get('/new/employment/detail', ({ fields }) => {
    const post = showEmployment(employments.get(fields._id));
    // The distance is put on a copy, and a post without companyInfo stays without one.
    return { ...post, companyInfo: post.companyInfo && { ...post.companyInfo, distance: DISTANCE } };
  });

  api.get('/new/employment/recruits/service', ({ user }) => ({
    recruitService: Number(recruiters.has(user.userId)),
    v: user.v ?? 0,
    company_v: user.company_v ?? 0,
    company: Number(hasShop(user)),
  }));

  api.put('/new/employment/recruits/service/open', ({ user }) => {
    // Both marks must be 1; the user joins the recruiters only after this check.
    if (user.v !== 1 || user.company_v !== 1) refuse(400, '尚未满足开通条件');
    recruiters.add(user.userId);
  });

  api.put('/new/employment', ({ user, fields }) => {
    // One post, of either kind, within the last POSTING_INTERVAL days blocks a new one. With an
    // interval of 7, a post from three days ago would block and one from eight days ago would not.
    const intervalStart = dayjs().subtract(POSTING_INTERVAL, 'day');
    const recent = employmentsOf(world, user.userId).find(({ created }) => intervalStart.isBefore(created));
    // A blocked post is a normal answer with publicLimit 1 and the time of the earlier post, not a
    // refusal.
    if (recent)
      return {
        publicLimit: 1,
        publicLimitStr: `需间隔${POSTING_INTERVAL}天`,
        lastPublicTime: recent.created,
      };
    // The draft is spread last, so its fields win over the defaults of newPost.
    employments.add({ ...newPost(`job-${world.newId()}`, user, now()), ...readDraft(fields, world.cdn) });
    return { publicLimit: 0 };
  });

  // Editing is not held to the posting interval.
  api.post('/new/employment', (call) => {
    Object.assign(own(call), readDraft(call.fields, world.cdn));
    return { publicLimit: 0 };
  });

  api.delete('/new/employment', (call) => employments.remove(own(call)._id));

  api.put('/new/users/employment/refresh', (call) => {
    const post = own(call);
    // A post can be refreshed once; a second try answers -1 and changes nothing.
    if (post.refresh) return { refresh: -1 };
    // Taken out and added again under the same _id, so that it gets the place of a newly added
    // post. Its created time stays, so a refresh does not restart the posting interval.
    employments.remove(post._id);
    employments.add({ ...post, refresh: 1 });
    return { refresh: 1 };
  });

  // Regions must be the same here; a province does not match its cities as it does on the jobs
  // board.
  const usedGoods = (region?: string) =>
    world.feeds.all.filter((post) => post.type === secondHand && (!region || sameId(post.region, region)));

  api.get('/new/secondHand', ({ fields, show }) => pageByTime(usedGoods(), fields).map(show.feed));
  api.get('/n/secondHand/list', ({ fields, show }) => page(usedGoods(fields.region), fields).map(show.feed));
  api.get('/n/feed/statistics/count', ({ fields }) => usedGoods(fields.region).length);
}
