/*
 * Registers the contest endpoints that take a user from the list of groups to a submitted entry.
 * The shared state is `world.contest`, where an entry ties one user to one group. Paid and free
 * sign-up end in the same function, which adds the entry; the step endpoints then fill its
 * `steps`, and the commit sets `workCommit`, after which those endpoints refuse changes. What a
 * viewer sees of a group is worked out on each request from their own entry, and sign-up is
 * checked against that computed status, not the stored one.
 */
import { GroupStatus, GroupType, type Enroll, type StepType } from '@/features/workVote/types';
import { newEntry, type Entry } from '../../seed/contest/entries';
import { ILLUSTRATION, RULE_OUTLINE, THIS_YEAR, type ContestGroup } from '../../seed/contest/groups';
import { hoursAgo } from '../../seed/time';
import type { User } from '../../seed/users';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { listOf } from '../fields';
import { page } from '../paging';
import { refuse } from '../refuse';
import { entryView, hasEnded, pointsOf, rankOf } from './results';

const FEE = 199;
const STEPS: StepType[] = ['workBefore', 'workFilming', 'workAfter'];

const PARCEL_STEPS = [
  '快件正在派送中，请保持电话畅通',
  '快件已到达杭州西湖营业点',
  '快件已从上海转运中心发出',
  '已揽收',
];

