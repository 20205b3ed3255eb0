import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { advance, screen, settle, show, texts } from '@sandbox/testing';
import { AddAvatar, Avatar } from './Avatar';
import { NetImage } from './NetImage';
import { TattooIdentify } from './TattooIdentify';

const KOI = 'https://cdn.test/koi';
/**
 * Looked up afresh on each call, so that the handlers belong to the latest render and not to an
 * earlier one.
 */
const image = () => screen.UNSAFE_getByType(Image).props;

async function load(width: number, height: number) {
  image().onLoad({ source: { width, height } });
  await settle();
}

describe('NetImage', () => {
  it.each([
    [{ source: { uri: KOI } }, `${KOI}?imageView2/1/w/200/h/100`],
    [{ source: KOI, cut: false }, KOI],
    [{ source: 'file:///koi.jpg' }, 'file:///koi.jpg'],
    [{ source: { uri: null } }, undefined],
    [{ source: KOI, resizeMode: 'contain' }, `${KOI}?imageView2/2/w/200/h/100`],
    // Mode 1 would crop these to a square.
    [{ source: KOI, style: { width: 100 } }, `${KOI}?imageView2/2/w/200`],
    [{ source: KOI, style: { width: '50%', height: 40 } }, `${KOI}?imageView2/2/h/80`],
    // Only the layer's own marker gives way to a smaller copy.
    [{ source: `${KOI}?a=_W_640X480` }, `${KOI}?imageView2/1/w/200/h/100`],
    [{ source: `${KOI}?a=_W_640X480?imageMogr2/blur/13x15` }, `${KOI}?imageMogr2/blur/13x15`],
    [{ source: `${KOI}?imageView2/1/w/90`, style: { width: 100 } }, `${KOI}?imageView2/1/w/90`],
  ] as const)('given %j asks for %p', async (props, expected) => {
    // A row's own style replaces this nested one of 100 by 50. Sizes are asked for at twice the
    // layout size: 100 by 50 gives w/200/h/100, and a width of 100 alone gives w/200 with no h.
    await show(<NetImage style={[{ width: 100 }, [null, { height: 50 }]]} {...props} />);
    expect(image().source?.uri).toBe(expected);
  });

  it.each(['ios', 'android'] as const)(
    'takes the open side from each picture in turn on %s',
    async (platform) => {
      // The innermost view with a width: the picture itself on iOS, its frame on Android.
      const size = () =>
        screen.UNSAFE_root.findAll(({ props }) => props.style)
          .map(({ props }) => StyleSheet.flatten(props.style))
          .findLast((style) => style?.width === 300);
      await show(<NetImage source={KOI} style={{ width: 300 }} />, { platform });
      // Until the proportions are known the open side is held at 1.
      expect(size()).toMatchObject({ width: 300, height: 1 });
      await load(600, 400);
      // 300 * 400 / 600 = 200.
      expect(size()).toMatchObject({ width: 300, height: 200 });

      await show(<NetImage source="https://cdn.test/rose" style={{ width: 300 }} />);
      // The 200 of the picture before must not carry over to a new source.
      expect(size()).toMatchObject({ height: 1 });
      await load(600, 800);
      expect(size()).toMatchObject({ width: 300, height: 400 });

      // A size in the address keeps the room, until the picture itself says otherwise.
      await show(<NetImage source={`${KOI}_W_600X900`} style={{ width: 300 }} />);
      // 600X900 in the address gives 300 * 900 / 600 = 450 before anything has loaded.
      expect(size()).toMatchObject({ height: 450 });
      await load(900, 600);
      expect(size()).toMatchObject({ height: 200 });
    },
  );

  // A view asks when it is made, and when its source changes.
  const view = () => screen.UNSAFE_getByType(Image).instance;

  async function fail() {
    image().onError({ error: 'offline' });
    await settle();
  }

  test('asks again for a picture that failed, ever later, and gives up a broken address', async () => {
    const onError = jest.fn();
    await show(<NetImage source={KOI} onError={onError} />);
    // The same 13 waits as in usePictureRetries. Each is bracketed: for 2 seconds the view must be
    // unchanged after 1800 ms and replaced after 2200 ms.
    for (const seconds of [2, 4, 6, 10, 15, 20, 30, 45, 60, 90, 120, 180, 240]) {
      const failed = view();
      await fail();
      await advance(seconds * 900);
      expect(view()).toBe(failed);
      await advance(seconds * 200);
      expect(view()).not.toBe(failed);
    }
    const last = view();
    await fail();
    // The 14th failure finds no wait left in the list, so even an hour brings no new view.
    await advance(3_600_000);
    expect(view()).toBe(last);
    expect(onError).toHaveBeenCalledTimes(14);
  });

  test('leaves alone a picture that is there after all, or another in its place', async () => {
    await show(<NetImage source={KOI} />);
    const first = view();
    await fail();
    // This success comes before the first wait of 2 seconds is over and has to cancel it; the 5
    // seconds that follow would show a retry.
    await load(600, 400);
    await advance(5000);
    expect(view()).toBe(first);

    await fail();
    // The address changes while a retry for the old one is pending. That timer must not replace
    // the new picture's view.
    await show(<NetImage source="https://cdn.test/rose" />);
    const rose = view();
    await advance(5000);
    expect(view()).toBe(rose);
  });
});

it.each([
  ['an avatar without an address', <Avatar key="a" source={{ uri: '' }} />, '默认头像'],
  ['an empty slot', <AddAvatar key="b" source={{ uri: '' }} />, '添加成员'],
  ['a slot for somebody without a picture', <AddAvatar key="c" source={{}} />, '默认头像'],
])('draws a stand-in for %s', async (_, avatar, label) => {
  await show(avatar);
  expect(screen.getByLabelText(label)).toBeTruthy();
});

// The first row is no tattooist, so even officialAccount shows nothing. In the second, official
// hides the guarantee that v and bao would have earned. The fourth has v but no bao, which draws
// nothing.
it.each([
  [{ sector: 0, officialAccount: 1 }, []],
  [{ sector: 30, officialAccount: 1, v: 1, bao: 1 }, ['官方']],
  [{ sector: 30, v: -1, bao: 1 }, ['签约保障']],
  [{ sector: 30, v: 1, handicraft_g: 1 }, []],
  [{ sector: 30, v: 0, bao: 1 }, ['未认证']],
])('identifies %j by %j', async (userInfo, expected) => {
  await show(<TattooIdentify userInfo={userInfo} />);
  expect(texts()).toEqual(expected);
});
