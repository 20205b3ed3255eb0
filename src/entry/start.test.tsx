/*
 * Runs the start of the app against a sandboxed host and server. The first group opens the first
 * screen and reads where it resets the navigation; the second checks that containers redraw with
 * the host's state, whether a dispatch, a host change or a plain sync brought it. The last two
 * cases cover the event bus and the parameters of roots. Launch and replies are arranged before a
 * screen opens, since the first screen sends its request as it mounts.
 */
import { EventBus } from '@/app/eventBus';
import { navigation } from '@/app/navigation/navigation';
import type { ParamsOf } from '@/app/navigation/routeParams';
import { useNav } from '@/app/navigation/ScreenNav';
import { LOGIN } from '@/app/store/actions';
import { store } from '@/app/store/store';
import { useOwnerInfo } from '@/app/store/useAppState';
import { Text } from '@/components/uiKit';
import {
  advance,
  consoleOutput,
  host,
  hostCalls,
  launch,
  open,
  server,
  settle,
  show,
  texts,
  toasts,
} from '@sandbox/testing';
import { createRouteRoot } from './RouteRoot';

const LOGIN_CHECK = 'GET /new/login';

const Nickname = () => <Text>{useOwnerInfo().nickname ?? '游客'}</Text>;

describe('the first screen', () => {
  // Only the reset is asked for, so that these cases do not depend on the screens behind it.
  async function openFirst() {
    // The reset is recorded but not carried out, so neither main screen has to mount.
    host.followNavigation = false;
    await open('First');
  }

  // The first case of the file: a height that a module reads as it loads is read only then.
  test('is there before React Native may ask for the status bar’s height', async () => {
    const reactNative = jest.requireActual<typeof import('react-native')>('react-native');
    // Spies on the getter of the module's export, so a mere read of `StatusBar` counts, not only a
    // call on it. Opening AboutUs afterwards proves that the spy does notice one.
    const getStatusBar = jest.spyOn(reactNative, 'StatusBar', 'get');
    await launch({ platform: 'android' });
    await openFirst();
    expect(getStatusBar).not.toHaveBeenCalled();
    await open('AboutUs');
    expect(getStatusBar).toHaveBeenCalled();
  });

  test.each([
    [0, 'MainFans'],
    [30, 'MainTattooer'],
    [undefined, 'MainTattooer'],
  ])('a saved login with sector %s leads to %s', async (sector, home) => {
    server.reply(LOGIN_CHECK, { userInfo: { userId: '1', sector } });
    // The saved user is the opposite of the expected role: sector 0 starts from a tattooist and
    // must still lead to MainFans. Only the server's answer can bring that about.
    await launch({ user: sector === 0 ? 'tattooist' : 'fan' });
    await openFirst();
    expect(hostCalls('navigator.reset')).toEqual([[home]]);
  });

  test.each([
    ['a refused login', () => server.fail(LOGIN_CHECK, { status: 403 }), []],
    ['no network', () => server.goOffline(), ['当前网络不可用，请检查网络！']],
    ['a time-out', () => server.hold(LOGIN_CHECK), ['请求超时，当前网络不稳定，请检查网络！']],
    [
      'a failing state module',
      () => host.answer('state.update', () => Promise.reject(new Error('down'))),
      [],
    ],
  ])('%s leads to the cover', async (_case, arrange, expectedToasts) => {
    await launch();
    arrange();
    await openFirst();
    // Long enough for the held request to time out. The other cases have failed by then and merely
    // wait along.
    await advance(15_000);
    expect(hostCalls('navigator.reset')).toEqual([['Cover']]);
    expect(toasts()).toEqual(expectedToasts);
  });
});

describe('the store', () => {
  test('a container has drawn the new state when dispatch resolves, and the state stays out of the log', async () => {
    await show(<Nickname />);
    // No settle follows on purpose: the text must be right as soon as dispatch resolves. The first
    // screen relies on this when it reads its props after the refresh.
    await store.dispatch({ type: LOGIN, info: { userInfo: { nickname: '阿青' } } });
    expect(texts()).toEqual(['阿青']);
    expect(JSON.stringify(consoleOutput.logs)).not.toContain('阿青');
  });

  test('containers follow every change of the host, also after a read that failed', async () => {
    await show(<Nickname />);
    // Two changes in a row, so that a container which follows only the first would fail.
    for (const nickname of ['一', '二']) {
      await host.setState({ userInfo: { nickname } });
      await settle();
      expect(texts()).toEqual([nickname]);
    }

    host.answer('state.sync', 'not JSON');
    // The unreadable state makes dispatch reject, and the containers keep the last good one.
    await expect(store.dispatch({ type: LOGIN })).rejects.toThrow();
    expect(texts()).toEqual(['二']);
  });

  test('a read that nobody asked for, as at start-up, redraws the containers too', async () => {
    await show(<Nickname />, { user: 'tourist' });
    host.answer('state.sync', JSON.stringify({ app: { userInfo: { nickname: '阿青' } } }));
    await store.sync();
    expect(texts()).toEqual(['阿青']);
  });
});

test('every host event reaches a handler once, and a handler registered meanwhile waits for the next', async () => {
  await launch();
  const late = jest.fn();
  // Registers `late` anew on each of its runs, and `early` itself is registered twice below.
  // Neither repetition may add a call.
  const early = jest.fn(() => EventBus.register('WebViewBack', late));
  EventBus.register('WebViewBack', early);
  EventBus.register('WebViewBack', early);

  for (let count = 0; count < 3; count++) host.fire('WebViewBack');
  await settle();
  // Three events give `early` three calls. `late` joins during the first event, so it gets the
  // second and third only.
  expect([early.mock.calls.length, late.mock.calls.length]).toEqual([3, 2]);
  // The bus is shared by the whole file, so handlers left on it would hear the events of later
  // cases.
  for (const handler of [early, late]) EventBus.unregister('WebViewBack', handler);
});

test('each root keeps its own parameters, also when they come as JSON text, and a null one is absent', async () => {
  const Title = () => {
    // A default replaces undefined but not null, so the third root shows 无题 only if its null title
    // was dropped on the way.
    const { title = '无题' } = useNav().params as ParamsOf<'WebView'>;
    return <Text>{title}</Text>;
  };
  const Root = createRouteRoot('Title', () => Title);
  await show(
    <>
      <Root params={{ title: '一' }} />
      <Root params='{"title":"二"}' />
      <Root params={{ title: null }} />
      <Root />
    </>,
  );
  expect(texts()).toEqual(['一', '二', '无题', '无题']);
  // The parameters of a root reach its screen through `useNav` and must not leak into the shared
  // navigation.
  expect(navigation.state.params).toBeUndefined();
});
