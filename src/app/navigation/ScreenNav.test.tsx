/*
 * Plays out what happens to a form when taps, the back key or other pages come between its write
 * and the answer. A press runs through `ScreenNav.tap` and `sendAndLeave` to a server answer that
 * the test can hold back; once released, it leads to `close`, and the test compares requests, host
 * calls and the stack. The last group instead drives a bare `ScreenNav` against a host that does
 * not follow. The clock is advanced by hand, since a pending close depends on elapsed time.
 */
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
import type { ComponentType } from 'react';
import { Keyboard } from 'react-native';
import { EventBus } from '../eventBus';
import { openHostPage } from '../host/hostPages';
import { pickPictures } from '../host/pickedPaths';
import { appHttp } from '../http/clients';
import { navigation } from './navigation';
import { ScreenNav, useNav } from './ScreenNav';

const SAVE = 'POST /form';

/**
 * A refusal returns before `close`, so the form stays usable. The push is handed to `close` so
 * that it waits or lapses together with it, while the event fires in either case.
 */
async function save(nav: ScreenNav) {
  if (!(await appHttp.post('/form')).isOk) return;
  nav.close(false, () => navigation.push('UserFeeds'));
  EventBus.fire('userInfoChange');
}

/**
 * Not wrapped in `sendAndLeave`, so it does not count as a send. After the wait it must push
 * through `nav`, which drops the push if the screen has gone.
 */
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

/**
 * Lies outside the body, so it still takes taps during a send; `tap` then has to keep the help
 * button from opening anything.
 */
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

  /**
   * Wrapped once per instance: a wrapper made anew at each render would not know of a send already
   * under way.
   */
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

/**
 * Leaves `Test` beneath the form, so a close too many would show in the stack. A page may be
 * listed there under another name than it was pushed by: `UserFeeds` as `User`, `job` as
 * `JobsWrapper`.
 */
async function openForm(Form: ComponentType<object>) {
  await launch();
  server.reply(SAVE);
  const Root = createRouteRoot('Form', () => Form);
  host.core.screens.roots.set('Form', () => Root);
  for (const name of ['Test', 'Form']) host.open(name);
  await settle();
}

const pushed = () => hostCalls('navigator.push').map(([name]) => name);

