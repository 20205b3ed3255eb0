/*
 * Exercises Android's back key on whole pages and on single dialogs drawn over a page. The page
 * tests open routes and press through `pressKey`, which falls back to the host's own closing when
 * no listener takes the key, then compare texts and the screen stack. The tests under "over a
 * page" draw components directly and call `pressBackKey` themselves, because its boolean answer,
 * whether the key was taken, is what they check. Both rely on `BackHandler` subscriptions being
 * sent to the web handler before anything is drawn.
 */
import { act } from '@testing-library/react-native/pure';
import { BackHandler } from 'react-native';
import { AntiFloodNotice } from '@/components/dialogs/AntiFloodNotice';
import { BottomSheet } from '@/components/dialogs/BottomSheet';
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog';
import { Dialog, LogoutDialog } from '@/components/dialogs/Dialog';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { Loading } from '@/components/dialogs/Loading';
import { Overlay } from '@/components/dialogs/Overlay';
import { TimedToastView } from '@/components/dialogs/TimedToastView';
import { TipDialog } from '@/components/dialogs/TipDialog';
import { ChannelSheet } from '@/components/pay/ChannelSheet';
import { ChannelCard } from '@/components/pay/payCards';
import { TimePickerDialog } from '@/components/pickers/TimePickerDialog';
import { TabView } from '@/components/tabs/TabView';
import { CircleContentTipDialog } from '@/features/circle/page/CircleContentTipDialog';
import { NameApproveTipDialog } from '@/features/exam/detail/NameApproveTipDialog';
import { PhoneRegisteredTipDialog } from '@/features/login/phone/registeredDialogs';
import { NoticeDialog } from '@/features/manuscript/components/NoticeDialog';
import { FansShowSuccessDialog } from '@/features/publish/shows/FansShowSuccessDialog';
import { OneButtonAlert } from '@/features/ranking/hub/hubTips';
import { SalesNoticeDialog } from '@/features/sales/components/notices';
import { WithdrawMinimumDialog } from '@/features/wallet/bank/WithdrawMinimumDialog';
import { WorkVoteNumberTipDialog } from '@/features/workVote/components/WorkVoteNumberTipDialog';
import { WorkVoteTipDialog } from '@/features/workVote/components/WorkVoteTipDialog';
import webBackHandler, { pressBackKey } from '@/platform/web/BackHandler';
import {
  advance,
  host,
  hostCalls,
  launch,
  locate,
  open,
  press,
  pressAll,
  screen,
  server,
  settle,
  show,
  stack,
  texts,
  type,
} from '@sandbox/testing';
import { ScreenNav, ScreenNavContext } from './navigation/ScreenNav';

beforeEach(() => {
  const { addEventListener } = webBackHandler;
  // The subscription has to be redirected before a test mounts anything: `pressBackKey` belongs to
  // the web handler and reaches the listeners registered there.
  jest
    .spyOn(BackHandler, 'addEventListener')
    .mockImplementation(addEventListener as typeof BackHandler.addEventListener);
});

/** The host closes what is on top, unless the layer takes the key. */
async function pressKey() {
  // Listeners may set React state, so the press runs inside `act`; `settle` then lets the work it
  // started finish before a test reads the screen.
  await act(async () => {
    if (!pressBackKey()) host.core.screens.back();
  });
  await settle();
}

test.each([
  ['Questions', '考试未完成，退出将重新考试\n是否退出？'],
  ['Chapter', '学习未完成，退出将重新学习\n是否退出？'],
  ['WorkVoteUpload', '放弃修改？'],
  ['OrderPay', '确认要离开订单支付？'],
  ['CheckPayWay', '确认要离开订单支付？'],
  ['RNNameApprove', '认证拥有更多资源'],
] as const)('on %s Android’s back key asks what the arrow asks', async (route, question) => {
  await open(route, { platform: 'android' });
  // This page is given a typed description first, so that there is a change to give up when the
  // key is pressed.
  if (route === 'WorkVoteUpload') await type(/添加文字描述/, '锦鲤');
  await pressKey();
  expect([texts().includes(question), stack()]).toEqual([true, [route]]);
});

