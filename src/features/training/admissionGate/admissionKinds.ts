import { APPRENTICE_READING_KEY, TRAINING_READING_KEY } from '@/app/storage/keys';

const promisesAbout = (teacher: string) => [
  `${teacher}从事纹身工作三年以上，具备教学能力。`,
  `${teacher}的资料真实有效，并由本人亲自授课。`,
  '如有学员投诉，积极配合平台核实，并妥善处理。',
  '发布虚假招生信息的，平台将取消其招生资格和签约身份。',
  '骗取学员学费的，除取消招生资格和签约身份外，依法承担法律责任。',
];

/** Each kind has a letter of its own, which is confirmed once on a device, whoever is signed in. */
export const ADMISSION_KINDS = [
  {
    picture: 'apprentice',
    title: '招收学徒',
    subtitle: '纹身师少量招收学徒',
    promises: promisesAbout('授课老师'),
    readKey: APPRENTICE_READING_KEY,
    form: 'Admission',
  },
  {
    picture: 'class',
    title: '培训班招生',
    subtitle: '纹身培训班定期开班',
    promises: ['培训班真实存在，并有自己的教学场地。', ...promisesAbout('主讲老师')],
    readKey: TRAINING_READING_KEY,
    form: 'Training',
  },
] as const;

export type AdmissionKind = (typeof ADMISSION_KINDS)[number];
