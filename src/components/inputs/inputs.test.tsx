/*
 * Mounts the inputs and plays both sides of them: the host, by emitting reports or typing, and the
 * user, by pressing buttons. The checks then look at what the handlers got, what the host view was
 * told and what the field shows. `settle` and `advance` let pending updates and timers run before
 * a result is read.
 */
import { createRef } from 'react';
import { RCTChatInputView } from '@/app/host/views';
import { advance, host, press, screen, settle, show, toasts, type } from '@sandbox/testing';
import { BottomInputAlert } from './BottomInputAlert';
import { CommentBar } from './CommentBar';
import { HostTextInput } from './HostTextInput';

describe('HostTextInput', () => {
  const hostView = () => screen.UNSAFE_getByType(RCTChatInputView).props;

  // The last `##` parts the text from the height, so '尾###72' gives '尾#' and 72. A fraction is
  // dropped, and without a height the 60 from the props stays.
  it.each([
    ['abc##88', 'abc', 88],
    ['a##b##88.5', 'a##b', 88],
    ['尾###72', '尾#', 72],
    ['##40', '', 40],
    ['abc##', 'abc', 60],
    ['abc', 'abc', 60],
  ])('reads the report "%s"', async (report, text, height) => {
    const onChangeText = jest.fn();
    await show(<HostTextInput grows height={60} placeholder="说点什么" onChangeText={onChangeText} />);
    host.emit('ChatInputContentChange', report);
    await settle();

    expect(onChangeText.mock.calls).toEqual([[text]]);
    expect(hostView().contentStyle).toEqual({ height });
  });

  it('leaves a report to the input mounted last, also one that comes as that goes', async () => {
    const heard: string[] = [];
    // The key keeps the first input mounted while the second comes and goes.
    const input = (name: string) => (
      <HostTextInput
        key={name}
        height={42}
        placeholder={name}
        onChangeText={(text) => heard.push(name + text)}
      />
    );
    const report = async (text: string) => {
      host.emit('ChatInputContentChange', `${text}##42`);
      await settle();
    };
    await show(<>{[input('动态')]}</>);
    await show(<>{[input('动态'), input('评论')]}</>);
    await report('1');
    // The removed input's mark stays for another 100 ms and is still the latest, so report '2'
    // reaches nobody. Once the time has passed, '3' goes to the input beneath.
    await show(<>{[input('动态')]}</>);
    await report('2');
    await advance(100);
    await report('3');
    expect(heard).toEqual(['评论1', '动态3']);
  });

  it.each(['ios', 'android'] as const)('hands a publish form the text as typed on %s', async (platform) => {
    const onChangeText = jest.fn();
    await show(<HostTextInput publish height={140} placeholder="想法" onChangeText={onChangeText} />, {
      platform,
    });
    // Split at `##`, a bare Android report of this text would come out as '第' alone.
    await type('想法', '第##1');
    expect(onChangeText).toHaveBeenLastCalledWith('第##1');
  });

  it('counts repeated keyboard orders', async () => {
    const input = createRef<HostTextInput>();
    await show(
      <HostTextInput ref={input} autoFocus height={42} placeholder="想法" onChangeText={jest.fn()} />,
    );
    // The second order leaves both flags as they were; only `keepChange`, going from 1 to 2, tells
    // the host of it.
    for (const _time of [1, 2]) input.current?.hideKeyboard();
    await settle();
    expect(hostView().data).toMatchObject({ showKeyboard: false, hideKeyboard: true, keepChange: 2 });
  });
});

it('CommentBar sends a reply and then starts afresh', async () => {
  const sent = jest.fn();
  class Bar extends CommentBar {
    override async _comment() {
      sent(this.state.content);
      this._submitSucc();
    }
  }
  const bar = createRef<Bar>();
  await show(<Bar ref={bar} />);
  bar.current?.setReplyName('阿墨');
  // Nothing is typed yet, so this press brings the error toast and `_comment` isn't called.
  await press('发送');
  await type('回复 阿墨', '同意');
  await press('发送');

  expect(toasts()).toEqual(['请输入内容！', '发布成功！']);
  expect(sent.mock.calls).toEqual([['同意']]);
  // The usual placeholder shows that the reply name has gone along with the text.
  expect(screen.getByPlaceholderText('写下你的评论...')).toHaveDisplayValue('');
});

it("BottomInputAlert keeps its owner's record between showings, but not the text", async () => {
  const sheet = createRef<BottomInputAlert<{ replyTo: string }>>();
  const handlers = { sendAction: jest.fn(), closeAlert: jest.fn() };
  const draw = (visible: boolean) => show(<BottomInputAlert ref={sheet} visible={visible} {...handlers} />);
  await draw(false);
  // Set while the sheet is hidden, and expected to be there when it shows.
  sheet.current?.setData('请填写', { replyTo: 'c1' });
  await draw(true);
  await type('请填写', '墨痕刺青');
  await press('发送');
  await draw(false);
  await draw(true);
  // The text didn't outlast the hiding, so this press adds no second call to `sendAction`.
  await press('发送');

  expect(handlers.sendAction.mock.calls).toEqual([['墨痕刺青', { replyTo: 'c1' }]]);
  expect(screen.getByPlaceholderText('请填写')).toHaveDisplayValue('');
  // Sending alone doesn't ask the owner to close the sheet; the close button does.
  expect(handlers.closeAlert).not.toHaveBeenCalled();
  await press('关闭弹窗');
  expect(handlers.closeAlert).toHaveBeenCalled();
});
