/*
 * Checks the host wrappers against the sandbox host, which records the calls it receives and gives
 * the answers set with `host.answer`. Most tests are tables that run one wrapper call per row.
 * They compare either the calls that reached the host, gathered by `callsOn`, or the value that
 * came back to the caller.
 */
import { host, hostCalls, launch } from '@sandbox/testing';
import { AdNavigator } from './AdNavigator';
import { iosModuleName } from './hostModule';
import { showImageViewer } from './ImagePreview';
import { JSActivity } from './JSActivity';
import { Logout } from './Logout';
import { ModelUtils } from './ModelUtils';
import { NativeDialog } from './NativeDialog';
import { NativeUtils } from './NativeUtils';
import { Pay } from './Pay';
import { pickCroppedPicture, pickPictures } from './pickedPaths';
import { ReVoravaduz } from './ReVoravaduz';
import { sales } from './sales';
import { SelectImages } from './SelectImages';
import { UMSocial } from './UMSocial';

/**
 * A native method can fail in two ways: by a rejected promise, as here, or by throwing before it
 * returns one, as in `throwAtOnce`. The wrappers have to cope with both.
 */
const fail = () => Promise.reject(new Error('native failure'));
const throwAtOnce = () => {
  throw new Error('native failure');
};

/** The host calls that `act` makes, as "method(arguments)". No sheet opens, so none of them waits for the user. */
async function callsOn(platform: 'ios' | 'android', act: () => unknown) {
  await launch({ platform });
  host.followNavigation = false;
  // Drops what was recorded up to here, so that only the calls of `act` are compared.
  host.calls = [];
  // Not awaited, so a call counts only if it reaches the host before `act` returns. The async
  // methods of `sales` qualify, as they run at once up to their first await.
  act();
  // The slice cuts the array's brackets: `select` with [3, false, false] reads
  // "select(3,false,false)". Without any call the result is the empty text.
  return host.calls.map(({ method, args }) => `${method}(${JSON.stringify(args).slice(1, -1)})`).join();
}

test('modules are found under their iOS names', () => {
  // One name for each case: replaced by the table, given the suffix, kept bare by the table, and
  // replaced although it already ends in "Module".
  const names = ['sales', 'Pay', 'NativeUserAgreemen', 'EventBusModule'] as const;
  expect(names.map(iosModuleName)).toEqual([
    'SalesModule',
    'PayModule',
    'NativeUserAgreemen',
    'ReactEventBusModule',
  ]);
});

// An empty text means that the wrapper must not call the host on that platform.
test.each<[act: () => unknown, ios: string, android: string]>([
  [() => sales.getCityByLocationNew(), 'getCityByLocationNew()', 'getCityByLocation()'],
  [() => sales.isOpenLocationPermission(), '', 'isOpenLocationPermission()'],
  [() => sales.isOpenLocationPermissionNew(), 'isOpenLocationPermission()', 'isOpenLocationPermission()'],
  [() => SelectImages.select(3), 'select(3,false,false)', 'select(3)'],
  [() => SelectImages.selectVideoNew(1), 'selectNew(1,false)', 'select(1)'],
  [() => ModelUtils.decrypt('YQ=='), '', 'decrypt("YQ==")'],
  [() => ModelUtils.startAppSettingDetail(), '', 'startAppSettingDetail()'],
  [() => ReVoravaduz.verifyPhoneSuccess(), '', 'verifyPhoneSuccess()'],
  [() => NativeUtils.updateStatusBar(), '', 'updateStatusBar("#fafafa")'],
  [() => NativeUtils.transparencyBar(), '', 'transparencyBar()'],
  [() => NativeUtils.requestIDFA(), 'requestIDFA()', ''],
  [() => NativeUtils.setInitPush(), 'setInitPush()', ''],
  [() => NativeUtils.juvenilesTip(), 'juvenilesTip()', ''],
])('each platform gets its own call (%#)', async (act, ios, android) => {
  // The platforms run one after the other, since both launches use the same `host`.
  expect([await callsOn('ios', act), await callsOn('android', act)]).toEqual([ios, android]);
});

