/*
 * Exercises the library picker against a faked photo library and checks what it asks for, what it
 * shows and which event it fires. The cases follow a choice from numbering to sending, then the
 * paging with its cursor, and last the failures of reading a page or a chosen item.
 */
import { EventBus } from '@/app/eventBus';
import {
  host,
  hostCalls,
  lastPush,
  launch,
  open,
  press,
  pullToRefresh,
  reachEnd,
  screen,
  stack,
  texts,
  toasts,
  within,
} from '@sandbox/testing';

const QUERY = 'PhotoLibrary.query';

const queries = () => hostCalls(QUERY).map(([request]) => request);
/**
 * The number shown on a cell, or undefined while the cell is not chosen.
 */
const markOf = (label: string) => within(screen.getByLabelText(label)).queryByText(/\d/)?.props.children;
const items = (count: number) => Array.from({ length: count }, (_, index) => ({ uri: `/${index + 1}` }));

const fire = jest.spyOn(EventBus, 'fire');
beforeEach(() => fire.mockClear());

test('choices are numbered in order, stop at the most allowed, and go out with those given', async () => {
  await launch();
  host.answer(QUERY, { items: items(4) });
  // The two given items hold places 1 and 2, though "/elsewhere" is not in the grid. Photo 1 takes
  // place 3, and photo 2 is refused because 3 of 3 are chosen.
  await open('ImagePicker', { params: { max: 3, selected: [{ uri: '/elsewhere' }, { uri: '/3' }] } });
  await press('照片 1');
  await press('照片 2');
  expect(['照片 1', '照片 2', '照片 3'].map(markOf)).toEqual([3, undefined, 2]);

  // Dropping photo 3 from place 2 moves photo 1 up from 3 to 2.
  await press('照片 3');
  expect(markOf('照片 1')).toBe(2);
  await press(/^2 \/ 3\s+保存$/);
  expect(fire).toHaveBeenCalledWith('imagePicker', [{ uri: '/elsewhere' }, { uri: '/1' }]);
  expect(hostCalls('navigator.getBack')).toHaveLength(1);
});

test('a chosen item that cannot be read keeps the picker open, and the next try answers with the files', async () => {
  await launch();
  host.answer(QUERY, { items: [{ id: 'ph://1', uri: 'ph://1' }] });
  // The given item has another `uri` than the library's, so the mark on the cell shows that the
  // match is by `id`.
  await open('ImagePicker', { params: { selected: [{ id: 'ph://1', uri: 'file:///1.heic' }] } });
  expect(markOf('照片 1')).toBe(1);

  host.answer('PhotoLibrary.open', () => Promise.reject(new Error('offline')));
  await press(/^1 \/ 1/);
  expect(toasts()).toEqual(['读取失败，请重试！']);
  expect(fire).not.toHaveBeenCalledWith('imagePicker', expect.anything());

  host.answer('PhotoLibrary.open', [{ uri: 'file:///1.jpg' }]);
  await press(/^1 \/ 1/);
  expect(fire).toHaveBeenCalledWith('imagePicker', [{ uri: 'file:///1.jpg' }]);
  expect(stack()).toEqual([]);
});

test.each([
  ['ImagePicker', '选择视频', 'video'],
  ['ImageVideoPicker', '选择照片/视频', 'all'],
] as const)('%s with `video` answers by `cameraVideo` and closes two screens', async (route, title, kind) => {
  await open(route, { params: { video: true } });
  expect(texts()).toContain(title);
  expect(queries()).toEqual([{ size: 20, kind }]);
  await press(/^0 \/ 1/);
  // Saving without a choice still answers, with an empty array.
  expect(fire).toHaveBeenCalledWith('cameraVideo', []);
  expect(hostCalls('navigator.getBackTime')).toEqual([[2, true]]);
});

test('the camera tile counts towards the first page, also after a refresh', async () => {
  await launch();
  host.followNavigation = false;
  // 18 photos and the tile make 19 entries, which counts as a full page, so a next page is asked
  // for. That one is empty, so the second `reachEnd` asks for nothing.
  host.answer(QUERY, ({ after }: { after?: string }) => ({ items: items(after ? 0 : 18), cursor: 'c' }));
  await open('ImagePicker', { params: { take: true, max: 4 } });
  await reachEnd();
  await reachEnd();
  await pullToRefresh();
  const first = { size: 19, kind: 'photo' };
  // The refresh repeats the first request, without the cursor.
  expect(queries()).toEqual([first, { size: 20, kind: 'photo', after: 'c' }, first]);

  await press('拍照');
  expect(lastPush()).toMatchObject({ name: 'CameraPhoto', params: { max: 4, video: true } });
});

test('a failing library is a failed load: the first can be retried, later ones keep the grid', async () => {
  const refuse = () => Promise.reject(new Error('denied'));
  await launch();
  host.answer(QUERY, refuse);
  await open('ImagePicker');
  expect(texts()).toContain('加载失败');

  host.answer(QUERY, { items: items(19), cursor: 'c' });
  await press('重试');
  host.answer(QUERY, refuse);
  await reachEnd();
  await pullToRefresh();
  // The four are the failed first load, the retry, the refused next page and the refused refresh.
  expect(queries()).toHaveLength(4);
  expect(screen.getAllByLabelText(/^照片/)).toHaveLength(19);
  expect(texts()).not.toContain('加载中...');
});
