/*
 * Holds as plain data what sets the two applications apart: their requests, status codes, least
 * number of works and wording. The screen reads a contract to load, judge and submit an
 * application. The contact fields are derived from it too, since some of their words contain the
 * contract's verb.
 */
import { PHONE_INPUT, type InputProps } from '@/components/widgets/Input';
import { approvalsApi } from '../api';
import type { Contact, Verdict } from '../types';

/** What tells the application to sign a shop from the one to enrol a training institution. */
export interface Contract {
  /** "签约" or "入驻". */
  verb: string;
  load: typeof approvalsApi.getSignInfoAPI;
  /**
   * Called with the name, the phone number, the wxNum and the city, in that order. The type is
   * taken from the signing request, so the enrolment one has to fit it.
   */
  submit: typeof approvalsApi.createSignApprove;
  /**
   * A code that is left out here has no verdict, and the screen then shows none.
   */
  verdicts: Record<number, Verdict>;
  /** The status of an application that has just been sent. */
  sentStatus: number;
  /** The only requirement that is checked here. */
  leastWorks: number;
  requirementsTitle: string;
  requirements: string[];
}

/**
 * The sent status has to remain a key of the verdicts, or the page would be blank after sending.
 * The least number of works is repeated in the third requirement, so both change together. The key
 * -1 needs its brackets, because a negative number is not a plain property name.
 */
export const SIGNING: Contract = {
  verb: '签约',
  load: approvalsApi.getSignInfoAPI,
  submit: approvalsApi.createSignApprove,
  verdicts: { 0: 'inReview', 100: 'inReview', 10: 'passed', [-1]: 'refused' },
  sentStatus: 100,
  leastWorks: 5,
  requirementsTitle: '服务保障计划签约要求',
  requirements: [
    '① 申请人已通过实名认证',
    '② 作品集的作品必须为本人原创',
    '③ 作品集的作品数不少于5个',
    '④ 拥有固定营业工作场所',
    '⑤ 从事纹身师职业不低于3年，技艺水平优秀',
    '⑥ 作品符合Quorlin的要求',
    '⑦ 签约时需缴纳服务费和保证金',
  ],
};

/**
 * Here the least number of works is repeated in the fourth requirement.
 */
export const ENROLMENT: Contract = {
  verb: '入驻',
  load: approvalsApi.getEnrolmentApplyInfoAPI,
  submit: approvalsApi.createEnrolmentApply,
  verdicts: { 1: 'inReview', 2: 'passed', 3: 'refused' },
  sentStatus: 1,
  leastWorks: 10,
  requirementsTitle: '培训招生入驻要求',
  requirements: [
    '① 培训教师需从事纹身行业5年以上',
    '② 培训机构从事纹身教学培训3年以上',
    '③ 申请人已通过实名认证',
    '④ 作品集作品数不少于10个',
    '⑤ 具有固定纹身培训场地并设置专业教学课程',
    '⑥ 培训教师作品优秀并在行业内有一定知名度',
    '⑦ 为Quorlin用户培训费给予一定优惠额度',
    '⑧ 配合Quorlin提供培训课程资料及相关活动',
    '⑨ 入驻签约时需缴纳服务费',
  ],
};

interface ContactField {
  /**
   * The key under which the form's value is read, checked and written back.
   */
  name: keyof Contact;
  label: string;
  placeholder: string;
  maxLength: number;
  input?: InputProps;
  /** Said while it is empty. */
  missing: string;
}

/**
 * The order counts twice: the rows appear in it, and the first empty field in it is the one
 * reported. Only the city's texts depend on the verb; for a signing its label reads 想签约的城市.
 */
export const contactFields = ({ verb }: Contract): ContactField[] => [
  {
    name: 'realName',
    label: '联系人',
    placeholder: '请在此填写你的联系姓名',
    maxLength: 10,
    missing: '请填写联系姓名',
  },
  {
    name: 'phoneNum',
    label: '手机号',
    placeholder: '请在此填写你的手机号',
    maxLength: 20,
    input: PHONE_INPUT,
    missing: '请填写手机号',
  },
  {
    name: 'wxNum',
    label: '微信号',
    placeholder: '请在此填写你的微信号码',
    maxLength: 30,
    missing: '请填写微信号',
  },
  {
    name: 'cityName',
    label: `想${verb}的城市`,
    placeholder: `请填写想${verb}的城市`,
    maxLength: 20,
    missing: `请填写想${verb}的城市`,
  },
];
