import { useSendAndLeave } from '@/components/hooks';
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
import { EventBus } from '../eventBus';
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
      <TextButton text="帮助" onPress={() => navigation.push('wenshenketang')} />
      <TextButton text="退出" onPress={nav.close} />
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

  private readonly _save = this.nav.sendAndLeave(() => save(this.nav));
}

function FunctionForm() {
  const nav = useNav();
  return <Buttons onSave={useSendAndLeave(() => save(nav))} />;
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

  test('opens nothing on top of itself until the answer has come', async () => {
    server.fail(SAVE);
    const release = server.hold(SAVE);
    await pressAll('保存', '帮助');
    expect(pushed()).toEqual([]);
    release();
    await settle();
    await press('帮助');
    expect(pushed()).toHaveLength(1);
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

test.each([
  ['mainTab', 2],
  ['either', 1],
] as const)(
  'a root in the place %s goes back %d times of two, and still opens screens',
  async (place, times) => {
    await launch();
    host.followNavigation = false;
    const nav = new ScreenNav({}, place);
    nav.close();
    nav.close();
    nav.push('job');
    expect(hostCalls('navigator.getBack')).toHaveLength(times);
    expect(pushed()).toHaveLength(1);
  },
);
