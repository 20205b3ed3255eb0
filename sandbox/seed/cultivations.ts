/*
 * Seeds the training side: admission posts by teachers and shops, and consultations by people who
 * want to learn. `seedTraining` makes the admissions first, because `seedConsultations` draws its
 * offers from them. Drafts store option codes, and the readable text is looked up beside each code
 * so that the two agree. Seeding also changes the users themselves, marking the authors of
 * admissions and the fan as public.
 */
import dayjs from 'dayjs';
import {
  CHARGE_TYPES,
  FEES,
  GRADES,
  LEARNING_BASES,
  LEARNING_TIMES,
  LearningBase,
  optionText,
} from '@/features/training/options';
import {
  CultivationType,
  type Consultation,
  type CultivationNotices,
  type Offer,
  type OwnAdmission,
} from '@/features/training/types';
import { ids } from './ids';
import { Table } from './Table';
import { daysAgo, hoursAgo } from './time';
import { isTattooist, type User } from './users';

export type StoredAdmission = OwnAdmission & { userInfo: User };

export type StoredConsultation = Consultation & {
  userInfo: User;
  wxNum?: string;
  offers: (Offer & { cultivationType?: number })[];
};

const { fan, tattooist, owner, master, otherFan, unapproved } = ids.users;

const apprentices = (apprentice: number, free: number, apprenticeDes: string) => ({
  cultivationType: CultivationType.apprentice,
  apprentice,
  free,
  freeStr: optionText(FEES, free),
  apprenticeDes,
});

/**
 * The start is midnight, `inDays` days after the day on which the module loads, since the drafts
 * that call this are module constants. `created` and `updated`, by contrast, are worked out on
 * every seeding.
 */
const trainingClass = (inDays: number, recruitNum: number, chargeType: number, classStr: string) => ({
  cultivationType: CultivationType.class,
  beginTime: dayjs().add(inDays, 'day').startOf('day').valueOf(),
  recruitNum,
  chargeType,
  chargeTypeStr: optionText(CHARGE_TYPES, chargeType),
  classStr,
});

// prettier-ignore
const ADMISSIONS: [authorId: string, teacherId: string, hours: number, Partial<OwnAdmission>][] = [
  [owner, owner, 3, { ...trainingClass(24, 8, 2, '三个月全日制小班。第一个月学素描、线条与消毒规范，第二个月在练习皮上割线打雾，第三个月由老师带着完成真人作品。基础班 12800 元，进修班 8800 元，机器和耗材由店里提供，结业后可留店实习。'), reply: 1 }],
  [master, master, 7, { ...apprentices(2, 1, '招两名女生学徒，需要有手绘基础。不收学费，学期一年半，出师后留店两年。'), reply: 1 }],
  ['10020', '10020', 20, { ...trainingClass(40, 6, 1, '黑灰写实进修班，为期四周，重点讲光影、质感和旧图遮盖。学费 9800 元。'), reply: 1 }],
  [owner, '10017', 52, { ...apprentices(1, 2, '从白描学起，跟店一年。学费 6000 元，可按月付，包午饭。'), limitDayNum: 5 }],
  ['10020', '10021', 75, { ...apprentices(3, 2, '点刺与几何方向，零基础也可以，要坐得住。学费 8000 元，含一套机器。'), reply: 1 }],
  [master, '10019', 130, trainingClass(15, 10, 1, '周末小清新班，共十二次课，适合边上班边学。学费 5600 元。')],
];

/**
 * The order matters: a learner's index decides grade, learning time, age and number of offers.
 * Eleven learners asking twice make 22 consultations.
 */
const LEARNERS = [
  otherFan,
  '10026',
  fan,
  '10024',
  unapproved,
  '10025',
  '10027',
  tattooist,
  '10028',
  '10029',
  '10030',
];

/**
 * Holds what an offer shows of an admission post, with `cultivationId` pointing back to it. The
 * time is passed in because an offer is made later than the post.
 */
export function offerOf({ _id, cultivationType, companyInfo }: StoredAdmission, created: string) {
  return { cultivationId: _id, cultivationType, companyInfo, created };
}

function seedAdmissions(users: Table<User>) {
  return ADMISSIONS.map(([authorId, teacherId, hours, fields], index): StoredAdmission => {
    const userInfo = users.get(authorId);
    // Changes the shared user record, not a copy made for this post, so the flag shows wherever
    // that user appears.
    userInfo.isPublicCultivation = 1;
    return {
      ...fields,
      _id: `admission-${index + 1}`,
      userInfo,
      companyId: userInfo.companyId,
      companyInfo: userInfo.company,
      teacherInfo: users.get(teacherId),
      created: daysAgo(10 + index),
      updated: hoursAgo(hours),
    };
  });
}

/** Every learner has asked twice, which is enough for a second page. */
function seedConsultations(users: Table<User>, admissions: StoredAdmission[]) {
  // Four of the six admissions have `reply` set, and the other two are never offered to a learner
  // here.
  const offered = admissions.filter(({ reply }) => reply);
  return [...LEARNERS, ...LEARNERS].map((userId, index): StoredConsultation => {
    const userInfo = users.get(userId);
    const grade = 3 - (index % 3);
    // Runs from 1 to 4 and round again, while the grade goes 3, 2, 1.
    const learningTime = (index % 4) + 1;
    const learningBased = isTattooist(userInfo) ? LearningBase.tattooist : (index % 2) + 1;
    // The gaps widen with the index: half an hour, 2 hours, 6.5 hours, up to 662 hours for the
    // last. A learner's second request is thus the older one.
    const hours = 0.5 + index * index * 1.5;
    const isOld = index >= LEARNERS.length;
    // The fan gets the first three. Others skip the first and get two, none or one by turns: index
    // 0 takes two, index 1 none. Each offer is dated at a fraction of the consultation's age, so a
    // request 14 hours old has offers 7 and about 4.7 hours old, never earlier than the request.
    const offers = userId === fan ? offered.slice(0, 3) : offered.slice(1, 1 + ((index + 2) % 3));
    return {
      _id: `consultation-${index + 1}`,
      cultivationType: CultivationType.consultation,
      userInfo,
      province: userInfo.province,
      city: userInfo.city,
      wxNum: userInfo.wxNum,
      age: String(19 + ((index * 5) % 13)),
      grade,
      gradeStr: optionText(GRADES, grade),
      learningTime,
      learningTimeStr: optionText(LEARNING_TIMES, learningTime),
      learningBased,
      learningBasedStr: optionText(LEARNING_BASES, learningBased),
      close: Number(isOld && userId === tattooist),
      created: hoursAgo(hours),
      updated: hoursAgo(hours),
      offers: offers.map((post, place) => offerOf(post, hoursAgo(hours / (place + 2)))),
    };
  });
}

/** The tattooist persona has no admission post yet, so that a first one can be published. */
export function seedTraining(users: Table<User>) {
  // Kept as a plain array, because the consultations need it as well as the table.
  const admissions = seedAdmissions(users);
  users.get(fan).isPublicCultivation = 1;
  return {
    admissions: new Table('招生信息', '_id', admissions),
    consultations: new Table('咨询', '_id', seedConsultations(users, admissions)),
    /** By user id: the posts whose contact they have seen today. */
    contactViews: new Map<string, Set<string>>(),
    /** By user id. */
    notices: new Map<string, CultivationNotices>(),
  };
}
