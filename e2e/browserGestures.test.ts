/*
 * Checks how the app takes a mouse and a keyboard in a browser. Both tests let the page settle
 * before they judge, so that a late request or movement is noticed.
 */
import { expect, test } from './support/test';

test('a mouse pulls a list to refresh it, and the drag does not end in a tap', async ({ phone }) => {
  await phone.open('BlackList');
  const button = await phone.text('移除').first().boundingBox();
  const { x = 0, y = 0 } = button ?? {};
  await phone.settle();

  // Listening starts after the first load, so the list holds what the drag causes. The drag begins
  // on a remove button, and a tap there would add a request to the refresh's single `GET`.
  const methods: string[] = [];
  phone.page.on('request', (request) => request.url().includes('/api/') && methods.push(request.method()));
  await phone.drag([x + 5, y + 5], [x + 5, y + 150]);
  await phone.settle();
  expect(methods).toEqual(['GET']);
});

test('focusing and typing in a tab that is out of view moves nothing', async ({ phone, page }) => {
  await phone.open('Login', { platform: 'android', params: { tabIndex: 0 } });
  const shownField = page.locator('input[type=password]').first();
  await expect(shownField).toBeFocused();
  const place = await shownField.boundingBox();

  await page.locator('input[type=password]').last().focus();
  await page.keyboard.type('abc');
  await phone.settle();
  expect(await shownField.boundingBox()).toEqual(place);
});
