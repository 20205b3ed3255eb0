import type { trainingRoutes } from '@/features/training/routes';
import { createWorld } from '../seed/createWorld';
import { ids } from '../seed/ids';
import type { Examples } from './example';

const admission = (origin: string, _id: string) => createWorld(origin).training.admissions.get(_id);

export const trainingExamples: Examples<typeof trainingRoutes> = {
  Admission: { title: '招收学徒', user: 'tattooist' },
  AdmissionEdit: {
    title: '编辑招收学徒',
    user: 'owner',
    params: (origin) => ({ item: admission(origin, ids.training.apprentice) }),
  },
  AdmissionRemind: { title: '求学提醒设置', user: 'tattooist' },
  AdmissionsAssistant: { title: '招生助手', user: 'owner', hostOnly: true },
  AdmissionsSuccess: { title: '招生发布成功', user: 'tattooist' },
  AdmissionType: { title: '选择招生类型', user: 'tattooist' },
  ChooseBase: { title: '是否有基础', user: 'fan' },
  ChooseEducation: { title: '选择学历', user: 'fan' },
  ChooseInfo: { title: '选择收徒名额', user: 'tattooist', params: { type: 1 } },
  ChooseTattoo: { title: '选择授课老师', user: 'tattooist', params: { isFrom: 1 } },
  ConsultData: { title: '学纹身咨询', user: 'fan' },
  ConsultingDetail: { title: '学纹身详情', user: 'owner', params: { _id: ids.training.unanswered } },
  ConsultingList: { title: '爱好者学纹身咨询', user: 'tattooist' },
  Institution: { title: '培训机构', user: 'fan', params: { companyId: ids.companies.own } },
  RecommendTraining: { title: '纹身培训', user: 'fan', hostOnly: true },
  ReleaseSuccess: { title: '咨询发布成功', user: 'fan' },
  StudentsChoose: {
    title: '招生信息选择',
    user: 'owner',
    params: (origin) => {
      const { _id, userInfo } = createWorld(origin).training.consultations.get(ids.training.unanswered);
      return { cultivationId: _id, userInfo: JSON.stringify(userInfo) };
    },
  },
  StudyTattoo: { title: '我要学纹身', user: 'fan' },
  StudyTime: { title: '什么时候学', user: 'fan' },
  TattooRelease: { title: '我的招生信息', user: 'owner', params: { isHeader: true } },
  TouristReleaseDetail: { title: '我的咨询详情', user: 'fan', params: { _id: ids.training.byFan } },
  Training: { title: '培训班招生', user: 'tattooist' },
  TrainingDetail: { title: '招生详情', user: 'fan', params: { _id: ids.training.class } },
  TrainingEdit: {
    title: '编辑培训班招生',
    user: 'owner',
    params: (origin) => ({ item: admission(origin, ids.training.class) }),
  },
};