// The `as never` casts pass values of the wrong type on purpose: the number 138 has to arrive as
// the text "138", and the text '2' as the number 2. An undefined field has to arrive as null,
// where plain `JSON.stringify` would leave it out.
test.each<[call: string, act: () => unknown]>([
  ['preview(["a"],0,false,false)', () => showImageViewer({ imageUrls: ['a'], index: 0 })],
  ['go("1","setting",{})', () => JSActivity.go('1', 'setting')],
  ['selectAndCrop(1,true)', () => SelectImages.selectAndCrop(1)],
  ['toPayClient("{\\"id\\":1,\\"paid\\":null}")', () => Pay.toPayClient({ id: 1, paid: undefined })],
  ['reactNotice("n","[1]")', () => ReVoravaduz.reactNotice('n', [1])],
  ['toGDTAd()', () => AdNavigator.toAdSplash(2)],
  ['call("138")', () => ReVoravaduz.call(138 as never)],
  ['callWithPhoneNumber("138")', () => NativeUtils.callWithPhoneNumber(138 as never)],
  ['loadRewardVideoAd("7",2,200)', () => AdNavigator.loadRewardVideoAd(7 as never, '2' as never, 200)],
  ['playRewardVideoAd("7",2,200)', () => AdNavigator.playRewardVideoAd(7 as never, '2' as never, 200)],
  ['', () => AdNavigator.toAdSplash(3)],
])('defaults, JSON text and the declared types reach the host: %s', async (call, act) => {
  expect(await callsOn('ios', act)).toBe(call);
});

test.each([
  ['ios', ['1', false, 0, 1]],
  ['android', [0, true, true, false]],
] as const)('%s has its own fixed answers', async (platform, answers) => {
  await launch({ platform });
  // These answers differ from some expected ones, which shows where the host isn't believed: iOS
  // still reports '1' for the permission, and Android still reports WeChat as installed. Android's
  // 0 and iOS's numeric 0 do follow the host.
  host.answer('sales.isOpenLocationPermission', 0);
  host.answer('UMSocial.isWechatInstall', '0');
  const asked = [
    sales.isOpenLocationPermission(),
    ModelUtils.isAllScreenDevice(),
    UMSocial.isWechatInstall(),
    UMSocial.isAppleLogin(),
  ];
  expect(await Promise.all(asked)).toEqual(answers);
});

// Each row names the host method, how it fails, the wrapper call and the value the caller gets
// instead. The last row goes through `pickPictures`, where a failed pick counts as an empty one.
test.each<[method: string, failure: () => unknown, ask: () => unknown, answer: unknown]>([
  ['SelectImages.requestQiNiuServer', fail, () => SelectImages.requestQiNiuServer('a'), '-1'],
  ['Pay.toPayClient', fail, () => Pay.toPayClient({}), '-1'],
  ['ReVoravaduz.showHomeAd', fail, () => ReVoravaduz.showHomeAd({}), '0'],
  ['ReVoravaduz.getAppListStr', throwAtOnce, () => ReVoravaduz.getAPPListStr(), ''],
  ['NativeDialog.showNameApprove', throwAtOnce, () => NativeDialog.showNameApprove(), undefined],
  ['SelectImages.select', fail, () => pickPictures(9), []],
])('a failure of %s becomes a fixed answer', async (method, failure, ask, answer) => {
  host.answer(method, failure);
  expect(await ask()).toEqual(answer);
  // Shows that the host was really asked, and that the failure led to no second attempt.
  expect(hostCalls(method)).toHaveLength(1);
});

test('other failures reach the caller', async () => {
  host.answer('NativeUtils.getDeviceId', throwAtOnce);
  // The native method throws at once, yet the caller has to get a rejected promise, not an
  // exception.
  await expect(NativeUtils.getDeviceId()).rejects.toThrow('native failure');
});

test('iOS encrypts when its host can, and a host without the optional parts breaks nothing', async () => {
  await launch({ platform: 'ios' });
  expect(JSON.parse(await ModelUtils.encrypt('密码'))).toEqual({ encryptedData: '5a+G56CB', key: 'sandbox' });

  // Stands for both kinds of absence: the Logout module is missing altogether, while other modules
  // exist without any methods. The lookup receives the iOS name, hence "LogoutModule".
  host.embedder.getModule = (name) => (name === 'LogoutModule' ? undefined : {});
  expect(await ModelUtils.encrypt('密码')).toBe('');
  expect(() => [Logout.logout(), ReVoravaduz.attentionUser()]).not.toThrow();
});

// Paths are split at "#" on iOS but at "##" on Android, so "/a#1.jpg" stays whole there and the
// trailing "##" adds no empty path. A cropped answer is split at "##" on both, which is why iOS
// gives back "/a.jpg#/b.jpg" as one path.
test.each([
  ['ios', '/a.jpg#/b.jpg', ['/a.jpg', '/b.jpg'], '/a.jpg#/b.jpg'],
  ['android', '/a#1.jpg##/b.jpg##', ['/a#1.jpg', '/b.jpg'], '/a#1.jpg'],
  ['ios', '', [], undefined],
  ['android', null, [], undefined],
] as const)('on %s the pick %j is read as %j, or cropped as %j', async (platform, answer, paths, cropped) => {
  await launch({ platform });
  host.answer('SelectImages.select', answer);
  host.answer('SelectImages.selectAndCrop', answer);
  expect([await pickPictures(9), await pickCroppedPicture()]).toEqual([paths, cropped]);
});
