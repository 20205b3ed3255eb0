import { File } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform, ToastAndroid } from 'react-native';
import { setOS } from '@sandbox/testing/os';
import type * as Native from './native';
import type * as Library from './photoLibrary';
import type * as Stream from './streamForm';

jest.mock('expo-media-library', () => {
  const listed = [
    { id: 'ph://1', mediaType: 'image', width: 3000, height: 4000 },
    { id: 'ph://2', mediaType: 'video', width: null, height: null },
  ];
  const query: object = new Proxy(
    { exeForMetadata: async () => listed },
    { get: (target, stage) => Reflect.get(target, stage) ?? (() => query) },
  );
  return {
    Query: jest.fn(() => query),
    Asset: jest.fn(() => ({ getInfo: async () => ({ uri: 'file:///2.mov', width: 480, height: 640 }) })),
    AssetField: {},
    MediaType: { IMAGE: 'image', VIDEO: 'video' },
    requestPermissionsAsync: jest.fn(async () => ({ granted: false })),
  };
});

jest.mock('expo-file-system', () => ({ File: jest.fn(), UploadType: { MULTIPART: 1 } }));

const { showSystemToast } = jest.requireActual<typeof Native>('./native.ts');
const { photoLibrary } = jest.requireActual<typeof Library>('./photoLibrary.ts');
const { streamForm } = jest.requireActual<typeof Stream>('./streamForm.ts');

beforeEach(() => jest.clearAllMocks());

test('only chosen items are read from the library, once', async () => {
  const { items, cursor } = await photoLibrary.query({ size: 2, kind: 'all', after: '20' });
  expect(items).toEqual([
    { id: 'ph://1', uri: 'ph://1', width: 3000, height: 4000 },
    { id: 'ph://2', uri: 'ph://2', thumbnail: 'ph://2' },
  ]);
  expect(cursor).toBe('22');
  expect(Asset).not.toHaveBeenCalled();

  const opened = { id: 'ph://2', uri: 'file:///2.mov', width: 480, height: 640, thumbnail: 'ph://2' };
  expect(await photoLibrary.open(items.slice(1))).toEqual([opened]);
  expect(await photoLibrary.open([opened])).toEqual([opened]);
  expect(Asset).toHaveBeenCalledTimes(1);
});

test.each([
  ['ios', '18.0', 1],
  ['android', 29, 1],
  ['android', 30, 0],
] as const)('to save, %s %s asks %s times', async (os, version, times) => {
  setOS(os);
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  expect(await photoLibrary.requestStorage()).toBe(times === 0);
  expect(requestPermissionsAsync).toHaveBeenCalledTimes(times);
});

test('a streamed form may take as long as it gets on, and is given up a minute after that', async () => {
  let getOn = () => {};
  const createUploadTask = jest.fn((_address: string, { onProgress }: { onProgress: () => void }) => {
    getOn = onProgress;
    let cancel = () => {};
    const uploadAsync = () =>
      new Promise((_resolve, reject) => (cancel = () => reject(new Error('cancelled'))));
    return { uploadAsync, cancel: () => cancel() };
  });
  jest.mocked(File).mockReturnValue({ createUploadTask } as never);

  const onFailure = jest.fn();
  const file = { uri: '/视频/a#1 [2]%.mp4', name: 'a.mp4', type: 'video/mp4' };
  const upload = streamForm('https://upload.example', { key: 'k' }, file).catch(onFailure);
  expect(File).toHaveBeenCalledWith('file:///%E8%A7%86%E9%A2%91/a%231%20%5B2%5D%25.mp4');
  for (let minute = 0; minute < 5; minute += 1) {
    jest.advanceTimersByTime(59_000);
    getOn();
  }
  await Promise.resolve();
  expect(onFailure).not.toHaveBeenCalled();
  jest.advanceTimersByTime(60_000);
  await upload;
  expect(onFailure).toHaveBeenCalled();
  expect(jest.getTimerCount()).toBe(0);
});

test('the same toast from every request of a page takes one place in the queue', () => {
  const show = jest.spyOn(ToastAndroid, 'show').mockImplementation(() => {});
  for (const text of ['断网', '断网', '断网', '已保存', '断网']) showSystemToast(text);
  jest.advanceTimersByTime(1000);
  showSystemToast('断网');
  expect(show.mock.calls.map(([text]) => text)).toEqual(['断网', '已保存', '断网', '断网']);
});
