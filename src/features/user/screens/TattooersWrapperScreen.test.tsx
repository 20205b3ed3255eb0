import { open, press, server } from '@sandbox/testing';

const kindsAsked = () => server.requests('GET /new/superstars/list').map(({ query }) => query.recommendType);

test.each([
  ['ios', ['1']],
  ['android', ['1', '2']],
] as const)('on %s the tabs %j load at once, and each loads only once', async (platform, kinds) => {
  await open('TattooersWrapper', { platform });
  expect(kindsAsked()).toEqual(kinds);
  await press('潜力之星');
  await press('Quorlin秀');
  expect(kindsAsked()).toEqual(['1', '2']);
});
