import { useSendAndLeave } from '@/components/hooks';
import { BodyArea } from '@/components/screens/Screen';
import { Screen, TextButton } from '@/components/uiKit';
import { createRouteRoot } from '@/entry/RouteRoot';
import {
  advance,
  hear,
  host,
  hostCalls,
  launch,
  open,
  press,
  pressAll,
  pressTwice,
  screen,
  server,
  settle,
  stack,
} from '@sandbox/testing';
import { Keyboard } from 'react-native';
import { EventBus } from '../eventBus';
import { openHostPage } from '../host/hostPages';
import { pickPictures } from '../host/pickedPaths';
import { appHttp } from '../http/clients';
import { navigation } from './navigation';
import { ScreenNav, useNav } from './ScreenNav';

const SAVE = 'POST /form';

async function save(nav: ScreenNav) {
  if (!(await appHttp.post('/form')).isOk) return;
  if (nav.close(false)) navigation.push('UserFeeds');
  EventBus.fire('userInfoChange');
}

async function check(nav: ScreenNav) {
  await appHttp.post('/form');
  nav.push('job');
}

function Buttons({ onSave }: { onSave: () => unknown }) {
  const nav = useNav();
  return (
    <>
      <TextButton text="保存" onPress={onSave} />
      <TextButton text="查询" onPress={() => check(nav)} />
    </>
  );
}

function Footer() {
  return (
    <>
      <TextButton text="帮助" onPress={() => navigation.push('wenshenketang')} />
      <TextButton text="退出" onPress={useNav().close} />
    </>
  );
}

class ClassForm extends Screen {
  override getHeaderProps() {
    return { back: true };
  }

  override renderBody() {
    return <Buttons onSave={this._save} />;
  }

  override renderFooter() {
    return <Footer />;
  }

  private readonly _save = this.nav.sendAndLeave(() => save(this.nav));
}

function FunctionForm() {
  const nav = useNav();
  const onSave = useSendAndLeave(() => save(nav));
  return (
    <>
      <BodyArea>
        <Buttons onSave={onSave} />
      </BodyArea>
      <Footer />
    </>
  );
}

const pushed = () => hostCalls('navigator.push').map(([name]) => name);

describe.each([
  ['a class', ClassForm],
  ['a function component', FunctionForm],
])('%s', (_kind, Form) => {
  beforeEach(async () => {
    await launch();
    server.reply(SAVE);
    const Root = createRouteRoot('Form', () => Form);
    host.core.screens.roots.set('Form', () => Root);
    for (const name of ['Test', 'Form']) host.open(name);
    await settle();
  });

  test('sends again after a refusal, but not while it is sending or once it has left', async () => {
    const mend = server.fail(SAVE);
    await press('保存');
    mend();
    const release = server.hold(SAVE);
    const button = screen.getByText('保存');
    await pressTwice(button);
    release();
    await settle();
    await press(button);
    expect(server.requests(SAVE)).toHaveLength(2);
    expect([hostCalls('navigator.getBack'), pushed()]).toEqual([[[false]], ['UserFeeds']]);
  });

  test('until the answer has come, its body takes no tap, and the rest opens nothing on top of it', async () => {
    const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
    server.fail(SAVE);
    const release = server.hold(SAVE);
    await pressAll('保存', '查询', '帮助');
    expect([server.requests(SAVE).length, pushed(), dismiss.mock.calls.length]).toEqual([1, [], 1]);
    release();
    await settle();
    await press('查询');
    expect(pushed()).toEqual(['job']);
  });

  test.each([
    ['it is still closing', () => pressTwice('退出')],
    ['the system has closed it', () => (host.core.screens.back(), advance(200))],
  ])('late answers fire their events, but open and close nothing when %s', async (_case, leave) => {
    const heard = hear('userInfoChange');
    const releases = [];
    for (const button of ['查询', '保存']) {
      releases.push(server.hold(SAVE));
      await press(button);
    }
    await leave();
    for (const release of releases) release();
    await settle();
    expect([stack(), pushed(), heard.mock.calls.length]).toEqual([['Test'], [], 1]);
  });
});

test.each(['BlackList', 'RNGallery', 'MarketHome', 'FanMarketHome', 'ChatConversation'] as const)(
  'two taps on the arrow of %s ask the host once',
  async (route) => {
    await open(route);
    await pressTwice('返回');
    expect(hostCalls('navigator.getBack')).toHaveLength(1);
  },
);

describe('a root that the host keeps', () => {
  const finish = (nav: ScreenNav) => nav.leave(() => navigation.finishAddFeed({}));

  test.each([
    ['mainTab', 'close', (nav: ScreenNav) => nav.close(), [2, 3], true],
    ['either', 'close', (nav: ScreenNav) => nav.close(), [1, 2], true],
    ['stack', 'close', (nav: ScreenNav) => nav.close(), [1, 1], false],
    ['stack', 'finishAddFeed', finish, [1, 2], false],
  ] as const)(
    'in the place %s asks again to %s a second later at most, and a form stays spent',
    async (place, _call, leave, [atOnce, later], sends) => {
      await launch();
      host.followNavigation = false;
      const nav = new ScreenNav({}, place);
      const form = jest.fn(async () => {});
      const asked = () => host.calls.filter(({ method }) => /getBack|finish/.test(method)).length;
      leave(nav);
      leave(nav);
      expect(asked()).toBe(atOnce);
      await advance(1000);
      leave(nav);
      await nav.sendAndLeave(form)();
      expect([asked(), form.mock.calls.length]).toEqual([later, Number(sends)]);
    },
  );

  test('opens nothing at a tap while it may be closing', async () => {
    await launch();
    host.followNavigation = false;
    const nav = new ScreenNav({}, 'either');
    const tapAll = () => {
      nav.tap(() => navigation.push('job'));
      nav.tap(() => openHostPage('setting'));
      return nav.tap(() => pickPictures(1));
    };
    const opened = () => host.calls.filter(({ method }) => /push|go|select/.test(method)).length;
    nav.close();
    expect([await tapAll(), opened()]).toEqual([[], 0]);
    await advance(1000);
    void tapAll();
    expect(opened()).toBe(3);
  });
});
