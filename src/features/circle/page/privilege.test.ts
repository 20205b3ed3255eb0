import type { UserInfo } from '@/app/records/user';
import { postingRefusal } from './privilege';

const CODES = [undefined, '', 0, '1', 2, '3', '4', '5', '6', '7', '8', '9', '12'];

test.each<[string, UserInfo, string]>([
  ['a male fan', { sector: 0, gender: 1, v: 1 }, '1 4 5 6 8 9'],
  ['a female fan', { sector: 0, gender: 0 }, '1 3 5 6 7 9'],
  ['a fan without a gender', { sector: 0, gender: -1 }, '1 5 6 7 8 9'],
  ['an approved male tattooist', { sector: 30, gender: 1, v: 1 }, '2 4 6 7 8'],
  ['a female tattooist in review', { sector: 30, gender: 0, v: -1 }, '2 3 5 7 8 9'],
])('the codes that refuse %s', (_name, user, refused) => {
  expect(CODES.filter((code) => postingRefusal(code, user)).join(' ')).toBe(refused);
});
