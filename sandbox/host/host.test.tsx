/*
 * Drives the host mostly through the app's own modules, then checks what came of it: the stack,
 * the visible text, the recorded calls and the store. Stack changes show at once, while drawing
 * needs `settle`, so the tests differ in whether they settle before they look. Roots registered by
 * `register` show just their names, which lets the visible text tell which screen is drawn.
 */
import { Text } from 'react-native';
import { hostModule } from '@/app/host/hostModule';
import { JSActivity } from '@/app/host/JSActivity';
import { Logout } from '@/app/host/Logout';
import { Pay } from '@/app/host/Pay';
import { pickPictures } from '@/app/host/pickedPaths';
import { ReVoravaduz } from '@/app/host/ReVoravaduz';
import { SelectImages } from '@/app/host/SelectImages';
import { appHttp } from '@/app/http/clients';
import { navigation } from '@/app/navigation/navigation';
import { store } from '@/app/store/store';
import { toast } from '@/app/toast';
import {
  consoleOutput,
  fireEvent,
  host,
  hostCalls,
  launch,
  locate,
  open,
  ORIGIN,
  press,
  screen,
  server,
  settle,
  stack,
  texts,
} from '../testing';

/** Registers roots that only show their names. */
function register(...names: string[]) {
  for (const name of names) host.embedder.registerRoot(name, () => () => <Text>{`root ${name}`}</Text>);
}

describe('the stack', () => {
  // Each case starts from A, B, C and gives the names left after one action. Going back nine
  // closes everything, since the count kept is max(0, 3 - 9) = 0 and A is no main screen.
  test.each<[string, () => void, string[]]>([
    ['back', () => navigation.goBack(), ['A', 'B']],
    ['back two', () => navigation.goBackTime(2), ['A']],
    ['back too many', () => navigation.goBackTime(9), []],
    ['back to the first', () => navigation.goBackTime(-1), ['A']],
    ['reset', () => navigation.reset('MainFans'), ['MainFans']],
    [
      'a host name with a counterpart',
      () => navigation.pushByName('CycleDetail', {}, true),
      ['A', 'B', 'C', 'FeedDetail'],
    ],
    ['a named page', () => JSActivity.go('1', 'topicDetail'), ['A', 'B', 'C', 'TopicList']],
  ])('%s', async (_name, act, names) => {
    await launch();
    // The counterparts must be registered, or the stack would keep the names `CycleDetail` and
    // `topicDetail`.
    register('FeedDetail', 'TopicList');
    // Before the layer's first read of the state, `open` only queues its push; after `launch` it
    // changes the stack at once.
    for (const name of ['A', 'B', 'C']) host.open(name);
    act();
    expect(stack()).toEqual(names);
  });

  test('a root that closes late leaves the host’s own page above it open', async () => {
    await launch();
    register('A', 'B');
    // `Elsewhere` is not registered, so it counts as the host's own page. The request is traced to
    // B, the highest registered root, and B is closed from beneath it.
    for (const name of ['A', 'B', 'Elsewhere']) host.open(name);
    navigation.goBack();
    expect(stack()).toEqual(['A', 'Elsewhere']);
  });

  test('parameters cross as data, and a covered root stays mounted but hidden', async () => {
    await launch();
    register('A');
    host.open('A');
    // `onDone` is there to be lost: the JSON copy of the parameters drops functions.
    navigation.pushByName('Elsewhere', { id: 1, onDone() {} });
    await settle();

    expect(host.stack.at(-1)).toEqual({ name: 'Elsewhere', params: { id: 1 } });
    expect(screen.queryByText('root A')).toBeNull();
    // A covered entry keeps its layer, so its text is still found once hidden elements are
    // included.
    expect(screen.getByText('root A', { includeHiddenElements: true })).toBeTruthy();
    await press('返回');
    expect(texts()).toEqual(['root A']);
  });

  test('what the layer asks for is on the stack at once, but drawn some time later', async () => {
    await launch();
    register('A', 'B');
    host.open('A');
    await settle();
    navigation.pushByName('B');
    // Lets work that is already queued run without waiting out the opening delay. B is then on the
    // stack but still listed as opening, so A remains the visible root.
    await new Promise((resolve) => setImmediate(resolve));
    expect([stack(), texts()]).toEqual([['A', 'B'], ['root A']]);
    await settle();
    expect(texts()).toEqual(['root B']);
  });

  test('a root that throws is reported and leaves the others standing', async () => {
    await launch();
    register('A');
    host.embedder.registerRoot('Broken', () => () => {
      throw new Error('cannot draw');
    });
    for (const name of ['A', 'Broken']) host.open(name);
    await settle();
    // `splice(0)` empties the recorded errors as it reads them.
    expect(consoleOutput.errors.splice(0).join()).toContain('cannot draw');

    navigation.goBack();
    await settle();
    expect(texts()).toEqual(['root A']);
  });

  test('calls are only recorded while navigation is not followed', async () => {
    await launch();
    host.followNavigation = false;
    navigation.pushByName('A');
    Logout.logout();
    // Not awaited: `Overlays.ask` never settles while sheets may not open, so waiting here could
    // hang the test.
    void Pay.toPayClient({});
    await settle();

    expect([stack(), texts()]).toEqual([[], []]);
    // Signing out runs wholly inside `navigate`, so with navigation off neither the user nor the
    // session is dropped.
    expect(store.state.app.userInfo).toBeDefined();
    expect(hostCalls('navigator.push')).toHaveLength(1);
  });

  test("a double tap on one of the host's own views opens one page", async () => {
    await open('RNHome');
    const shortcut = locate('每日精选');
    // Both taps come before `settle`, so the second lands while the first page is still opening
    // and the shortcut can still be pressed.
    for (let tap = 0; tap < 2; tap++) fireEvent.press(shortcut);
    await settle();
    expect(stack()).toEqual(['RNHome', 'MoreBestTattoo']);
  });

  test('main tabs mount when first shown and then stay', async () => {
    await launch({ user: 'tourist' });
    register('RNHome', 'RNCircle', 'RNMine', 'RNTouristMine');
    // Counts hidden roots too, since tabs that were shown earlier stay mounted out of sight.
    const mounted = () => screen.getAllByText(/^root/, { includeHiddenElements: true }).length;
    host.open('MainFans');
    await settle();
    expect(mounted()).toBe(1);

    ReVoravaduz.selectTabController(1);
    await settle();
    expect(texts()).toContain('root RNCircle');
    await press('我的');
    // Three of the four registered roots are mounted: home, circle and the tourist's own page.
    // `RNMine` never is, because this user is a tourist.
    expect([texts()[0], mounted()]).toEqual(['root RNTouristMine', 3]);
  });
});

