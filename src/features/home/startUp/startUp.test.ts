/*
 * Exercises the home page's start-up work against a simulated host and server. The tests seed host
 * state, storage or replies, open `RNHome`, then compare the pushes, requests and globals that
 * result. Several open the page repeatedly, because what one start stores decides what the next
 * one does.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { createHash } from 'node:crypto';
import { globals } from '@/app/globals';
import type { UserInfo } from '@/app/records/user';
import { settings } from '@/app/settings/settings';
import { GUIDE_INFO } from '@/app/storage/keys';
import { storage } from '@/app/storage/storage';
import { store } from '@/app/store/store';
import { refresh } from '@/features/login/actions';
import { emit, host, hostCalls, launch, open, pushes, server } from '@sandbox/testing';

describe('the profile check', () => {
  // The two results mirror the two branches of `checkProfile`: either the guide is pushed, or the
  // host is asked for its prompts once.
  async function start(userInfo: UserInfo | undefined, prefectInformation = 1) {
    await launch({ app: { userInfo, setting: { prefectInformation } } });
    host.followNavigation = false;
    await open('RNHome');
    return {
      opened: pushes().map(({ name }) => name),
      prompts: hostCalls('NativeUtils.getLocationAuth').length,
    };
  }

  // An empty nickname counts as answered. The undefined `gender` has to lose its key on the way
  // through the host, since the check asks with `in`.
  const named = { userId: '7', gender: undefined, nickname: '' };
  const filled = { ...named, gender: 0 };

  // The last two columns are the host's switch and whether the guide should open. The tourist has
  // no sector, so no field is required.
  test.each([
    ['a fan without a gender', { ...named, sector: 0 }, 1, true],
    ['the same fan with the switch off', { ...named, sector: 0 }, 0, false],
    ['a tattooist without a WeChat id', { ...filled, sector: 30, province: 1 }, 1, true],
    ['a tattooist who left it empty', { ...filled, sector: 30, province: 1, wxNum: '' }, 1, false],
    ['a tourist', undefined, 1, false],
  ])('%s', async (_name, user, isOn, isGuided) => {
    expect(await start(user, isOn)).toEqual(
      isGuided ? { opened: ['GuideDetail'], prompts: 0 } : { opened: [], prompts: 1 },
    );
  });

  // A null keeps its key and so counts as answered; only a key that is absent sends the fan to the
  // guide.
  test.each([
    ['null', { gender: null, nickname: null }, []],
    ['not at all', {}, ['GuideDetail']],
  ])('fields that the server sends as %s', async (_how, fields, opened) => {
    server.reply('GET /new/login', { userInfo: { userId: '7', sector: 0, ...fields } });
    await launch({ user: 'tourist', app: { setting: { prefectInformation: 1 } } });
    await store.asyncDispatch(refresh());
    host.followNavigation = false;
    await open('RNHome');
    expect(pushes().map(({ name }) => name)).toEqual(opened);
  });

  test('unreadable guide answers leave the user on the home page', async () => {
    // Broken JSON makes the guide's preparation fail, so `checkProfile` falls back to the prompts
    // although fields are missing.
    await AsyncStorage.setItem(`${GUIDE_INFO}7`, '{');
    expect(await start({ userId: '7', sector: 0 })).toEqual({ opened: [], prompts: 1 });
  });
});

describe('the emoji table', () => {
  const LIST = 'GET /new/app/iteration/emoji/list';
  const table = { '/{se}': 'se.png' };

  test('is downloaded once for each iteration other than the packaged one', async () => {
    server.reply(LIST, table);
    const downloads = [];
    // The packaged iteration needs no request, the first `2` downloads, the second is served from
    // storage, and `3` differs from the stored version: 0, 1, 1, 2.
    for (const emojiIteration of ['1.0.0', '2', '2', '3']) {
      await open('RNHome', { app: { emojiIteration } });
      downloads.push(server.requests(LIST).length);
      expect(globals.emotionDataMap).toEqual(emojiIteration === '1.0.0' ? undefined : table);
    }
    expect(downloads).toEqual([0, 1, 1, 2]);
  });

  test('stays the packaged one after a failed or empty download, and when the empty one is read back', async () => {
    const recover = server.fail(LIST);
    await open('RNHome', { app: { emojiIteration: '2' } });
    expect(await storage.find('emotionDataInfo')).toBeUndefined();
    recover();
    // The first pass downloads and stores the empty table, the second reads it back. With the
    // failed request before them that makes two requests.
    for (let starts = 0; starts < 2; starts++) {
      await open('RNHome', { app: { emojiIteration: '2' } });
      expect(globals.emotionDataMap).toBeUndefined();
    }
    expect(server.requests(LIST)).toHaveLength(2);
  });
});

describe('the visit statistics', () => {
  const UPLOAD = 'POST /new/upload/users/feeds/visit/statistics';
  const md5 = (text: string) => createHash('md5').update(text).digest('hex');

  async function upload(...seen: string[]) {
    globals.feedIds.push(...seen);
    // Two events in a row: whichever handler reaches `splice(0)` first takes the whole list, and
    // the other has nothing to send.
    host.emit('getAndPostFeedIds');
    await emit('getAndPostFeedIds');
  }

  test('sends each id once, signed with the words of the settings', async () => {
    const words = [
      jest.replaceProperty(settings, 'visitTokenFirstWord', 'first'),
      jest.replaceProperty(settings, 'visitTokenSecondWord', 'second'),
    ];
    server.fail(UPLOAD);
    await open('RNHome', { userInfo: { userId: '7' } });
    // `constructor` would hit an inherited property if the ids were counted in a plain object.
    await upload('a', 'constructor', 'a');
    await upload('b');
    for (const word of words) word.restore();

    const token = md5(`${md5('7first')}7second`);
    expect(server.bodies(UPLOAD)).toEqual([
      { token, list: '{"a":2,"constructor":1}' },
      { token, list: '{"b":1}' },
    ]);
  });

  test('keeps the ids while the switch is off', async () => {
    // Without the switch the upload returns before it empties the list.
    await open('RNHome', { app: { setting: {} } });
    await upload('a');
    expect([server.requests(UPLOAD), globals.feedIds]).toEqual([[], ['a']]);
  });
});
