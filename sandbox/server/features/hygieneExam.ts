/*
 * Serves the hygiene chapters, marks the exam and keeps its attempts. Studying and taking the exam
 * both write to the healthExamination object in the user's record, which must carry allow 1 first.
 * Each marked paper is stored whole, with the chosen and the right options, so the list of
 * mistakes is read from the attempt and needs no second marking.
 */
import type { ExamAnswer, ExamResult } from '@/features/exam/healthExamApi';
import { seedChapters, seedQuestions } from '../../seed/hygieneCourse';
import { Table } from '../../seed/Table';
import { now } from '../../seed/time';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { listOf } from '../fields';
import { refuse } from '../refuse';

const PASS_MARK = 80;
const Status = { studied: 1, taken: 2 };

/**
 * Returns the object in the user's record itself, not a copy, so what the handlers assign to it is
 * kept.
 */
const progressOf = ({ user: { healthExamination } }: Call) =>
  healthExamination?.allow === 1 ? healthExamination : refuse(400, '请先完成实名认证');

/** The hygiene chapters and their exam. The progress is kept in the user's record, which the profile shows. */
export function hygieneExam({ api, world }: Backend) {
  const chapters = new Table('章节', '_id', seedChapters(world.cdn));
  const questions = seedQuestions(world.cdn);
  const attempts = world.examAttempts;

  api.get('/new/healthExamination/chapter/list', () => chapters.all);
  api.get('/new/healthExamination/chapter/detail', ({ fields }) => chapters.get(fields._id));

  api.post('/new/healthExamination/chapter/study/process', (call) => {
    const progress = progressOf(call);
    const read = chapters.get(call.fields._id);
    // Chapters in the progress are matched by title, not by _id.
    progress.chapter = progress.chapter?.map((one) =>
      one.title === read.title ? { ...one, status: 1 } : one,
    );
    // Once each chapter is read the status becomes 1, but ||= leaves a status that is already set,
    // so rereading after the exam does not turn 2 back into 1.
    if (progress.chapter?.every(({ status }) => status === 1)) progress.status ||= Status.studied;
  });

  // Picks the fields one by one to keep the right option out of the paper.
  api.get('/new/healthExamination/question/tabs', () => ({
    _id: 'paper-1',
    list: questions.map(({ _id, title, optionType, option }) => ({ _id, title, optionType, option })),
  }));

  api.post('/new/healthExamination/question/tabs', (call): ExamResult => {
    const { user, fields } = call;
    const progress = progressOf(call);
    const answers = listOf<ExamAnswer>(fields.tabs);
    // One question without an answer refuses the whole paper, before the progress or the attempts
    // are changed.
    const answered = questions.map((question) => ({
      ...question,
      select: answers.find(({ _id }) => _id === question._id)?.select ?? refuse(400, '还有题未答'),
    }));
    // The share of right answers in whole points: 4 of 5 give 80 and pass, while 7 of 9 give 77.8,
    // rounded to 78, and fail.
    const score = Math.round(
      (100 * answered.filter(({ select, right }) => select === right).length) / answered.length,
    );
    // The best attempt counts.
    const level = Number(score >= PASS_MARK || progress.level === 1);
    Object.assign(progress, { status: Status.taken, level, examinationTime: now() });
    user.exam = level;

    // Added before the count below, so examNum includes this attempt.
    const { _id } = attempts.add({ _id: world.newId(), userId: user.userId, answered });
    const examNum = attempts.all.filter(({ userId }) => userId === user.userId).length;
    return { _id, score, costTime: Number(fields.costTime), examNum };
  });

  api.get('/new/healthExamination/question/incorrect/tabs', ({ fields }) =>
    attempts.get(fields._id).answered.filter(({ select, right }) => select !== right),
  );
}
