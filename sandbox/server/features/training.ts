/*
 * Serves the exchange between shops that train and learners who ask for training. Admissions are
 * the shops' posts and consultations the learners', and both live in `world.training`. A shop
 * answers a consultation by attaching one of its admissions as an offer, which the detail route
 * then shows sorted by kind. Consultations pass through `listed` before they are sent, so the
 * learner's contact comes only from the contact route, which also counts views.
 */
import { sameId } from '@/app/records/common';
import { CompanyRole } from '@/app/records/company';
import { ConsultRange, CultivationType, OwnKind, TeacherOf, WxLimit } from '@/features/training/types';
import { offerOf, type StoredConsultation } from '../../seed/cultivations';
import { now } from '../../seed/time';
import { isTattooist, type User } from '../../seed/users';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { page } from '../paging';
import { refuse } from '../refuse';
import { REFRESH_INTERVAL_DAYS, trainingPosts } from './trainingPosts';

const SHOPS_PER_CONSULTATION = 10;
const VIEWS_PER_DAY = 5;

/** A learner's WeChat id is given out by the contact endpoint alone. */
const listed = (post: StoredConsultation) => ({ ...post, wxNum: undefined, offers: undefined });

/**
 * Compared by shop, not by person, so a colleague's earlier offer counts as the user's own.
 */
const hasOffered = (user: User | undefined, { offers }: StoredConsultation) =>
  offers.some(({ companyInfo }) => sameId(companyInfo?.companyId, user?.companyId));

