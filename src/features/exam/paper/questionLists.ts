import { isRecord, parseList } from '@/app/json';
import type { ExamQuestion } from '../healthExamApi';

/** Option A is 0, and an answer too. */
export const isAnswered = ({ select }: ExamQuestion) => typeof select === 'number';

/** The list in a route's `questions`. */
export const parseQuestions = (text: string | undefined) =>
  parseList<ExamQuestion>(text).filter((question) => isRecord(question));

export const withChange = (list: ExamQuestion[], position: number, change: Partial<ExamQuestion>) =>
  list.map((question, index) => (index === position ? { ...question, ...change } : question));
