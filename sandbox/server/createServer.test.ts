/*
 * Exercises the sandbox server in memory, through Hono's request method, without opening a port.
 * Each test builds its own world or server, so changes such as a follow cannot leak into another
 * test. The cases cover routing and field parsing, paging, the login session and following. The
 * last one checks the seed data itself: the ids must be present and unique.
 */
import { Hono } from 'hono';
import { createWorld } from '../seed/createWorld';
import { ids } from '../seed/ids';
import { personas, SESSION_COOKIE } from '../seed/personas';
import { createServer } from './createServer';
import { Endpoints } from './Endpoints';
import { listOf, type Fields } from './fields';
import { page, pageByTime } from './paging';

const ORIGIN = 'http://127.0.0.1:3000';
/**
 * The session cookie holds the plain user id, so a test can act as this persona without logging in
 * first.
 */
const asFan = { cookie: `${SESSION_COOKIE}=${personas.fan.userId}` };

describe('endpoints', () => {
  // The route is registered as new/echo/ and requested as /new/echo, so both spellings must reach
  // the same handler.
  it('hands a handler the query and the body together, whatever the slashes', async () => {
    const api = new Endpoints(createWorld(ORIGIN));
    api.put('new/echo/', ({ fields }) => [fields.id, listOf(fields.tags), listOf(fields.urls)]);
    const app = new Hono().all('*', (context) => api.answer(context, context.req.path));

    // The id travels in the query and the lists in the body. tags repeats a bracketed key, while
    // urls carries one JSON array; listOf must turn both into plain arrays.
    const res = await app.request('/new/echo?id=7', {
      method: 'PUT',
      body: 'tags[]=a&tags[]=b&urls=%5B%22c%22%5D',
    });

    expect((await res.json()).data).toEqual(['7', ['a', 'b'], ['c']]);
    // A second registration of the same method and path must throw and name the route, even though
    // its slashes differ from the first.
    expect(() => api.put('/new/echo', () => {})).toThrow('PUT /new/echo');
  });

  // Both cases answer 404, so only the x-unknown-path header tells a route that nobody registered
  // from a record that was not found.
  it('marks an unknown path, but not a missing record', async () => {
    const { app } = createServer(ORIGIN);
    const unknown = await app.request('/market/no/such');
    const missing = await app.request('/api/new/users?userId=1');

    expect([unknown.status, unknown.headers.get('x-unknown-path')]).toEqual([404, '1']);
    expect((await unknown.json()).msg).toContain('/no/such');
    expect([missing.status, missing.headers.get('x-unknown-path')]).toEqual([404, null]);
  });

  // cursorOf picks what the pager gets to see: the offset case passes all fields, the time case
  // strips index so that created alone must carry the position.
  it.each<[string, (fields: Fields) => Fields]>([
    ['offset', (fields) => fields],
    ['time', ({ time }) => ({ time })],
  ])('pages through every post once by %s', (kind, cursorOf) => {
    const posts = createWorld(ORIGIN).feeds.all;
    const pageOf = kind === 'time' ? pageByTime : page;
    const held: typeof posts = [];
    // The number of turns is fixed, so the loop also asks for pages after the posts have run out.
    // Those must come back empty, or held would grow longer than posts and the comparison would
    // fail.
    for (let turn = 0; turn < 10; turn++) {
      held.push(
        ...pageOf(posts, cursorOf({ index: String(held.length), time: held.at(-1)?.created ?? '0' })),
      );
    }
    expect(held.map(({ _id }) => _id)).toEqual(posts.map(({ _id }) => _id));
  });
});

describe('accounts', () => {
  it('starts a session for the right password only', async () => {
    const { app } = createServer(ORIGIN);
    const logIn = (password: string) => {
      // The value is encoded here and again in the body. Parsing the form removes one layer, so
      // the handler still receives an encoded value, as decrypt expects.
      const encryptedData = encodeURIComponent(btoa(`${personas.owner.phone}=${password}`));
      return app.request('/api/new/login', {
        method: 'POST',
        body: `key=sandbox&encryptedData=${encodeURIComponent(encryptedData)}`,
      });
    };

    expect((await logIn('wrong')).status).toBe(400);
    // Without a cookie there is no user to return, and the GET is refused with 403 rather than the
    // 400 of a wrong password.
    expect((await app.request('/api/new/login')).status).toBe(403);

    const cookie = (await logIn(personas.owner.password)).headers.get('set-cookie') ?? '';
    const check = await app.request('/api/new/login', { headers: { cookie } });
    expect((await check.json()).data.userInfo.userId).toBe(personas.owner.userId);
  });

  it('keeps a follow, counts it once and shows it to the follower alone', async () => {
    const { app, world } = createServer(ORIGIN);
    const query = `?userId=${ids.users.freelancer}`;
    const before = world.users.get(ids.users.freelancer).follower_count;
    const follow = (method: string) => app.request(`/api/new/followers${query}`, { method, headers: asFan });
    const profile = async (headers = {}) =>
      (await (await app.request(`/api/new/users${query}`, { headers })).json()).data;

    // The repeated request is deliberate: the count must rise by one in total, not by one per
    // request.
    await follow('POST');
    await follow('POST');
    expect(await profile(asFan)).toMatchObject({ isFollowed: true, follower_count: before + 1 });
    expect(await profile()).toMatchObject({ isFollowed: false });

    await follow('DELETE');
    expect(await profile(asFan)).toMatchObject({ isFollowed: false, follower_count: before });
  });
});

it('seeds a record for every named id, and no id twice', () => {
  const world = createWorld(ORIGIN);
  const { users, companies, topics, interLocutions, feeds, products, pictureSets, manuscripts } = world;
  // Collections may share the same object, and the Set keeps such an object once. Two distinct
  // objects with equal ids both stay, so real duplicates still reach the size check below.
  const documents = new Set([
    ...[feeds, products, pictureSets, manuscripts, world.employments].flatMap<{ _id: string }>(
      ({ all }) => all,
    ),
    ...feeds.all.flatMap(({ comment_list }) => comment_list),
    ...pictureSets.all.flatMap(({ picsList }) => picsList),
  ]);
  const seeded = [
    ...users.all.map(({ userId }) => userId),
    ...companies.all.map(({ companyId }) => companyId),
    ...topics.all.map(({ topicId }) => topicId),
    ...interLocutions.all.map(({ interLocutionId }) => interLocutionId),
    ...[...documents].map(({ _id }) => _id),
  ];
  // Walks nested objects down to their values, so ids may be grouped to any depth.
  const leaves = (node: unknown): string[] =>
    node && typeof node === 'object' ? Object.values(node).flatMap(leaves) : [String(node)];
  const named = leaves(ids);
  // JSON.stringify writes a Map as an empty object, so its entries are spread into an array first;
  // otherwise ids held in Maps would seem to be missing.
  const stored = JSON.stringify(world, (_name, value) => (value instanceof Map ? [...value] : value));

  // The quotes make the whole string match, so an id that is merely the start of a longer one does
  // not count as found.
  expect(named.filter((id) => !stored.includes(`"${id}"`))).toEqual([]);
  expect(new Set(seeded).size).toBe(seeded.length);
});
