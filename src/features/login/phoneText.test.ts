import { disposePhoneNum, replaceNonNumeric } from '@/app/phoneText';

test.each([
  ['13800010001', '138****0001'],
  [9123456789, '912****789'],
  ['123456', '1****6'],
  ['12345', '123****'],
  [undefined, '****'],
])('%s is shown as %s', (phoneNum, shown) => {
  expect(disposePhoneNum(phoneNum)).toBe(shown);
});

test('only the digits of a text are kept', () => {
  expect(['138 0001-0001', 'a', 138].map(replaceNonNumeric)).toEqual(['13800010001', '', '']);
});