test('it turns back within a registration and a review, and ends a login that is not confirmed', async () => {
  const info = { countryCode: 86, phoneNum: '13900005678', captcha: '123456' };
  await open('AdditionalInfo', { platform: 'android', user: 'tourist', params: { info } });
  await pressKey();
  expect(texts()).toContain('注册还未完成哦，确定退出？');
  // Cancelling keeps the registration open, and the two further taps move it on. The next press
  // therefore has a step to go back to and must not ask about leaving again.
  await pressAll('取消', '爱好者', '下一步');
  await pressKey();
  expect(texts()).toContain('请选择您的性别');
  await open('WrongQuestions', { platform: 'android' });
  await pressKey();
  expect(stack()).toEqual(['WrongQuestionSheet']);
  await open('AccountUnusual', { platform: 'android' });
  await pressKey();
  expect(hostCalls('Logout.logout')).toHaveLength(1);
});

test.each([
  ['a page drawn within a form', 'GirlTattooApply', '擅长风格', '您擅长哪些风格'],
  ['the emoji panel under a post', 'PublishFeed', '打开表情', '删除'],
  ['an article’s menu', 'WebBridge', '更多', '收藏'],
  ['a sheet that otherwise only a choice closes', 'CompanyApprove', '营业凭证', '租赁合同'],
  ['a video’s comments', 'PlayVideoDetail', '评论', /^共.*条评论/],
] as const)('it closes %s, and not the screen', async (_, route, button, part) => {
  await open(route, { platform: 'android' });
  // The searched words may already stand on the page, as text or as a label, so the test compares
  // counts instead of asking for presence. The count must rise on opening, which proves that
  // something opened, and return to `before` after the key.
  const count = () => screen.queryAllByText(part).length + screen.queryAllByLabelText(part).length;
  const before = count();
  await press(button);
  expect(count()).toBeGreaterThan(before);
  await pressKey();
  expect([count(), stack()]).toEqual([before, [route]]);
});

test('it closes the regions that lie over a new address, and keeps what was typed', async () => {
  await open('MarketEditAddress', { platform: 'android', params: {} });
  await type('填写收货人的姓名', '张伟');
  await press('所在地区');
  await pressKey();
  expect([texts().includes('配送至'), stack()]).toEqual([false, ['MarketEditAddress']]);
  expect(locate('填写收货人的姓名').props.value).toBe('张伟');
  // With the regions gone, nothing on the page takes the second press, so the host closes the page
  // and the stack is empty.
  await pressKey();
  expect(stack()).toEqual([]);
});

test.each([
  ['RNShop', 'fan'],
  ['RNMine', 'owner'],
  ['StoreCouponList', 'fan'],
  ['SalesListPage', 'fan'],
  ['AttentionMessages', 'fan'],
] as const)('it closes the first visitor’s hint on %s for good, and not the page', async (route, user) => {
  // Matches the hint's button in both wordings, 知道了 and 我知道了, and nothing longer.
  const isHinted = () => screen.queryByText(/^我?知道了$/) !== null;
  await open(route, { platform: 'android', user });
  const before = isHinted();
  await pressKey();
  const after = isHinted();
  await open(route);
  // The route stands twice in the stack because the second `open` adds a screen. Had the key
  // closed the first page as well as its hint, only one would be left. The third value shows that
  // the hint does not come back on the new page.
  expect([before, after, isHinted(), stack()]).toEqual([true, false, false, [route, route]]);
});

