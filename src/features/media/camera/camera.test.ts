/*
 * Drives both camera screens through their visible labels, with a fake camera that delivers its
 * capture a little after the button is released. The cases centre on that delay: what is sent when
 * 保存 is tapped before, between or after deliveries. Others cover the recording limit, the album on
 * each platform and a refused permission. Results are read from the spied event bus, the recorded
 * host calls and the screen stack.
 */
import { useCameraPermissions } from 'expo-camera';
import { EventBus } from '@/app/eventBus';
import {
  advance,
  fireEvent,
  host,
  hostCalls,
  launch,
  open,
  press,
  screen,
  settle,
  stack,
  texts,
} from '@sandbox/testing';

/**
 * Advancing the clock by this much after a release is enough for the fake camera's capture to
 * arrive.
 */
const DELIVERY_MS = 100;

const fire = jest.spyOn(EventBus, 'fire');
// The spy is shared by all tests here, so its calls are cleared to keep the "not called" checks
// honest.
beforeEach(() => fire.mockClear());

/**
 * Press-in and press-out are sent apart, so that a test can let time pass while the button is
 * held.
 */
async function touch(label: string, event: 'pressIn' | 'pressOut') {
  fireEvent(screen.getByLabelText(label), event);
  await settle();
}

async function shoot(label: string) {
  await touch(label, 'pressIn');
  await touch(label, 'pressOut');
}

test('a recording stops by itself after five seconds, and can be confirmed once it has arrived', async () => {
  await open('CameraVideo', { params: {} });
  expect(texts()).not.toContain('相册');
  await touch('录制', 'pressIn');
  await advance(4950);
  expect(screen.getByLabelText('录制进度')).toBeTruthy();

  await advance(50);
  expect(screen.queryByLabelText('录制进度')).toBeNull();
  await press('保存');
  // The recording has stopped but is not delivered yet, so the tap on 保存 finds nothing to confirm.
  expect(fire).not.toHaveBeenCalled();

  await advance(DELIVERY_MS);
  await press('保存');
  expect(fire).toHaveBeenCalledWith('cameraVideo', { path: '/capture-1' });
  expect(hostCalls('PhotoLibrary.save')).toEqual([['/capture-1', 'video']]);
  expect(stack()).toEqual([]);
});

test("an earlier recording's timer does not cut the next one short", async () => {
  await open('CameraVideo');
  await shoot('录制');
  await advance(3000);
  // The first recording's timer would be due at 5000 ms. The second starts at 3000 and is checked
  // at 6000, when it is itself 3000 ms old and must still be running.
  await press('重拍');
  await touch('录制', 'pressIn');
  await advance(3000);
  expect(screen.getByLabelText('录制进度')).toBeTruthy();
});

// With no wait the second photo is still on its way and the first is still held, so "/capture-1"
// goes out; after the delivery time "/capture-2" has replaced it.
test.each([
  [0, '/capture-1'],
  [DELIVERY_MS, '/capture-2'],
])('%d ms after a retake the latest photo that has arrived is sent, once', async (wait, path) => {
  await open('CameraPhoto');
  // Keeps the screen up after it asks to close, so that the second tap on 保存 reaches a button and
  // shows that it fires nothing.
  host.followNavigation = false;
  await shoot('拍照');
  await advance(DELIVERY_MS);
  await press('重拍');
  await shoot('拍照');
  await advance(wait);
  await press('保存');
  await press('保存');
  expect(fire.mock.calls).toEqual([['imagePicker', [path]]]);
  expect(hostCalls('navigator.getBackTime')[0]).toEqual([2, true]);
});

// The host answers with paths joined by a separator that differs by platform: "#" on iOS and "##"
// on Android, where a single "#" stays part of the path.
test.each([
  ['ios', 'SelectImages.select', [2, false, true], '/a#/b', [{ uri: '/a' }, { uri: '/b' }]],
  ['android', 'SelectImages.selectVideo', [2], '/a#1##', [{ path: '/a#1', uri: '/a#1' }]],
] as const)(
  'the album on %s: a cancelled pick stays, a pick is fired',
  async (platform, method, args, answer, picks) => {
    await launch({ platform });
    await open('CameraVideo', { params: { right: true, max: 2 } });
    // An empty answer stands for a cancelled pick.
    host.answer(method, '');
    await press('相册');
    expect(fire).not.toHaveBeenCalled();
    expect(stack()).toEqual(['CameraVideo']);

    host.answer(method, answer);
    await press('相册');
    expect(hostCalls(method)).toEqual([args, args]);
    expect(fire).toHaveBeenCalledWith('cameraVideo', picks);
    expect(stack()).toEqual([]);
  },
);

test('the album opens once, however often it is tapped meanwhile', async () => {
  await open('CameraVideo');
  // A promise that does not settle keeps the first pick pending during the second tap.
  host.answer('SelectImages.select', () => new Promise(() => {}));
  await press('相册');
  await press('相册');
  expect(hostCalls('SelectImages.select')).toHaveLength(1);
});

test('Android shows what the camera is for while the system asks', async () => {
  const permission = jest.mocked<(options?: object) => unknown>(useCameraPermissions);
  // The hook is called with options in one place and without in another. Null for the first means
  // that the answer is not known yet, which brings up the explanation.
  await permission.withImplementation(
    (options) => [options ? null : { granted: false }],
    async () => {
      await launch({ platform: 'android' });
      await open('CameraPhoto');
      expect(texts()).toEqual(['请求相机权限', '用于拍摄照片和视频，以及扫描优惠券码']);
    },
  );
});

test('without the permission nothing is captured, and the way back stays', async () => {
  const permission = jest.mocked<() => unknown>(useCameraPermissions);
  await permission.withImplementation(
    () => [{ granted: false }],
    async () => {
      await open('CameraPhoto');
      expect(texts()).toContain('请求相机权限');
      await shoot('拍照');
      await advance(DELIVERY_MS);
      // No capture was delivered, so this tap must do nothing and 返回 must still work.
      await press('保存');
      await press('返回');
    },
  );
  expect(fire).not.toHaveBeenCalled();
  expect(stack()).toEqual([]);
});
