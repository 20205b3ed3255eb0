import { EventBus } from '@/app/eventBus';
import { OptionsScreen, type OptionList } from '../components/OptionsScreen';
import { GRADES, LEARNING_BASES, LEARNING_TIMES } from '../options';

export class ChooseEducationScreen extends OptionsScreen<'ChooseEducation'> {
  protected getOptionList(): OptionList {
    return {
      title: '选择学历',
      options: GRADES,
      announce: (grade, gradeStr) => EventBus.fire('ConsultDataEdit', { grade, gradeStr }),
    };
  }
}

export class StudyTimeScreen extends OptionsScreen<'StudyTime'> {
  protected getOptionList(): OptionList {
    return {
      title: '什么时候学',
      options: LEARNING_TIMES,
      announce: (learningTime, learningTimeStr) =>
        EventBus.fire('ConsultDataEdit', { learningTime, learningTimeStr }),
    };
  }
}

export class ChooseBaseScreen extends OptionsScreen<'ChooseBase'> {
  protected getOptionList(): OptionList {
    return {
      title: '是否有基础',
      options: LEARNING_BASES,
      firstNote: '（未学过美术及纹身）',
      announce: (learningBased, learningBasedStr) =>
        EventBus.fire('ConsultDataEdit', { learningBased, learningBasedStr }),
    };
  }
}
