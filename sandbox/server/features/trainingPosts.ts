/*
 * Registers the endpoints that create, edit, delete, refresh and close training posts. Two tables
 * hold them: `cultivationType` picks the table on creation, and later requests find a post by its
 * id. The field builders turn the text of a request into numbers and records, and refuse
 * incomplete input before a table changes. Ownership is checked against the calling user before a
 * post is altered, except that a GM may delete any post.
 */
import dayjs from 'dayjs';
import { isGM } from '@/app/roles';
import { CultivationType } from '@/features/training/types';
import type { StoredAdmission, StoredConsultation } from '../../seed/cultivations';
import { now } from '../../seed/time';
import type { User } from '../../seed/users';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import type { Fields } from '../fields';
import { refuse } from '../refuse';

export const REFRESH_INTERVAL_DAYS = 7;

/**
 * An absent or empty field gives undefined, where `Number('')` would give 0. The text "0" is not
 * empty, so it still becomes 0.
 */
const numberIn = (field: string | undefined) => (field ? Number(field) : undefined);

function consultationFields(fields: Fields) {
  const { age, wxNum, gradeStr, learningTimeStr, learningBasedStr } = fields;
  if (!age || !wxNum || !fields.city) refuse(400, '咨询信息不完整');
  return {
    age,
    wxNum,
    province: numberIn(fields.province),
    city: numberIn(fields.city),
    grade: numberIn(fields.grade),
    gradeStr,
    learningTime: numberIn(fields.learningTime),
    learningTimeStr,
    learningBased: numberIn(fields.learningBased),
    learningBasedStr,
  };
}

/** Creating, changing and ending the posts of the training area. */
export function trainingPosts({ api, world }: Backend) {
  const { admissions, consultations } = world.training;

  // Compares object references and not ids, so `userInfo` must stay the very object that the call
  // carries as `user`. The post is returned so that callers can use it in the same expression.
  function ownedBy<Post extends StoredAdmission | StoredConsultation>(user: User, post: Post) {
    return post.userInfo === user ? post : refuse(403, '只能管理自己发布的信息');
  }

  function admissionFields({ user, fields }: Call) {
    const teacherInfo = world.users.find(fields.teacherId);
    if (!teacherInfo || teacherInfo.companyId !== user.companyId) refuse(400, '请选择本店纹身师授课');
    const { freeStr, apprenticeDes, chargeTypeStr, classStr } = fields;
    return {
      teacherInfo,
      apprentice: numberIn(fields.apprentice),
      free: numberIn(fields.free),
      freeStr,
      apprenticeDes,
      beginTime: numberIn(fields.beginTime),
      chargeType: numberIn(fields.chargeType),
      chargeTypeStr,
      recruitNum: numberIn(fields.recruitNum),
      classStr,
    };
  }

  api.put('/new/cultivation', (call) => {
    const { user, fields } = call;
    const cultivationType = Number(fields.cultivationType);
    const post = { _id: world.newId(), cultivationType, userInfo: user, created: now(), updated: now() };
    if (cultivationType === CultivationType.consultation) {
      consultations.add({ ...post, ...consultationFields(fields), close: 0, offers: [] });
    } else {
      if (!user.bao) refuse(403, '只有签约纹身师可发布招生信息');
      const own = admissions.all.filter(({ userInfo }) => userInfo === user);
      // The difference is cut to whole hours: 59 minutes count as 0 and block, 60 count as 1 and
      // pass. Admissions of each type count, consultations don't.
      const recent = own.find(({ created }) => dayjs().diff(created, 'hour') < 1);
      if (recent) return { publicLimit: 1, publicLimitStr: '需间隔1小时', lastPublicTime: recent.created };
      if (
        cultivationType === CultivationType.class &&
        own.some((other) => other.cultivationType === cultivationType)
      )
        refuse(400, '培训班最多只能发布1条招生信息');
      admissions.add({
        ...post,
        ...admissionFields(call),
        companyId: user.companyId,
        companyInfo: user.company,
      });
    }
    user.isPublicCultivation = 1;
    return { publicLimit: 0 };
  });

  api.post('/new/cultivation', (call) => {
    // The arguments are worked out before anything is assigned, so a refused owner or teacher
    // leaves the post as it was. Fields missing from the request overwrite the old values with
    // undefined, so an edit has to send the whole form.
    Object.assign(ownedBy(call.user, admissions.get(call.fields._id)), admissionFields(call), {
      updated: now(),
    });
  });

  api.delete('/new/cultivation', ({ user, fields: { _id } }) => {
    const table = consultations.find(_id) ? consultations : admissions;
    if (!isGM(user)) ownedBy(user, table.get(_id));
    table.remove(_id);
  });

  api.put('/new/cultivation/refresh', ({ user, fields }) => {
    const post = ownedBy(user, admissions.get(fields._id));
    if (post.limitDayNum) refuse(400, `${post.limitDayNum}天后才能再次刷新`);
    // Taking the post out and adding it again gives it the place of a new one, while it keeps its
    // id and `created`.
    admissions.remove(post._id);
    admissions.add(Object.assign(post, { updated: now(), limitDayNum: REFRESH_INTERVAL_DAYS }));
  });

  api.put('/new/cultivation/close', ({ user, fields }) => {
    ownedBy(user, consultations.get(fields._id)).close = 1;
  });
}
