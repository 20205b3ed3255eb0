import type { UserInfo } from '@/app/records/user';
import { PHONE_INPUT, type InputProps } from '@/components/widgets/Input';
import type { Enroll, EnrollField, EnrollHistory } from '../types';

interface RowInfo {
  field: EnrollField;
  label: string;
  placeholder: string;
  input?: InputProps;
  /** What an empty row is refused with. Without it the row is optional. */
  whenEmpty?: string;
}

export interface SignUpRow extends RowInfo {
  value: string;
  isFixed: boolean;
}

export const ENROLL_ROWS: RowInfo[] = [
  { field: 'name', label: '真实姓名', placeholder: '请输入您的真实姓名', whenEmpty: '请填写真实姓名' },
  {
    field: 'idCard',
    label: '身份证号',
    placeholder: `请输入您的身份证号${' '.repeat(14)}`,
    input: { maxLength: 18, clean: (text) => text.replace(/[^\da-z]/gi, '') },
    whenEmpty: '请填写身份证号',
  },
  { field: 'nickName', label: '参赛昵称', placeholder: '按此名展示作者' },
  { field: 'companyName', label: '所在机构', placeholder: '请输入您所在机构', whenEmpty: '请填写所在机构' },
  {
    field: 'phone',
    label: '手机号',
    placeholder: '请输入您的手机号',
    input: PHONE_INPUT,
    whenEmpty: '请填写手机号',
  },
  { field: 'wx', label: '微信号', placeholder: '请输入您的微信号', whenEmpty: '请填写微信号' },
  { field: 'address', label: '邮寄地址', placeholder: '获奖后按该地址邮寄奖杯', whenEmpty: '请填写邮寄地址' },
];

/** What can no longer be changed: an earlier sign-up, or else what the real-name approval has seen. */
function fixedValue(field: EnrollField, user: UserInfo, history?: EnrollHistory) {
  if (history?.enroll) return history[field] || (field === 'nickName' ? undefined : '');
  return user.v && (field === 'name' || field === 'idCard') ? user[field] || undefined : undefined;
}

/** The form's rows. `history` is missing until the server has said whether there is an earlier sign-up. */
export function signUpRows(user: UserInfo, history: EnrollHistory | undefined, typed: Enroll): SignUpRow[] {
  const { name, idCard, phonenum, wxNum, company } = user;
  const known: Enroll = history
    ? { name, idCard, phone: phonenum, wx: wxNum, companyName: company?.name }
    : {};
  return ENROLL_ROWS.map((row) => {
    const fixed = fixedValue(row.field, user, history);
    return {
      ...row,
      value: String(fixed ?? typed[row.field] ?? known[row.field] ?? ''),
      isFixed: fixed !== undefined,
    };
  });
}

export const firstGap = (rows: SignUpRow[]) =>
  rows.find(({ value, whenEmpty }) => whenEmpty && !value)?.whenEmpty;

export const enrollOf = (rows: SignUpRow[]): Enroll =>
  Object.fromEntries(rows.map(({ field, value }) => [field, value]));
