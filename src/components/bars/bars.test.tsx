/*
 * Checks the navigation and search bars from the outside: each test draws a bar, presses or types
 * by label, then reads the texts, toasts, handler calls and recorded host calls. The first table
 * covers the ways of leaving a screen, the next test the row of right-hand buttons, and the two
 * groups after it how search fields refill and submit.
 */
import { host, hostCalls, press, screen, settle, show, texts, toasts, type } from '@sandbox/testing';
import { BlackCommonNavBar } from './BlackCommonNavBar';
import { CommonNavBar } from './CommonNavBar';
import { CommonWithoutBottomLineNavBar } from './CommonWithoutBottomLineNavBar';
import { ConfirmNavBar } from './ConfirmNavBar';
import { NewSearchBar } from './NewSearchBar';
import { SearchBar, SearchBarBgBlack, SearchBarBgBlack2 } from './SearchBar';

const FIELD = '搜索内容';
const fieldText = () => screen.getByLabelText(FIELD).props.value;

type Handler = () => void;

it.each<[name: string, bar: (own: Handler) => React.ReactElement, target: string, goesBack: boolean]>([
  ['the default arrow', () => <CommonNavBar back />, '返回', true],
  ['onBack', (own) => <CommonNavBar back onBack={own} />, '返回', false],
  [
    'the new style, whatever onBack says',
    (own) => <CommonNavBar back backType="new" backString="关闭" onBack={own} />,
    '关闭',
    true,
  ],
  ['the dark bar', (own) => <BlackCommonNavBar back {...{ onBack: own }} />, '返回', true],
  ['onClickLeft', (own) => <CommonWithoutBottomLineNavBar back onClickLeft={own} />, '返回', false],
  ['cancelling a form', (own) => <ConfirmNavBar onConfirmPress={own} />, '取消', true],
  ['the goBack of a search bar', (own) => <NewSearchBar goBack={own} />, '返回', false],
])('leaves by %s', async (_, bar, target, goesBack) => {
  // Leaving goes one of two ways: the host is asked to go back, or the bar's own handler runs. A
  // row therefore fails both when the wrong way is taken and when the two happen together.
  const own = jest.fn();
  await show(bar(own));
  await press(target);
  expect(hostCalls('navigator.getBack')).toEqual(goesBack ? [[true]] : []);
  expect(own).toHaveBeenCalledTimes(goesBack ? 0 : 1);
});

it('orders the right buttons, and names the action of one without a handler', async () => {
  const onManager = jest.fn();
  await show(
    <CommonNavBar signUp issue manager downText="完成" onManager={onManager} save="1/9 保存" share />,
  );
  // The properties above are written in another order than these texts, which shows that the order
  // comes from the bar. `downText` stands here in place of the default text of `manager`.
  expect(texts()).toEqual(['分享', '1/9 保存', '完成', '发布', '我的报名']);
  // 分享 has no handler and falls back to its toast, 完成 runs `onManager`, and 我的报名 has neither, so
  // it adds nothing to the toasts.
  for (const label of ['分享', '完成', '我的报名']) await press(label);
  expect(toasts()).toEqual(['开始分享!']);
  expect(onManager).toHaveBeenCalledTimes(1);
});

describe('NewSearchBar', () => {
  it('keeps what is being typed until the screen sends another word', async () => {
    await show(<NewSearchBar value="锦鲤" />);
    await type(FIELD, '牡丹');
    await show(<NewSearchBar value="锦鲤" placeholder="搜一搜" />);
    expect(fieldText()).toBe('牡丹');

    // The event carries the same word as the unchanged `value`, yet it must replace what was
    // typed.
    host.fire('searchTabTap', { searchWord: '锦鲤' });
    await settle();
    expect(fieldText()).toBe('锦鲤');

    await show(<NewSearchBar />);
    expect(fieldText()).toBe('');
  });

  it('submits only a field that holds something', async () => {
    const onSubmit = jest.fn();
    await show(<NewSearchBar onSubmit={onSubmit} />);
    // The field is still empty here, so this press must leave no trace in the calls checked below.
    await press('搜索');
    await type(FIELD, '牡丹');
    await press('搜索');
    expect(onSubmit.mock.calls).toEqual([['牡丹']]);
  });
});

describe('the older search bars', () => {
  it.each([
    [SearchBar, []],
    [SearchBarBgBlack, [[undefined], ['']]],
    [SearchBarBgBlack2, [[undefined], [undefined]]],
  ])('treat an untouched field each in its own way (%#)', async (Bar, calls) => {
    // The second press shows what the first left behind. `SearchBarBgBlack` submits undefined and
    // settles its text to '', so '' follows; `SearchBarBgBlack2` stays at undefined; `SearchBar`
    // stops at the empty text both times.
    const onSubmit = jest.fn();
    // `SearchBar` has its 搜索 button on Android only; on iOS 取消 takes its place.
    await show(<Bar onSubmit={onSubmit} />, { platform: 'android' });
    await press('搜索');
    await press('搜索');
    expect(onSubmit.mock.calls).toEqual(calls);
  });

  it("show the screen's word from its second drawing on", async () => {
    await show(<SearchBarBgBlack2 value="阿杰" />);
    expect(fieldText()).toBe('');
    // The values are equal, but the new drawing brings a new props object, and that is what makes
    // the field take over the earlier `value`.
    await show(<SearchBarBgBlack2 value="阿杰" />);
    expect(fieldText()).toBe('阿杰');
  });
});
