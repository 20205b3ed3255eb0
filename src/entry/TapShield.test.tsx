/*
 * Opens screens in the sandbox and counts the shields drawn over their roots while pushes, a
 * payment and a trip to another app go on. Time moves only by explicit steps, so the 600 ms that a
 * shield lasts can be tested on both sides of its end.
 */
import { Pay } from '@/app/host/Pay';
import { navigation } from '@/app/navigation/navigation';
import { toast } from '@/app/toast';
import { advance, host, open, screen, settle, watchForeground } from '@sandbox/testing';

const shields = () => screen.queryAllByTestId('tap-shield', { includeHiddenElements: true }).length;

test('the roots that are being covered take no tap for a moment, and the new one does at once', async () => {
  await open('BlackList');
  toast('好');
  await settle();
  expect(shields()).toBe(0);
  navigation.push('AboutUs');
  await settle();
  expect(shields()).toBe(1);
  await advance(500);
  // Comes 500 ms into the first shield's 600 and starts its time anew. So 500 ms later both
  // covered roots still have one, and 100 ms after that neither has.
  navigation.push('AboutUs');
  await advance(500);
  expect(shields()).toBe(2);
  await advance(100);
  expect(shields()).toBe(0);
});

test("the cashier's answer ends that", async () => {
  await open('BlackList');
  const answers: ((answer: string) => void)[] = [];
  host.answer('Pay.toPayClient', () => new Promise((resolve) => answers.push(resolve)));
  void Pay.toPayClient({});
  await settle();
  expect(shields()).toBe(1);
  answers[0]?.('0');
  await settle();
  expect(shields()).toBe(0);
});

test('so does the return from another app, where the clock of the app stood still', async () => {
  const leave = watchForeground();
  await open('BlackList');
  navigation.push('AboutUs');
  await settle();
  await leave();
  expect(shields()).toBe(0);
});
