import { appHttp } from '@/app/http/clients';

/** A text, or a picture whose size gives only its proportions. */
export interface ChapterBlock {
  /** "text" or "img". */
  type?: string;
  desc?: string;
  img?: string;
  width?: number;
  height?: number;
}

export interface ExamChapter {
  _id: string;
  title?: string;
  /** Its paragraphs. */
  content?: { title?: string; content?: ChapterBlock[] }[];
}

export interface ExamQuestion {
  _id: string;
  title?: string;
  /** "text" or "img". */
  optionType?: string;
  option?: { desc?: string; img?: string }[];
  /** The chosen option, from 0 for A; missing while unanswered. */
  select?: number;
  /** Only for a question answered wrongly: the correct option, and the question's number in the paper. */
  right?: number;
  indexNum?: number;
  /** Our own mark: the user has looked at this wrong answer. */
  isRead?: boolean;
}

export interface ExamPaper {
  _id?: string;
  list?: ExamQuestion[];
}

export type ExamAnswer = Pick<ExamQuestion, '_id' | 'select'>;

export interface ExamResult {
  /** The attempt's. */
  _id?: string;
  /** 0 to 100. */
  score?: number;
  /** Seconds. */
  costTime?: number;
  /** How often the user has sat the exam. */
  examNum?: number;
}

export const getChapterListAPI = () => appHttp.get<ExamChapter[]>('new/healthExamination/chapter/list');

/** @public */
export const getChapterInfoAPI = (_id: string) =>
  appHttp.get<ExamChapter>('new/healthExamination/chapter/detail', { params: { _id } });

/** Reports a chapter as read. */
export const postChapterStudyAPI = (_id: string) =>
  appHttp.post('new/healthExamination/chapter/study/process', { data: { _id } });

export const getQuestionsAPI = () => appHttp.get<ExamPaper>('new/healthExamination/question/tabs');

/** `tabs` is the JSON text of the answers, in question order. */
export const postAnswersAPI = (
  _id: string | undefined,
  tabs: string,
  startTime: number,
  endTime: number,
  costTime: number,
) =>
  appHttp.post<ExamResult>('new/healthExamination/question/tabs', {
    data: { _id, tabs, startTime, endTime, costTime },
  });

export const getWrongQuestionsAPI = (_id: string | undefined) =>
  appHttp.get<ExamQuestion[]>('new/healthExamination/question/incorrect/tabs', { params: { _id } });