describe.each([
  ['a class', ClassForm],
  ['a function component', FunctionForm],
])('%s', (_kind, Form) => {
  beforeEach(() => openForm(Form));

  test('sends again after a refusal, but not while it is sending or once it has left', async () => {
    const mend = server.fail(SAVE);
    await press('保存');
    mend();
    const release = server.hold(SAVE);
    // Taken while the form is open, so that the last press reaches the button of a screen that has
    // left. Two requests remain: the refused one and one for the double tap.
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
    // The write was refused, so `sends` is back at 0 and the body takes taps again.
    await press('查询');
    expect(pushed()).toEqual(['job']);
  });

  test.each([
    ['it is still closing', () => pressTwice('退出')],
    ['the system has closed it', () => (host.core.screens.back(), advance(200))],
  ])('late answers fire their events, but open and close nothing when %s', async (_case, leave) => {
    const heard = hear('userInfoChange');
    const releases = [];
    // The query goes first, because the body takes no tap once the save is under way.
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

test.each([
  ['the user is back', [['back']], ['Test', 'User']],
  ['the user taps the arrow as soon as they are back', [['back'], ['tap']], ['Test', 'User']],
  ['another page opens first', [['back'], ['open', 'job']], ['Test', 'Form', 'JobsWrapper']],
  ['the user has gone home', [['back', 2]], ['Test']],
] as const)(
  'a form that was sent beneath another page leaves that open, and goes once %s',
  async (_case, steps, left) => {
    // The event is heard at once, though the close has to wait for the page on top to go.
    const heard = hear('userInfoChange');
    await openForm(ClassForm);
    const release = server.hold(SAVE);
    await press('保存');
    host.open('BlackList');
    await settle();
    release();
    await settle();
    await advance(2000);
    expect([stack(), heard.mock.calls.length]).toEqual([['Test', 'Form', 'BlackList'], 1]);
    for (const [step, argument] of steps) {
      // Going back unmounts the top page, which sets a timer to resume the form. A tap before that
      // resumes the same waiting action instead of running its own handler, and a newly opened
      // page makes it wait again.
      if (step === 'back') host.core.screens.back(argument);
      else if (step === 'open') host.open(argument);
      else await press('退出');
      await settle();
    }
    await advance(2000);
    expect([stack(), server.requests(SAVE).length]).toEqual([left, 1]);
  },
);

test('the back key that closes a page before it has mounted leaves the one beneath as it was', async () => {
  await openForm(ClassForm);
  navigation.push('AboutUs');
  // The answer would be false either way. The request sent afterwards is the proof that the form
  // was not marked as left in place of the unmounted page.
  expect(ScreenNav.hearBackKey()).toBe(false);
  host.core.screens.back();
  await press('保存');
  expect([stack(), server.requests(SAVE).length]).toEqual([['Test', 'User'], 1]);
});

test('a form that the back key closes while it sends closes no other page, also after the host’s picker', async () => {
  await openForm(ClassForm);
  const release = server.hold(SAVE);
  await press('保存');
  void pickPictures(1);
  // Lets the time run out in which a page may still be opening; after it the back key counts for
  // the form again, which is marked as left.
  await advance(1000);
  expect(ScreenNav.hearBackKey()).toBe(false);
  host.core.screens.back();
  release();
  await settle();
  expect(stack()).toEqual(['Test']);
});

test('a form that was sent while the user swipes it away closes no other page', async () => {
  await openForm(ClassForm);
  const release = server.hold(SAVE);
  await press('保存');
  host.core.screens.swipeBack();
  release();
  await settle();
  // `User` shows that the close did run, as only its `next` opens that page; `Test` must survive
  // it.
  expect(stack()).toEqual(['Test', 'User']);
});

test('of two forms that were sent beneath another page, each opens what follows it', async () => {
  await openForm(ClassForm);
  const releases = [];
  for (const next of ['Form', 'BlackList']) {
    releases.push(server.hold(SAVE));
    // Both forms are mounted by the second turn, so -1 picks the last matching button, that of the
    // upper form.
    await press('保存', -1);
    host.open(next);
    await settle();
  }
  for (const release of releases) release();
  await settle();
  const stacks = [];
  for (let turn = 0; turn < 3; turn++) {
    host.core.screens.back();
    await advance(2000);
    stacks.push(stack());
  }
  // The upper form closes first and opens `User`, which covers the lower form in turn. That one
  // therefore acts only after the next step back.
  expect(stacks).toEqual([['Test', 'Form', 'User'], ['Test', 'User'], ['Test']]);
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
  const close = (nav: ScreenNav) => nav.close();
  const finish = (nav: ScreenNav) => nav.leave(() => navigation.finishAddFeed({}));

  // The counts are taken after two quick taps, after a plain call a second later, and after one
  // more tap. A main tab never sets `hasLeft`, hence 2, 3, 4; elsewhere only the late tap clears
  // it, hence 1, 1, 2.
  test.each([
    ['mainTab', 'close', close, [2, 3, 4]],
    ['either', 'close', close, [1, 1, 2]],
    ['stack', 'close', close, [1, 1, 2]],
    ['stack', 'finishAddFeed', finish, [1, 1, 2]],
  ] as const)(
    'in the place %s asks again to %s at a tap, a second later at the soonest',
    async (place, _call, leave, expected) => {
      await launch();
      host.followNavigation = false;
      const nav = new ScreenNav({}, place);
      const asked = () => host.calls.filter(({ method }) => /getBack|finish/.test(method)).length;
      const counts = [];
      for (const _tap of [1, 2]) nav.tap(() => leave(nav));
      counts.push(asked());
      await advance(1000);
      leave(nav);
      counts.push(asked());
      nav.tap(() => leave(nav));
      expect([...counts, asked()]).toEqual(expected);
    },
  );

  test('sends again what it has not sent yet', async () => {
    await launch();
    host.followNavigation = false;
    const nav = new ScreenNav();
    const form = jest.fn(async () => nav.close());
    const send = nav.sendAndLeave(form);
    // This close happens outside a send, so it does not set `isSpent` and the first late tap may
    // still send. The form's own close does set it, which stops the second and third.
    nav.tap(nav.close);
    for (const _time of [1, 2, 3]) {
      await advance(1000);
      await nav.tap(send);
    }
    expect(form).toHaveBeenCalledTimes(1);
  });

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
    // `close` has set `hasLeft`, so the taps run without opening anything and the picker yields an
    // empty list.
    expect([await tapAll(), opened()]).toEqual([[], 0]);
    await advance(1000);
    void tapAll();
    expect(opened()).toBe(3);
  });
});
