/*
 * Decides whether a page has been answered and which message a bad value gets. `isAnswered` looks
 * at the raw field, while `faultOf` first drops pinyin gaps and then checks nickname, WeChat
 * number and introduction more closely. For the other steps `faultOf` falls back on `isAnswered`.
 */
import { dropPinyinGaps } from '@/app/http/encoding';
import { hasPlace, UNCHOSEN } from '../profile/answers';
import { Step } from './steps';
import type { WizardForm } from './wizardForm';

export const LONGEST_FAITH = 200;
const LONGEST_NICKNAME = 16;
const FEWEST_CIRCLES = 3;
/**
 * Matched by case, so "tattoo" and "Tattoo" are found but "TATTOO" is not.
 */
const ORGANISATION_WORDS = ['纹身', '刺青', '工作室', 'tattoo', 'Tattoo'];

/**
 * Numbers are compared with `UNCHOSEN` instead of being tested for truth, because 0 is a real
 * gender and a real tattoo answer.
 */
const IS_ANSWERED: Record<number, (form: WizardForm) => boolean> = {
  [Step.sector]: ({ sector }) => sector !== UNCHOSEN,
  // A nickname of spaces counts as answered here; `faultOf` is what refuses it.
  [Step.nickname]: ({ nickname }) => nickname !== '',
  [Step.city]: ({ place }) => hasPlace(place),
  [Step.gender]: ({ gender }) => gender !== UNCHOSEN,
  [Step.wxNum]: ({ wxNum }) => wxNum !== '',
  [Step.faith]: ({ faith }) => faith !== '',
  [Step.avatar]: ({ avatar }) => avatar !== '',
  [Step.haveTattoo]: ({ haveTattoo }) => haveTattoo !== UNCHOSEN,
  [Step.year]: ({ employmentYear }) => employmentYear !== null,
  [Step.styles]: ({ styleSelect }) => styleSelect.length > 0,
  [Step.elements]: ({ elementSelect }) => elementSelect.length > 0,
  [Step.price]: ({ servicePrice }) => servicePrice !== '',
  [Step.circles]: ({ selectCircle }) => selectCircle.length >= FEWEST_CIRCLES,
};

/** Whether the page holds a value at all, which makes its button active. */
export const isAnswered = (step: number, form: WizardForm) => IS_ANSWERED[step]?.(form) ?? false;

/**
 * Sector and circles have no text here, so `faultOf` returns undefined for them even when
 * `isAnswered` says false.
 */
const UNANSWERED: Record<number, string> = {
  [Step.city]: '地址不能为空',
  [Step.gender]: '请选择您的性别',
  [Step.avatar]: '头像不能为空',
  [Step.haveTattoo]: '请选择您是否有过纹身',
  [Step.year]: '请选择从事纹身时间',
  [Step.styles]: '请至少选择一个擅长风格',
  [Step.elements]: '请至少选择一个擅长元素',
  [Step.price]: '请填写您的收费标准',
};

/** What is wrong with the page's value, if anything. */
export function faultOf(step: number, form: WizardForm, isEdit: boolean): string | undefined {
  const nickname = dropPinyinGaps(form.nickname);
  const wxNum = dropPinyinGaps(form.wxNum);
  const faith = dropPinyinGaps(form.faith);
  switch (step) {
    case Step.nickname:
      if (!nickname.trim()) return '昵称不能为空';
      // This comes before the length check, so an edited nickname that breaks both rules gets this
      // message.
      if (isEdit && ORGANISATION_WORDS.some((word) => nickname.includes(word))) return '昵称中不能含有机构名';
      return nickname.length > LONGEST_NICKNAME ? '昵称字数不能大于16' : undefined;
    case Step.wxNum:
      if (!wxNum.trim()) return '微信号码不能为空';
      // Only emptiness is judged on the trimmed text, so "ab " fails here for its trailing space.
      return /^[\w-]+$/.test(wxNum) ? undefined : '微信号码不合法';
    case Step.faith:
      if (!faith.trim()) return '介绍不能为空';
      return faith.length > LONGEST_FAITH ? '介绍内容不能超过200字' : undefined;
    default:
      return isAnswered(step, form) ? undefined : UNANSWERED[step];
  }
}
