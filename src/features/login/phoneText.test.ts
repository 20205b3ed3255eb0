/*
 * Pins down how numbers are masked for display and how digits are taken from typed or pasted text.
 */
import { disposePhoneNum, phoneDigits, replaceNonNumeric } from '@/app/phoneText';

// Eleven digits keep three and four, ten keep three and three, and six keep only the ends. Five
// keep the first three before a fixed mask.
test.each([
  ['13800010001', '138****0001'],
  [9123456789, '912****789'],
  ['123456', '1****6'],
  ['12345', '123****'],
  [undefined, '****'],
])('%s is shown as %s', (phoneNum, shown) => {
  expect(disposePhoneNum(phoneNum)).toBe(shown);
});

// A calling code goes only when marked as one: `8613800138` has no plus or zeros and stays whole.
test.each<[string, string, number?, number[]?]>([
  ['138 0013 8000', '13800138000'],
  ['+86 (138) 0013-8000', '13800138000'],
  ['\u202d0086 138\u00a00013\u00a08000\u202c', '13800138000'],
  ['010-8613 8000', '01086138000'],
  ['8613800138', '8613800138'],
  ['+886 912 345 678', '912345678', 886, [9, 10]],
  ['+886 0912 345 678', '0912345678', 886, [9, 10]],
  ['+65 9123 4567', '91234567', 65, []],
])('the number copied as %s is %s', (copied, digits, ...country) => {
  expect(phoneDigits(copied, ...country)).toBe(digits);
});

test('only the digits of a text are kept', () => {
  expect(['138 0001-0001', 'a', 138].map(replaceNonNumeric)).toEqual(['13800010001', '', '']);
});
