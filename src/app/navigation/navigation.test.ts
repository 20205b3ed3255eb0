/*
 * Pins down what crosses to the host on each platform, and which route a link resolves to.
 */
import { host, launch, ORIGIN } from '@sandbox/testing';
import { navigation } from './navigation';
import { transform } from './transform';

test.each([
  [
    'ios',
    [
      ['push', 'Page', { a: 1 }, true],
      ['jsonPush', 'Page', '{"a":1}'],
      ['getBackTime', -1, true],
      ['finishAddFeed', { a: 1 }],
    ],
  ],
  [
    'android',
    [
      ['push', 'Page', { a: 1 }],
      ['jsonPush', 'Page', '{"a":1}'],
      ['getBackTime', -1],
      ['finishAddFeed', '{"a":1}'],
    ],
  ],
] as const)('the %s host gets the arguments that it expects', async (platform, expected) => {
  await launch({ platform });
  // The calls are only recorded, since no screen named `Page` has to open.
  host.followNavigation = false;
  navigation.pushByName('Page', { a: 1 });
  navigation.pushByName('Page', { a: 1 }, true);
  // Only iOS is given the animation flag, here and for a plain push; Android gets the feed result
  // as JSON text.
  navigation.goBackTime(-1);
  navigation.finishAddFeed({ a: 1 });

  const calls = host.calls.filter(({ module }) => module === 'navigator');
  expect(calls.map(({ method, args }) => [method, ...args])).toEqual(expected);
});

// The title ends up as the last segment of the article route, and a link to a foreign site yields
// no route.
test.each([
  ['qrln://circles/job', 'JobsWrapper'],
  ['qrln://Anything', 'Anything'],
  ['circles/topics', 'TopicsMenu'],
  [`${ORIGIN}/web/articleList?channelId=7`, 'Articles/7/常识'],
  ['https://elsewhere.example/articleList?channelId=7', undefined],
])('the link %s leads to %s', (link, route) => {
  expect(transform(link, { title: '常识' })).toBe(route);
});