export function training(backend: Backend) {
  trainingPosts(backend);
  const { api, world } = backend;
  const { admissions, consultations, contactViews, notices } = world.training;

  const admissionsOf = (user?: User) => admissions.all.filter(({ userInfo }) => userInfo === user);
  const openConsultations = () => consultations.all.filter(({ close }) => !close);
  const membersOf = (companyId?: string) => world.users.pick(world.companies.get(companyId).clerkIdList);
  const headOf = (companyId?: string) =>
    membersOf(companyId).find(({ companyRole }) => companyRole === CompanyRole.owner);
  // The default is a new object on each call, so the settings route below can change it without
  // affecting other users.
  const noticesOf = ({ userId }: User) =>
    notices.get(userId) ?? { cultivationPushTip: true, cultivationWxTip: false };

  // Only the province range narrows the list to the viewer's province; any other type gives all
  // open consultations.
  function learnersInRange({ viewer, fields }: Call) {
    const isNear = Number(fields.type) === ConsultRange.province;
    const found = openConsultations().filter(({ province }) => !isNear || sameId(province, viewer?.province));
    return { list: page(found, fields).map(listed) };
  }

  // The place filter applies only to `list`. The consultation count and the signed shops cover the
  // whole world whatever was chosen.
  api.get('/new/cultivation/filter/list', ({ fields }) => {
    const found = admissions.all.filter(({ companyInfo }) =>
      (['province', 'city'] as const).every(
        (level) => !fields[level] || sameId(companyInfo?.[level], fields[level]),
      ),
    );
    return {
      list: page(found, fields),
      consultNum: openConsultations().length,
      companyTraining: world.companies.all
        .filter(({ company_sign }) => company_sign)
        .map(({ companyId, logo, name, province, city }) => ({
          companyId,
          logo,
          name,
          province,
          city,
          teacherName: headOf(companyId)?.nickname,
        })),
    };
  });
  api.get('/new/cultivation/consult/filter/list', learnersInRange);
  api.get('/new/cultivation/consult/assistant/list', learnersInRange);

  api.get('/new/users/cultivation/mine/public/list', ({ user, fields }) => {
    const own: object[] =
      Number(fields.type) === OwnKind.consultations
        ? consultations.all.filter(({ userInfo }) => userInfo === user).map(listed)
        : admissionsOf(user).map((post) => ({ ...post, deleteDayNum: REFRESH_INTERVAL_DAYS }));
    return { list: page(own, fields) };
  });
  api.get('/new/users/cultivation/select/list', ({ user, fields }) => ({
    list: page(admissionsOf(user), fields),
  }));

  // The id may belong to either table. Consultations are tried first, and an admission is returned
  // as stored.
  api.get('/new/cultivation/detail', ({ viewer, fields: { _id } }) => {
    const post = consultations.find(_id);
    if (!post) return admissions.get(_id);
    const offersOf = (kind: number) => post.offers.filter(({ cultivationType }) => cultivationType === kind);
    // `listed` blanks the raw offers; they go out again below as a count and as two lists by kind.
    return {
      ...listed(post),
      isReply: Number(hasOffered(viewer, post)),
      acceptReplyNum: post.offers.length,
      limitReplyNum: SHOPS_PER_CONSULTATION,
      isPublicCultivation: Number(admissionsOf(viewer).length > 0),
      recruitReplyList: offersOf(CultivationType.apprentice),
      classReplyList: offersOf(CultivationType.class),
    };
  });

  // All the checks come before the first change, so a refused reply leaves both posts as they
  // were. The sender must own the admission, the consultation must be open, and each shop gets one
  // offer per consultation.
  api.post('/new/cultivation/consult/reply', ({ user, fields }) => {
    const consultation = consultations.get(fields._id);
    const post = admissions.get(fields.cultivationId);
    if (post.userInfo !== user) refuse(403, '只能发送自己的招生信息');
    if (consultation.close) refuse(400, '该咨询已关闭');
    if (hasOffered(user, consultation)) refuse(400, '本店已发送过招生信息');
    consultation.offers.push(offerOf(post, now()));
    post.reply = 1;
  });

  api.get('/new/cultivation/contact', ({ user, fields: { _id } }) => {
    const consultation = consultations.find(_id);
    const post = consultation ?? admissions.get(_id);
    // Returns before the views are touched, so this refusal does not use one up.
    if (consultation && !user.bao) return { wxLimit: WxLimit.institutionsOnly };
    // Holds the ids of posts already opened, so opening one again costs nothing. After 5 different
    // posts a sixth is refused, but those 5 still open.
    const seen = contactViews.get(user.userId) ?? new Set();
    if (seen.size >= VIEWS_PER_DAY && !seen.has(post._id)) return { wxLimit: WxLimit.usedUp, wxLimitNum: 0 };
    contactViews.set(user.userId, seen.add(post._id));
    const { wxNum, phonenum } = post.userInfo;
    // A learner's contact is the WeChat id given in the consultation itself, without a phone
    // number. An admission gives both from the author's profile.
    const contact = consultation ? { wxNum: consultation.wxNum } : { wxNum, phoneNum: phonenum };
    // The current post is already in the set, so the first view reports 4 left.
    return { ...contact, wxLimit: WxLimit.none, wxLimitNum: VIEWS_PER_DAY - seen.size };
  });

  api.get('/new/cultivation/teacher/select/list', ({ fields }) => {
    const kind = Number(fields.type) === TeacherOf.class ? CultivationType.class : CultivationType.apprentice;
    // Looks for an admission of the same kind that names this member as teacher; if there is one,
    // `publicLimit` is 1. A teacher busy with an apprenticeship can therefore still be free for a
    // class.
    const teaches = (member: User) =>
      admissions.all.some((post) => post.cultivationType === kind && post.teacherInfo === member);
    const teachers = membersOf(fields.companyId).filter(isTattooist);
    return { list: teachers.map((member) => ({ ...member, publicLimit: Number(teaches(member)) })) };
  });

  api.get('/new/cultivation/companyTraining/detail', ({ fields }) => {
    const { companyId, name, companyWxNum, phoneNum } = world.companies.get(fields.companyId);
    // The name becomes part of the path, so it is encoded to keep characters such as a slash or a
    // space from changing the address.
    const companyTrainingUrl = `${world.origin}/web/institution/${encodeURIComponent(name)}`;
    return { companyTrainingUrl, companyWxNum, phoneNum, ownerId: headOf(companyId)?.userId };
  });

  api.get('/new/users/cultivation/notices/setting', ({ user }) => noticesOf(user));
  api.post('/new/users/cultivation/notices/setting', ({ user, fields }) => {
    const switches = noticesOf(user);
    for (const name of ['cultivationPushTip', 'cultivationWxTip'] as const) {
      // Values arrive as text, and 'false' is truthy, so it passes the test and switches the
      // setting off. A field that was not sent leaves its setting unchanged.
      if (fields[name]) switches[name] = fields[name] === 'true';
    }
    notices.set(user.userId, switches);
  });
  api.get('/new/users/cultivation/notices/update/auth', ({ user }) => world.weChatLinks.of(user.userId));
}
