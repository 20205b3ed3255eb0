/*
 * Serves the video classes, their teachers and each user's study history. Lists use trimmed class
 * items, while the detail route reads the full class and adds what the viewer has watched. All
 * progress comes from one studies array, seeded for each persona and extended at the front by the
 * study route. Its order carries meaning: the first match for a class is taken as the lesson to
 * resume and as the entry for the history.
 */
import { isNameApprove } from '@/app/roles';
import { CATEGORIES, seedClasses, TEACHERS } from '../../seed/classroom';
import { personas } from '../../seed/personas';
import { hoursAgo, now } from '../../seed/time';
import type { User } from '../../seed/users';
import type { Backend } from '../Endpoints';
import { page } from '../paging';
import { refuse } from '../refuse';

/**
 * Class id, lesson number and how many hours ago it was watched.
 */
const SEEDED_STUDIES = [
  ['tattoo-class-3', 2, 26],
  ['tattoo-class-3', 1, 27],
  ['tattoo-class-6', 1, 26.1],
  ['tattoo-class-5', 1, 120],
] as const;

/** The video classes, their teachers and what each user has watched. */
export function classroom({ api, world }: Backend) {
  const classes = seedClasses(world.cdn);
  // Drops the lessons and the introduction, which the detail route alone sends.
  const listed = classes.all.map(({ courseList: _lessons, introduction: _text, ...item }) => item);

  /** Newest first. */
  const studies = Object.values(personas).flatMap(({ userId }) =>
    SEEDED_STUDIES.map(([classId, lesson, hours]) => ({
      userId,
      classId: String(classId),
      lessonId: `${classId}-lesson-${lesson}`,
      created: hoursAgo(hours),
    })),
  );
  // Filtering keeps the array's order, on which the callers rely. Without a user nothing matches,
  // so a guest has no history.
  const studiesOf = (user?: User) => studies.filter(({ userId }) => userId === user?.userId);

  function teacherOf(userId: string | undefined) {
    // A teacher needs an entry in TEACHERS and a user record, as the name and cover are taken from
    // the latter.
    const teacher = TEACHERS.find((one) => one.userId === userId) ?? refuse(404, '讲师不存在');
    const { nickname, avatar } = world.users.get(userId);
    return { ...teacher, name: nickname, cover: avatar };
  }

  api.get('/new/tattoo/class/home', () => ({
    category: CATEGORIES,
    banner: world.banners.slice(0, 2),
    teacherList: TEACHERS.map(({ userId }) => teacherOf(userId)),
    recommendList: [
      { name: '本周热门', data: listed.slice(0, 3) },
      { name: '新课上架', data: listed.slice(3, 6) },
    ],
  }));

  api.get('/new/tattoo/class/category', () => ({ category: CATEGORIES, banner: world.banners[1] }));

  // One match is enough, so the same route serves a category page and a teacher's list.
  api.get('/new/tattoo/class/list', ({ fields }) => ({
    list: page(
      listed.filter((item) => item.categoryId === fields.categoryId || item.teacherId === fields.teacherId),
      fields,
    ),
  }));

  api.get('/new/tattoo/class/teacher/home', ({ fields }) => ({
    teacherInfo: teacherOf(fields.userId),
    classList: listed.filter(({ teacherId }) => teacherId === fields.userId),
  }));

  api.get('/new/tattoo/class/detail', ({ viewer, fields }) => {
    const item = classes.get(fields._id);
    // The lesson ids for this class, with the one to resume at index 0.
    const watched = studiesOf(viewer)
      .filter(({ classId }) => classId === item._id)
      .map(({ lessonId }) => lessonId);
    // Approved users have the look-ahead right, except for the class on lining, which is kept for past buyers.
    const hasRight = isNameApprove(viewer ?? {}) && item._id !== 'tattoo-class-2';
    // With the seeded studies of tattoo-class-3, watched holds lesson 2, then lesson 1: both get
    // status 1, lesson 2 alone gets review 1, and isFirstStudy is 0. With nothing watched,
    // isFirstStudy is 1 and every review is 0.
    return {
      ...item,
      teacherInfo: teacherOf(item.teacherId),
      isFirstStudy: Number(watched.length === 0),
      needVipAccess: Number(item.vip === 1 && !hasRight),
      courseList: item.courseList.map((lesson) => ({
        ...lesson,
        status: Number(watched.includes(lesson._id)),
        review: Number(watched[0] === lesson._id),
      })),
    };
  });

  api.get('/new/tattoo/class/record/list', ({ user, fields }) => {
    // Keeps the first study of each class. The four seeded ones shrink to three, since lesson 1 of
    // tattoo-class-3 follows lesson 2 of the same class.
    const latest = studiesOf(user).filter(
      (study, index, all) => all.findIndex(({ classId }) => classId === study.classId) === index,
    );
    return {
      list: page(latest, fields).map(({ classId, created }) => ({
        ...listed.find(({ _id }) => _id === classId),
        created,
      })),
    };
  });

  // Only the stand-in host's player calls this.
  api.post('/new/tattoo/class/course/study', ({ user, fields: { _id: lessonId = '' } }) => {
    // The request names just the lesson, so its class is found by searching the lessons.
    const item = classes.all.find(({ courseList }) => courseList.some(({ _id }) => _id === lessonId));
    if (!item) refuse(404, '课时不存在');
    // Goes to the front to become the lesson to resume. Watching again adds another entry, which
    // is harmless because the readers test for presence or take the first.
    studies.unshift({ userId: user.userId, classId: item._id, lessonId, created: now() });
  });
}
