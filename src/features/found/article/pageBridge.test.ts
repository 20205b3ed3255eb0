/*
 * Checks both directions of the page bridge: heights that a page reports, and picture requests
 * that it makes by navigating. The height scripts are run in a separate JavaScript context with a
 * minimal `window` and `document`, and their messages are collected.
 */
import { runInNewContext } from 'node:vm';
import { settings } from '@/app/settings/settings';
import { hostCalls } from '@sandbox/testing';
import {
  passesPictureLinkTest,
  REPEATING_HEIGHT_SCRIPT,
  reportedHeight,
  SINGLE_CHECK_HEIGHT_SCRIPT,
} from './pageBridge';

// 60000 is cut to the cap of 50,000. `1e999` is valid JSON but parses to Infinity, so it is
// refused like 0 and the quoted number.
test.each([
  ['{"type":"setHeight","height":3000}', 3000],
  ['{"type":"setHeight","height":60000}', 50_000],
  ['{"type":"setHeight","height":0}', undefined],
  ['{"type":"setHeight","height":"900"}', undefined],
  ['{"type":"setHeight","height":1e999}', undefined],
  ['{"type":"other","height":900}', undefined],
  ['null', undefined],
  ['ready', undefined],
])('the message %s asks for the height %s', (text, height) => expect(reportedHeight(text)).toBe(height));

// The height changes every 2000 ms. The repeating script sees all three values; the single check
// fires at 3000 ms, while 2400 is in place.
test.each([
  ['repeating', REPEATING_HEIGHT_SCRIPT, [800, 2400, 600]],
  ['single-check', SINGLE_CHECK_HEIGHT_SCRIPT, [2400]],
])('the %s script reports through the channel of the web view', (_, script, heights) => {
  const sent: string[] = [];
  const body = { scrollHeight: 0 };
  const window = { ReactNativeWebView: { postMessage: (text: string) => sent.push(text) } };
  // A fresh context has no timers, so they are handed in.
  runInNewContext(script, { window, document: { body }, setTimeout, setInterval });
  for (const height of [800, 2400, 600]) {
    body.scrollHeight = height;
    jest.advanceTimersByTime(2000);
  }
  expect(sent).toEqual(heights.map((height) => `{"type":"setHeight","height":${height}}`));
});

const urls = ['https://cdn.example/锦鲤.png?a=1&b=2', 'https://cdn.example/b.png'];
const encoded = (request: unknown) => encodeURI(JSON.stringify(request));

// The index counts in the unfiltered list: 3 is the second good address, which becomes 1 once two
// entries are dropped. 7 points nowhere and falls back to 0. `%2F` must stay escaped, and a broken
// escape opens nothing.
test.each([
  [encoded({ urls, currentIndex: 1 }), [[urls, 1, false, false]]],
  [encoded({ urls, currentIndex: 7 }), [[urls, 0, false, false]]],
  [encoded({ urls: ['file:///etc/hosts', 1, ...urls], currentIndex: 3 }), [[urls, 1, false, false]]],
  ['{"urls":["http://a%2Fb"],"currentIndex":0}', [[['http://a%2Fb'], 0, false, false]]],
  ['%E0%A4%A', []],
  ['not-json', []],
  [encoded({ urls: 'a' }), []],
  [encoded({ urls: [1] }), []],
  [encoded(null), []],
])('the picture request %s is never loaded', (request, previews) => {
  expect(passesPictureLinkTest(`${settings.pictureLinkUrl}/${request}`)).toBe(false);
  expect(hostCalls('ImagePreview.preview')).toEqual(previews);
});

test('any other link is followed', () => expect(passesPictureLinkTest('https://example.com/a')).toBe(true));
