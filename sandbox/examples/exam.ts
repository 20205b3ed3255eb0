/*
 * Opens the classroom screens as a tattooist. The two screens that work on questions derive theirs
 * from the same seeded attempt and pass them as JSON text, while the grade and the sheet of wrong
 * answers refer to a seeded attempt by its id.
 */
import type { examRoutes } from '@/features/exam/routes';
import { seedAttempt } from '../seed/hygieneCourse';
import { ids } from '../seed/ids';
import type { Examples } from './example';

const user = 'tattooist';

/**
 * Hands the seed a function that turns a picture's key into its address on this origin.
 */
const attempt = (origin: string) => seedAttempt((key) => `${origin}/cdn/${key}`);

export const examExamples: Examples<typeof examRoutes> = {
  AnswerSheet: {
    title: '答题卡',
    user,
    // Shows a half-filled sheet: questions 0 to 4 keep their answers and the later ones lose
    // theirs. JSON.stringify drops a key whose value is undefined, so those questions arrive
    // without select.
    params: (origin) => ({
      questions: JSON.stringify(
        attempt(origin).map((question, index) => (index < 5 ? question : { ...question, select: undefined })),
      ),
    }),
  },
  CateClassList: { title: '分类课程', user, params: { categoryId: 'course-skills', name: '技法进阶' } },
  Chapter: { title: '卫生知识学习', user },
  ClassCate: { title: '课程分类', user },
  ClassDescription: { title: '课程详情', user, params: { _id: 'tattoo-class-1' } },
  FinishStudy: { title: '学习完成', user },
  Grade: {
    title: '考试成绩',
    user,
    params: { _id: ids.examAttempts.halfWrong, score: 50, costTime: 263, examNum: 1 },
  },
  HomeTab: { title: '纹身课堂', user },
  Questions: { title: '卫生知识考试', user },
  StudyRecordList: { title: '学习记录', user },
  TeacherClassList: {
    title: '讲师的课程',
    user,
    hostOnly: true,
    params: { teacherId: ids.users.owner, name: '陈墨的课程' },
  },
  TeacherInfo: { title: '名师讲堂', user, params: { userId: ids.users.owner } },
  WrongQuestions: {
    title: '错题',
    user,
    // Keeps the questions whose answer differs from the right one. An unanswered question would
    // count as wrong too.
    params: (origin) => ({
      questions: JSON.stringify(attempt(origin).filter(({ select, right }) => select !== right)),
    }),
  },
  WrongQuestionSheet: { title: '错题卡', user, params: { _id: ids.examAttempts.halfWrong } },
};
