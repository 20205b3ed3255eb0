import type { RouteTable } from '@/app/navigation/routeTable';
import type { Id } from '@/app/records/common';
import { ClassDescriptionScreen } from './detail/ClassDescriptionScreen';
import type { ExamResult } from './healthExamApi';
import { AnswerSheetScreen } from './paper/AnswerSheetScreen';
import { GradeScreen } from './paper/GradeScreen';
import { QuestionsScreen } from './paper/QuestionsScreen';
import { WrongQuestionSheetScreen } from './paper/WrongQuestionSheetScreen';
import { WrongQuestionsScreen } from './paper/WrongQuestionsScreen';
import { ClassCateScreen } from './screens/ClassCateScreen';
import { CateClassListScreen, TeacherClassListScreen } from './screens/classLists';
import { HomeTabScreen } from './screens/HomeTabScreen';
import { StudyRecordListScreen } from './screens/StudyRecordListScreen';
import { TeacherInfoScreen } from './screens/TeacherInfoScreen';
import { ChapterScreen } from './study/ChapterScreen';
import { FinishStudyScreen } from './study/FinishStudyScreen';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    /** Here and below, `questions` is the list's JSON text. */
    AnswerSheet: { questions?: string };
    CateClassList: { categoryId: string; name?: string };
    /** `index` is the chapter to start with. With `canExam` false the last one does not lead on to the exam. */
    Chapter: { index?: number; canExam?: boolean } | undefined;
    ClassCate: undefined;
    ClassDescription: { _id: string };
    FinishStudy: undefined;
    Grade: ExamResult;
    /** The classroom home. */
    HomeTab: undefined;
    /** The hygiene exam. */
    Questions: undefined;
    StudyRecordList: undefined;
    TeacherClassList: { teacherId: Id; name?: string };
    TeacherInfo: { userId?: Id };
    WrongQuestions: { currentIndex?: number; questions?: string };
    /** The attempt's `_id`, or its wrong questions. */
    WrongQuestionSheet: { _id?: string; questions?: string };
  }
}

declare module '@/app/eventBus' {
  interface Events {
    /** The position of the question that the exam is to show. */
    selectedAnswerQuestion: number;
  }
}

declare module '@/app/host/hostEvents' {
  interface HostEvents {
    /** A lesson has been watched. */
    refreshClassDescriptionScreen: void;
  }
}

export const examRoutes = {
  AnswerSheet: () => AnswerSheetScreen,
  CateClassList: () => CateClassListScreen,
  Chapter: () => ChapterScreen,
  ClassCate: () => ClassCateScreen,
  ClassDescription: () => ClassDescriptionScreen,
  FinishStudy: () => FinishStudyScreen,
  Grade: () => GradeScreen,
  HomeTab: () => HomeTabScreen,
  Questions: () => QuestionsScreen,
  StudyRecordList: () => StudyRecordListScreen,
  TeacherClassList: () => TeacherClassListScreen,
  TeacherInfo: () => TeacherInfoScreen,
  WrongQuestions: () => WrongQuestionsScreen,
  WrongQuestionSheet: () => WrongQuestionSheetScreen,
} satisfies RouteTable;