describe('the state', () => {
  test('a callback fires once for each time it was armed', async () => {
    const [onChange, onEvent] = [jest.fn(), jest.fn()];
    hostModule('state').setNotifyHandler(onChange);
    hostModule('EventBusModule').setFireCallback(onEvent);
    // The first turn spends both callbacks. Nothing arms them again, so the second turn reaches
    // neither.
    for (const turn of [1, 2]) {
      await hostModule('state').update('{"type":"LOGOUT"}');
      host.fire('turn', turn);
    }
    // The state handler gets no arguments, hence the empty inner list; the bus callback gets the
    // event name and its payload.
    expect([onChange.mock.calls, onEvent.mock.calls]).toEqual([[[]], [['turn', 1]]]);
  });

  test('setState resolves once the layer has read it, and a login keeps the other keys', async () => {
    await launch();
    await host.setState({ setting: { visitFeedListStatistics: 1 }, userInfo: { nickname: '旧' } });
    expect(store.state.app.userInfo).toEqual({ nickname: '旧' });

    await store.dispatch({ type: 'LOGIN', info: { userInfo: { userId: '7' } } });
    // The reducer spreads the old state and swaps `userInfo` as a whole: `setting` survives, and
    // the old nickname does not.
    expect(store.state.app).toEqual({ setting: { visitFeedListStatistics: 1 }, userInfo: { userId: '7' } });
  });

  test.each([
    ['Cover', Logout.logout],
    ['MainFans', navigation.stroll],
  ])('leaving for %s forgets the user and the session', async (name, leave) => {
    await launch({ user: 'tattooist' });
    leave();
    await settle();
    expect([stack(), store.state.app.userInfo]).toEqual([[name], undefined]);
    // The store alone would not show that the session went too, so the server is asked as well.
    expect((await appHttp.get('/new/login')).isOk).toBe(false);
  });
});

describe('sheets', () => {
  test.each([
    ['确认支付', '1'],
    ['取消', '0'],
    ['模拟失败', '-1'],
  ])('%s answers a payment with %s', async (choice, result) => {
    await launch();
    // The promise is held, not awaited, because it resolves only after a choice on the sheet has
    // been pressed.
    const paying = Pay.toPayClient({ id: 'ch_1' });
    await settle();
    await press(choice);
    expect([await paying, texts()]).toEqual([result, []]);
  });

  test.each(['ios', 'android'] as const)(
    '%s picks in the order tapped, up to the limit',
    async (platform) => {
      await launch({ platform });
      const picking = pickPictures(2);
      await settle();
      // With a limit of two, the third picture tapped is left out, and the result keeps the order
      // 3, 1 rather than the order on the sheet.
      for (const label of ['示例图片 3', '示例图片 1', '示例图片 2', '完成']) await press(label);
      expect(await picking).toEqual([`${ORIGIN}/cdn/sample-3`, `${ORIGIN}/cdn/sample-1`]);
    },
  );

  test('an upload stores the picture on the CDN', async () => {
    const read = async (key: string) => (await fetch(`${ORIGIN}/cdn/${key}`)).text();
    const key = await SelectImages.requestQiNiuServer(`${ORIGIN}/cdn/sample-3`);
    expect(await read(key)).toBe(await read('sample-3'));

    // A device path that the CDN does not hold still gets a key; `-1` stands for a failed upload.
    expect(await SelectImages.requestQiNiuServer('/storage/DCIM/1.jpg')).not.toBe('-1');

    server.fail('POST /upload');
    expect(await SelectImages.requestQiNiuServer(`${ORIGIN}/cdn/sample-3`)).toBe('-1');
  });

  // The toast starts a two-second timer. `closeAll` must cancel it, along with pending openings
  // and the timer of closing screens, for the count to reach zero.
  test('closing everything leaves no timer', () => {
    toast('你好');
    host.closeAll();
    expect(jest.getTimerCount()).toBe(0);
  });
});