/** The groups, signing up for one, and building and submitting the entry. */
export function entering({ api, world }: Backend) {
  const { groups, entries, judges } = world.contest;
  const rule = `${world.origin}/web/contest/rules`;

  const entriesOf = (user: User | undefined) => entries.all.filter((entry) => entry.user === user);
  const entryIn = (group: ContestGroup, user: User | undefined) =>
    entriesOf(user).find((entry) => entry.group === group);

  // Taking `user` refuses a tourist before the entry is looked up. Ownership is compared by object
  // identity, so an entry has to hold the same user object that the session lookup finds, not a
  // copy of it.
  function ownEntry({ user, fields }: Call): Entry {
    const entry = entries.get(fields._id);
    return entry.user === user ? entry : refuse(403, '这不是你的参赛作品');
  }

  const enrolled = ({ user, fields }: Call) =>
    entryIn(groups.get(fields.workVoteId), user) ?? refuse(404, '你还没有报名该组别');

  /** So that one visit can go the whole way, an open group is in the phase that the viewer has reached. */
  function groupView(group: ContestGroup, viewer: User | undefined) {
    const entry = entryIn(group, viewer);
    const isOpen = group.status === GroupStatus.signUp || group.status === GroupStatus.upload;
    // An open group reads `signUp` until the viewer has an entry in it and `upload` from then on,
    // whichever of the two is stored. Other statuses pass through unchanged.
    const ownPhase = entry ? GroupStatus.upload : GroupStatus.signUp;
    return {
      ...group,
      status: isOpen ? ownPhase : group.status,
      workCommit: !!entry?.workCommit,
      workVoteUuid: entry?.identifier,
    };
  }

  /** Checks the form, and answers what completes the sign-up. */
  function application({ user, fields }: Call) {
    const { nickName, name, idCard, companyName, phone, wx, address } = fields;
    const enroll: Enroll = { nickName, name, idCard, companyName, phone, wx, address };
    const group = groups.get(fields.workVoteId);
    // An open group shows `upload` to someone who already has an entry, so this one check refuses
    // a second sign-up as well as a group that is no longer open.
    if (groupView(group, user).status !== GroupStatus.signUp) refuse(400, '该组别当前不能报名');
    return () => {
      // The checks above run when the form is sent, but this function may run later, once a bill
      // is paid. A user who opened two bills for one group passes the check twice; the second
      // completion then adds nothing.
      if (entryIn(group, user)) return;
      // Counted at completion rather than at the check, so users whose bills overlap get different
      // serials: with 4 entries in the group, the next to complete gets 5 and the one after it 6.
      const serial = entries.all.filter((entry) => entry.group === group).length + 1;
      entries.add(newEntry(`entry-${world.newId()}`, group, user, enroll, serial));
    };
  }

  api.get('/new/workVote/list', ({ fields: { style = '' }, viewer }) => ({
    list: groups.all
      .filter(({ year, status }) => year === THIS_YEAR && status !== GroupStatus.timedOut)
      .filter((group) => `${group.title} ${group.style}`.includes(style))
      .map((group) => groupView(group, viewer)),
    rule,
    isArbitrator: judges.some((judge) => judge === viewer),
    banner: world.cdn('contest-banner_W_750X1004'),
  }));

  api.get('/new/workVote/detail', ({ fields, viewer }) => {
    const group = groups.get(fields.workVoteId);
    const entry = entryIn(group, viewer);
    // Each step yields two pairs, such as `workBefore` with whether it is filled and
    // `workBeforeBgImg` with its first image. `Object.fromEntries` below turns the six pairs into
    // fields of the reply.
    const progress = STEPS.flatMap((type) => [
      [type, !!entry?.steps[type]],
      [`${type}BgImg`, entry?.steps[type]?.image_urls?.[0]],
    ]);
    return {
      ...groupView(group, viewer),
      ...Object.fromEntries(progress),
      workVoteFeedId: entry?._id,
      rule,
      enrollRule: `${world.origin}/web/contest/terms`,
      illustration: ILLUSTRATION,
      ruleOutline: RULE_OUTLINE,
    };
  });

  api.get('/new/workVote/enroll', () => ({
    title: '单组报名费',
    cost: FEE,
    des: '报名费用于评审、奖杯制作与邮寄，报名成功后不予退还。',
    type: 1,
  }));
  // `application` runs its checks while the bill's arguments are being built, so a refused form
  // opens no bill. What it returns is left for `onPaid`.
  api.post('/new/workVote/enroll', (call) =>
    world.bills.open({ subject: '全国纹身艺术大赛报名费', yuan: FEE, onPaid: application(call) }),
  );
  // The second pair of parentheses completes the sign-up at once, as there is no payment to wait
  // for.
  api.post('/new/workVote/enroll/free', (call) => application(call)());

  api.get('/new/workVote/users/enroll', (call) => {
    const { enroll, identifier } = enrolled(call);
    return { ...enroll, identifier };
  });
  // Takes the user's first entry in stored order, whatever its group or year. Without one,
  // spreading `undefined` adds nothing and the reply is just `enroll: false`.
  api.get('/new/workVote/users/enroll/history', ({ user }) => {
    const [earlier] = entriesOf(user);
    return { enroll: !!earlier, ...earlier?.enroll };
  });
  api.get('/new/workVote/users/enroll/postInfo', (call) => {
    const entry = enrolled(call);
    if (!hasEnded(entry) || rankOf(world, entry) > 3) return { status: 0 };
    // The offsets come to 2, 11, 20 and 29 hours, which matches `PARCEL_STEPS` running from the
    // latest event back to the pickup.
    const express = PARCEL_STEPS.map((context, index) => ({ context, time: hoursAgo(2 + index * 9) }));
    return { status: 1, postNo: '7730 1846 2259', comName: '云帆速运', express };
  });

  for (const type of STEPS) {
    api.get(`/new/workVote/feed/${type}`, (call) => ownEntry(call).steps[type]);
    api.post(`/new/workVote/feed/${type}`, (call) => {
      const entry = ownEntry(call);
      if (entry.workCommit) refuse(400, '作品已提交，不能再修改');
      const { image_urls, video_url, content, originality } = call.fields;
      // Replaces the whole step, so a field left out of this request is not kept from an earlier
      // upload. An `originality` that is 0 or not a number is stored as `undefined`.
      entry.steps[type] = {
        image_urls: listOf(image_urls),
        video_url: listOf(video_url),
        content,
        originality: Number(originality) || undefined,
      };
    });
  }

  api.post('/new/workVote/feed/commitVote', (call) => {
    const entry = ownEntry(call);
    // A tattoo entry needs all three steps. For other types the slice starts at 1 and drops
    // `workBefore`, so the order of `STEPS` matters here.
    const needed = STEPS.slice(entry.group.type === GroupType.tattoo ? 0 : 1);
    if (needed.some((type) => !entry.steps[type])) refuse(400, '请先完成所有内容的上传');
    entry.workCommit = true;
  });
  api.get('/new/workVote/feed/browse', ({ fields }) => ({ ...entryView(entries.get(fields._id)), rule }));

  api.get('/new/workVote/mine/list', ({ user, fields }) => {
    const own = entriesOf(user).filter(({ group }) => group.year === THIS_YEAR);
    // The list is one page, but the points are summed over the user's entries of this year on all
    // pages.
    return {
      list: page(own, fields).map(({ group }) => groupView(group, user)),
      accumulatePoints: own.reduce((sum, entry) => sum + pointsOf(world, entry), 0),
    };
  });
}
