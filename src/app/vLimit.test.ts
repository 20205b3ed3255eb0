/*
 * Pins which host answers stop the user: 0, '0', '', false and a rejected call do, while null lets
 * them go on.
 */
import { host } from '@sandbox/testing';
import { passesVLimit } from './vLimit';

test.each([
  [0, false],
  ['0', false],
  ['', false],
  [false, false],
  [1, true],
  ['1', true],
  [null, true],
  [() => Promise.reject(new Error('gone')), false],
])('when the host answers %p, going on is %p', async (answer, passes) => {
  host.answer('sales.showVLimit', answer);
  expect(await passesVLimit()).toBe(passes);
});
