import { getStringAsync, setStringAsync } from 'expo-clipboard';
import { createRef } from 'react';
import { DeviceEventEmitter, Keyboard } from 'react-native';
import { advance, hostCalls, press, pushes, settle, show, texts, toasts } from '@sandbox/testing';
import { NameApproveDialog } from '../approval/NameApproveDialog';
import { ContactDialog } from '../contact/ContactDialog';
import { CopyWeixinDialog } from '../contact/CopyWeixinDialog';
import { KeFuDialog } from '../contact/KeFuDialog';
import { Text } from '../widgets/Text';
import { BottomSheet } from './BottomSheet';
import { ChoiceListDialog } from './ChoiceListDialog';
import { TimedToastView } from './TimedToastView';
import { CloseTipDialog, TipDialog, WxInputTipDialog } from './TipDialog';
import { Toast } from './Toast';

describe('tip dialogs', () => {
  const tip = {
    visible: true,
    title: '微信号',
    content: 'ink88',
    contentText: <Text>还剩3次</Text>,
    rightTitle: '复制',
  };

  it.each([
    [TipDialog, {}, ['微信号', 'ink88', '还剩3次', '取消', '复制'], 'confirm'],
    [TipDialog, { finish1: '明天再试' }, ['微信号', '明天再试', '确定'], 'cancel'],
    [CloseTipDialog, { content: '', finish1: '明天再试' }, ['微信号', '确定'], 'cancel'],
    [
      CloseTipDialog,
      { content2: '二', finish2: '完', oneButton: true },
      ['微信号', 'ink88', '完', '还剩3次', '确定'],
      'cancel',
    ],
    [WxInputTipDialog, {}, ['微信号', 'ink88', '复制', '还剩3次'], 'confirm'],
  ])('lay out their lines and buttons (%#)', async (Tip, props, lines, answer) => {
    const answers: string[] = [];
    await show(
      <Tip
        {...tip}
        {...props}
        onCancel={() => answers.push('cancel')}
        onConfirm={() => answers.push('confirm')}
      />,
    );
    expect(texts()).toEqual(lines);
    await press(/^(复制|确定)$/);
    expect(answers).toEqual([answer]);
  });
});

it('a sheet puts the keyboard away each time it opens, and only then', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const calls = [];
  for (const visible of [false, true, true, false, true]) {
    await show(<BottomSheet visible={visible} />);
    calls.push(dismiss.mock.calls.length);
  }
  expect(calls).toEqual([0, 1, 1, 1, 2]);
});

it('reports a choice, and cancels at a tap anywhere else', async () => {
  const [onPress, onCancel] = [jest.fn(), jest.fn()];
  const itemArray = [{ text: '删除店员', id: 3, type: 'change' }];
  await show(
    <ChoiceListDialog visible title="修改身份" itemArray={itemArray} onPress={onPress} onCancel={onCancel} />,
  );
  for (const target of ['删除店员', '修改身份', '取消', '关闭弹窗']) await press(target);
  expect(onPress.mock.calls).toEqual([['删除店员', 3, 'change']]);
  expect(onCancel).toHaveBeenCalledTimes(3);
});

it.each([
  [undefined, ['认证后才能发布', '取消', '立即认证']],
  [{ annual: 1 }, ['您的实名认证已过期\n专属特权已关闭，请及时年审', '取消', '立即年审']],
])('asks for the real-name approval with the yearly review at %j', async (annual, lines) => {
  await show(<NameApproveDialog visible title="认证后才能发布" />, { userInfo: { annual } });
  expect(texts()).toEqual(lines);
  await press('取消');
  await press(/^立即/);
  expect(pushes()).toMatchObject([{ name: 'NameApprove' }]);
});

describe('WeChat ids', () => {
  it("copies customer service's id and closes", async () => {
    const onCancel = jest.fn();
    await show(<KeFuDialog visible keFuNum="kefu01" onCancel={onCancel} />);
    await press('复制微信');
    expect(await getStringAsync()).toBe('kefu01');
    expect(toasts()).toEqual(['复制成功！']);
    expect(onCancel).toHaveBeenCalledTimes(1);
  });

  it('copies the first id it was given, starts over when shown again, then opens WeChat', async () => {
    const dialog = createRef<CopyWeixinDialog>();
    await show(<CopyWeixinDialog ref={dialog} wxNum="first" />);
    await show(<CopyWeixinDialog ref={dialog} wxNum="second" />);
    for (const ending of ['取消', '已复制，打开微信']) {
      expect(hostCalls('NativeUtils.openWeixin')).toEqual([]);
      dialog.current?.show();
      await settle();
      await press('复制微信');
      await press(ending);
    }
    expect(await getStringAsync()).toBe('first');
    expect(hostCalls('NativeUtils.openWeixin')).toHaveLength(1);
    expect(texts()).not.toContain('取消');
  });
});

describe('ContactDialog', () => {
  const dialog = createRef<ContactDialog>();

  async function toggle(wxNum = 'ink88') {
    dialog.current?.setData(wxNum, '13800138000');
    dialog.current?.toggle();
    await settle();
  }

  it('dials at once on iOS', async () => {
    await show(<ContactDialog ref={dialog} />, { platform: 'ios' });
    await toggle();
    await press('拨打');
    expect(hostCalls('NativeUtils.callWithPhoneNumber')).toEqual([['13800138000']]);
    expect(texts()).not.toContain('联系方式');
  });

  it('leaves the clipboard alone when there is no WeChat id', async () => {
    await show(<ContactDialog ref={dialog} />);
    await setStringAsync('held');
    await toggle('');
    await press('复制');
    expect(toasts()).toEqual(['对方未留下微信']);
    expect(await getStringAsync()).toBe('held');
  });

  it('asks before dialling on Android, and opens afresh after a refusal', async () => {
    await show(<ContactDialog ref={dialog} />, { platform: 'android' });
    await toggle();
    for (const target of ['复制', '拨打', '取消']) await press(target);
    expect(texts()).toEqual([]);

    await toggle();
    for (const target of ['复制', '拨打', '呼叫']) await press(target);
    expect(await getStringAsync()).toBe('ink88');
    expect(hostCalls('NativeUtils.callWithPhoneNumber')).toEqual([['13800138000']]);
  });
});

describe('TimedToastView', () => {
  const onDismiss = jest.fn();
  const showToast = () => show(<TimedToastView message="已验证" time={1000} onDismiss={onDismiss} />);

  beforeEach(() => onDismiss.mockClear());

  it.each([
    ['left alone', undefined, 1180],
    ['drawn again', 500, 1100],
  ])('asks to be removed in time when %s', async (_, redrawAt, wait) => {
    await showToast();
    if (redrawAt) await advance(redrawAt).then(showToast);
    await advance(wait - 1);
    expect(onDismiss).not.toHaveBeenCalled();
    await advance(1);
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });

  it('never calls back once removed', async () => {
    await showToast();
    await advance(1150);
    await show(<Text>别的</Text>);
    await advance(1000);
    expect(onDismiss).not.toHaveBeenCalled();
  });
});

it('shows a device toast for a second from the latest event', async () => {
  await show(<Toast />);
  for (const text of ['一', '二']) {
    DeviceEventEmitter.emit('toast', { text });
    await settle();
    await advance(900);
    expect(texts()).toEqual([text]);
  }
  await advance(100);
  expect(texts()).toEqual([]);
});