describe('over a page', () => {
  // `out` stands for the one callback that the key should trigger, and `other` for each callback
  // that it must leave alone.
  const out = jest.fn();
  const other = jest.fn();
  const buttons = { onCancel: out, onConfirm: other };
  const pay = { cancelText: '取消', confirmText: '确认', chosen: 'wx', onChoose: other, ...buttons } as const;

  // Clears the recorded calls but keeps implementations, so the `addEventListener` redirect set by
  // the outer `beforeEach`, which runs earlier, stays in force.
  beforeEach(() => jest.clearAllMocks());

  // Each row names the control that the key should imitate and draws a component with `out` on
  // that control. The rows hold functions so that the component can be drawn anew for Android and
  // then for iOS.
  test.each([
    ['a tap beside it', () => <Overlay visible onBackdropPress={out} />],
    [
      'a tap beside it, and not its cancel button',
      () => <Dialog visible {...buttons} onCancel={other} onBackdropPress={out} />,
    ],
    ['its close mark', () => <DialogFrame visible onClose={out} />],
    ['its cancel button', () => <ConfirmDialog visible {...buttons} />],
    [
      'its cancel button, where a tap beside it is none',
      () => <WorkVoteNumberTipDialog visible time={0} custom={other} onCancel={out} />,
    ],
    ['a wheel’s cancel button', () => <TimePickerDialog visible value={0} {...buttons} />],
    ['a payment’s close mark', () => <ChannelCard onPay={other} onClose={out} />],
    ['a payment’s cancel button', () => <ChannelSheet {...pay} />],
    ['the only button of a tip', () => <TipDialog visible oneButton {...buttons} />],
    [
      'that of a contest’s tip',
      () => <WorkVoteTipDialog visible aloneButton onCancel={out} custom={other} />,
    ],
    ['that of a post that came too soon', () => <AntiFloodNotice visible onClose={out} />],
    ['that of a design’s notice', () => <NoticeDialog visible title="" buttonText="" onCancel={out} />],
    ['that of a number in use', () => <PhoneRegisteredTipDialog visible onCancel={out} />],
    ['that of a ranking’s alert', () => <OneButtonAlert visible title="" onConfirm={out} />],
    ['that of an offer’s notice', () => <SalesNoticeDialog visible onCancel={out} />],
    ['that of the smallest withdrawal', () => <WithdrawMinimumDialog visible onCancel={out} />],
    ['a tap on a success picture', () => <FansShowSuccessDialog visible onCancel={out} />],
    ['no consent to a circle’s rules', () => <CircleContentTipDialog visible know={other} onCancel={out} />],
    ['no start of a lesson', () => <NameApproveTipDialog visible onSubmit={other} onCancel={out} />],
  ])('the key is %s', async (_, draw) => {
    await show(draw(), { platform: 'android' });
    expect(pressBackKey()).toBe(true);
    // `[[]]` means that `out` was called once and with no arguments, so a handler may not count on
    // receiving an event. The empty second list means that `other` was not called.
    expect([out.mock.calls, other.mock.calls]).toEqual([[[]], []]);
    // The same component on iOS must leave the key untaken.
    await show(draw(), { platform: 'ios' });
    expect(pressBackKey()).toBe(false);
  });

  // The reverse of the table above: the key must not be taken and `out` must stay uncalled. The
  // countdown tip appears in both, since it can be cancelled at `time` 0 but not at 9.
  test.each([
    ['is hidden', () => <ConfirmDialog {...buttons} />],
    ['is away', () => <Overlay visible isAway onBackdropPress={out} />],
    ['has no harmless answer', () => <LogoutDialog visible {...buttons} />],
    ['only counts down', () => <WorkVoteNumberTipDialog visible time={9} onCancel={out} />],
  ])('the page keeps the key from what %s', async (_, draw) => {
    await show(draw(), { platform: 'android' });
    expect([pressBackKey(), out.mock.calls]).toEqual([false, []]);
  });

  test('the key is for what lies on top, and never for what a notice or a busy overlay covers', async () => {
    // The sheet's callback passes on the `isBusy` and `asks` of its own drawing, so a recorded
    // call tells which drawing it came from.
    const draw = (isBusy: boolean, asks: boolean, hasToast = false) =>
      show(
        <>
          <BottomSheet visible onBackdropPress={() => other(isBusy, asks)} />
          <ConfirmDialog visible={asks} onCancel={out} />
          <Loading visible={isBusy} />
          {hasToast && <TimedToastView time={1000} />}
        </>,
      );
    await launch({ platform: 'android' });
    await draw(false, true);
    // The toast is added in a second drawing and so mounts after the dialog, yet the dialog below
    // it must still get the key.
    await draw(false, true, true);
    expect([pressBackKey(), out.mock.calls.length, other.mock.calls]).toEqual([true, 1, []]);
    await draw(true, true);
    // A busy overlay gives the key to nobody: the dialog under it stays at one call and the sheet
    // at none.
    expect([pressBackKey(), out.mock.calls.length, other.mock.calls]).toEqual([false, 1, []]);
    await draw(false, false);
    // With the dialog and the busy overlay gone, the sheet gets the key. `[false, false]` shows
    // that its latest callback ran, where one kept from an earlier drawing would have recorded
    // `true` for `asks`.
    expect([pressBackKey(), out.mock.calls.length, other.mock.calls]).toEqual([true, 1, [[false, false]]]);
  });

  test('a menu that stays open in another tab keeps the key from nobody', async () => {
    const tabs = [
      { title: '一', scene: <Overlay visible onBackdropPress={out} /> },
      { title: '二', scene: null },
    ];
    await launch({ platform: 'android' });
    const taken = [];
    // The overlay is `visible` throughout and only the tab changes. It must give up the key while
    // its tab is behind and take it again on return, without being reopened.
    for (const index of [0, 1, 0]) {
      await show(<TabView tabs={tabs} index={index} />);
      taken.push(pressBackKey());
    }
    expect(taken).toEqual([true, false, true]);
  });

  test('nor does one in another main tab, once the user has tapped in this one', async () => {
    const [behind, front] = [new ScreenNav({}, 'mainTab'), new ScreenNav({}, 'mainTab')];
    for (const nav of [behind, front]) nav.setMounted(true);
    await launch({ platform: 'android' });
    await show(
      <ScreenNavContext value={behind}>
        <Overlay visible onBackdropPress={out} />
      </ScreenNavContext>,
    );
    // The overlay belongs to `behind`. A press made within a tap in `front` must pass it by, and
    // one made within a tap in `behind` must reach it, hence false and then true.
    const taken = [front, behind].map((nav) => nav.tap(() => pressBackKey()));
    // Unmounts both before the expectation, so that a failure there cannot leave them mounted for
    // later tests.
    for (const nav of [behind, front]) nav.setMounted(false);
    expect(taken).toEqual([false, true]);
  });
});

