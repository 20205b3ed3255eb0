/*
 * Runs `faultOf` over a table of step, form values, editing flag and expected message, where
 * undefined means accepted. Each row's values are laid over `EMPTY_FORM`, so a row names only what
 * it tests.
 */
import { faultOf } from './rules';
import { Step } from './steps';
import { EMPTY_FORM, type WizardForm } from './wizardForm';

// Lengths are tried on both sides of the limit: 16 and 17 for nicknames, 200 and 201 for
// introductions. "TATTOO" passes because the words are matched by case.
test.each<[number, Partial<WizardForm>, boolean, string | undefined]>([
  [Step.nickname, { nickname: '  ' }, false, '昵称不能为空'],
  [Step.nickname, { nickname: '满'.repeat(16) }, true, undefined],
  [Step.nickname, { nickname: '满'.repeat(17) }, false, '昵称字数不能大于16'],
  [Step.nickname, { nickname: 'Tattoo' }, false, undefined],
  [Step.nickname, { nickname: 'Tattoo' }, true, '昵称中不能含有机构名'],
  [Step.nickname, { nickname: 'TATTOO' }, true, undefined],
  // An iPhone's gaps in pinyin for which no words were chosen.
  [Step.nickname, { nickname: 'ta\u2006t\u2006too' }, true, '昵称中不能含有机构名'],
  [Step.wxNum, { wxNum: 'a\u2006che' }, false, undefined],
  [Step.wxNum, { wxNum: 'a-B_1' }, false, undefined],
  [Step.wxNum, { wxNum: 'ab ' }, false, '微信号码不合法'],
  [Step.faith, { faith: '字'.repeat(200) }, false, undefined],
  [Step.faith, { faith: '字'.repeat(201) }, false, '介绍内容不能超过200字'],
  [Step.gender, { gender: 0 }, false, undefined],
  [Step.year, {}, true, '请选择从事纹身时间'],
])('step %i with %j, editing: %s', (step, values, isEdit, fault) => {
  expect(faultOf(step, { ...EMPTY_FORM, ...values }, isEdit)).toBe(fault);
});