test('two quick presses close the page above an exam, and then ask; a third takes the question back', async () => {
  await open('Questions', { platform: 'android' });
  await open('AnswerSheet');
  await pressKey();
  await pressKey();
  const asked = '考试未完成，退出将重新考试\n是否退出？';
  expect([texts().includes(asked), stack()]).toEqual([true, ['Questions']]);
  // The question is now on top, so this press only dismisses it. The exam stays open, as it would
  // after declining to leave.
  await pressKey();
  expect([texts().includes(asked), stack()]).toEqual([false, ['Questions']]);
});

test('a page that is closing no longer takes the key, nor does the question that it closes on', async () => {
  await open('MyCollection', { platform: 'android' });
  await open('Questions');
  await pressKey();
  await press('确定');
  // Calls `pressBackKey` directly, since `pressKey` would hide the answer by falling back to the
  // host. False means that neither the closing page nor its confirmed question still holds the
  // key.
  expect(pressBackKey()).toBe(false);
});

// Four screens are open when the held reply arrives. One press closes `job`, and then the second
// press and the form's own delayed close both aim at `GenderSetting`. It must go once, which
// leaves two screens; a double close would take `BlackList` as well. The last 2000 ms give a late
// close time to show itself.
test('a form that waits to close goes once, whenever the key is pressed', async () => {
  await open('MyCollection', { platform: 'android' });
  for (const route of ['BlackList', 'GenderSetting'] as const) await open(route);
  const release = server.hold('POST /new/users/info');
  await press('保存');
  await open('job');
  release();
  await settle();
  await pressKey();
  await advance(250);
  await pressKey();
  await advance(2000);
  expect(stack()).toEqual(['MyCollection', 'BlackList']);
});
