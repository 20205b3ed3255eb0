/*
 * Tests the sandbox's image and file server by sending requests straight to it, with no network
 * port. Pictures that nobody uploaded are drawn as SVG from their key, uploads come back byte for
 * byte, and one sample video is served in ranges. The small helpers at the top read the current
 * server when they are called, so they follow the fresh one that each test gets.
 */
import { EMOJI_MEANINGS, OWL_MEANINGS } from '@/components/emoji/emojiNames';

import { times } from '../seed/lists';
import { createCdn } from './createCdn';

const PNG_3_BY_2 = Buffer.from('89504e470d0a1a0a0000000d4948445200000003000000020806000000', 'hex');
// An APP0 segment stands before the frame header.
const JPEG_640_BY_480 = Buffer.from('ffd8ffe000040000ffc000110801e0028003', 'hex');

let cdn = createCdn();
// A new server for each test, so no upload is left over from the last. void keeps the hook from
// returning it.
beforeEach(() => void (cdn = createCdn()));

const get = async (path: string, headers?: Record<string, string>) => cdn.request(`/${path}`, { headers });
const textOf = async (path: string) => (await get(path)).text();
const jsonOf = async (path: string): Promise<unknown> => (await get(path)).json();
const bytesOf = async (reply: Response) => Buffer.from(await reply.arrayBuffer());

/**
 * The file is sent as a plain byte stream under a name without an extension, so the type in the
 * reply has to come from the bytes.
 */
async function upload(key: string, bytes: Buffer, token = 'token') {
  const body = new FormData();
  body.append('key', key);
  body.append('token', token);
  body.append('file', new Blob([new Uint8Array(bytes)], { type: 'application/octet-stream' }), 'photo');
  return cdn.request('/upload', { method: 'POST', body });
}

describe('drawings', () => {
  // The size stands at the end of the key, with or without the W. A key without one gets the size
  // of its kind, and so does 0X0: 750 by 1000 for a work.
  it.each([
    ['work-12_W_640X900', 640, 900],
    ['1718000000000_800X600', 800, 600],
    ['banner-1', 750, 300],
    ['work-1_W_0X0', 750, 1000],
  ])('gives %s the size %d by %d', async (key, width, height) => {
    expect(await jsonOf(`${key}?imageInfo&platform=1`)).toEqual({ width, height });
    expect(await textOf(key)).toContain(`width="${width}" height="${height}"`);
  });

  // The source is 750 by 1000. Mode 1 crops to the box, takes a missing height from the width, and
  // never enlarges, so 1500 becomes 750. Mode 2 fits inside the box: the scale is the smaller of
  // 200/750 and 100/1000, which gives 75 by 100. Mode 3 covers it: the larger scale gives 200 by
  // 267.
  it.each([
    ['1/w/200/h/100', 200, 100],
    ['1/w/200', 200, 200],
    ['2/w/200/h/100', 75, 100],
    ['2/w/200', 200, 267],
    ['3/w/200/h/100', 200, 267],
    ['1/w/1500/h/600', 750, 600],
    ['1', 750, 1000],
  ])('resizes for %s to %d by %d', async (query, width, height) => {
    const sides = / width="\d+" height="\d+"/;
    const copy = await textOf(`work-koi-3?imageView2/${query}`);
    expect(sides.exec(copy)?.[0]).toBe(` width="${width}" height="${height}"`);
    // With the first width and height taken out, both texts must agree: resizing leaves the
    // drawing itself alone.
    expect(copy.replace(sides, '')).toBe((await textOf('work-koi-3')).replace(sides, ''));
  });

  // Fractions are refused, not rounded, so a caller has to round its sizes first.
  it.each(['2/w/130.9/h/130', '1/h/187.5'])('refuses %s', async (query) => {
    expect((await get(`work-koi-3?imageView2/${query}`)).status).toBe(400);
  });

  // The second question mark belongs to the value of the first query, so the resize behind it is
  // not carried out.
  it('draws the same picture whatever the size marker, and resizes none behind it', async () => {
    const picture = await textOf('work-koi-3');
    expect(await textOf('work-koi-3?a=_W_200X200')).toBe(picture);
    expect(await textOf('work-koi-3?a=_W_200X200?imageView2/1/w/9/h/9')).toBe(picture);
    expect(await textOf('work-koi-4')).not.toBe(picture);
  });

  it.each(['work', 'sketch', 'avatar', 'banner', 'cover', 'shop', 'logo', 'goods', 'qrcode'])(
    'draws every %s whole and light',
    async (kind) => {
      // The drawing depends on the serial, so 32 of each kind give a miscalculated coordinate a
      // chance to show up as NaN or undefined.
      for (const picture of await Promise.all(times(32, (serial) => textOf(`${kind}-${serial}`)))) {
        expect(picture).toMatch(/^<svg/);
        expect(picture).not.toMatch(/NaN|undefined|Infinity/);
        expect(picture.length).toBeLessThan(100_000);
      }
    },
  );

  it('keeps the key out of the drawing', async () => {
    // Copied as it is, the quote would end an attribute and the rest would become markup.
    expect(await textOf(encodeURIComponent('emotions_owl_"><script>'))).not.toContain('script');
  });

  it('has a picture for every emoji and sticker address', async () => {
    for (const name of Object.keys(EMOJI_MEANINGS)) {
      const reply = await get(`emotions_smile_${name}.png`);
      // The name is compared along with the type, so that a failure says which emoji it was.
      expect([name, reply.headers.get('Content-Type')]).toEqual([name, 'image/png']);
    }
    for (const [name, caption] of Object.entries(OWL_MEANINGS)) {
      expect(await textOf(`emotions_owl_${name}_100x100_new.png`)).toContain(caption);
    }
  });
});

describe('uploads', () => {
  // The key claims 50 by 60, but the size read from the file wins. Only the JPEG cut off before
  // its frame header falls back on the key. The resize in the query leaves uploaded bytes as they
  // are.
  it.each([
    ['a PNG', PNG_3_BY_2, 'image/png', { width: 3, height: 2 }],
    ['a JPEG', JPEG_640_BY_480, 'image/jpeg', { width: 640, height: 480 }],
    ['a JPEG cut short', JPEG_640_BY_480.subarray(0, 9), 'image/jpeg', { width: 50, height: 60 }],
  ])('serves %s back with its type and size', async (_, bytes, type, size) => {
    expect((await upload('1_50X60', bytes)).status).toBe(200);
    const reply = await get('1_50X60?imageView2/2/w/10/h/10');
    expect(reply.headers.get('Content-Type')).toBe(type);
    expect(await bytesOf(reply)).toEqual(bytes);
    expect(await jsonOf('1_50X60?imageInfo')).toEqual(size);
  });

  it('refuses an upload without a token or a key', async () => {
    expect((await upload('photo', PNG_3_BY_2, '')).status).toBe(401);
    expect((await upload('', PNG_3_BY_2)).status).toBe(400);
  });
});

describe('the video', () => {
  it('is served in ranges', async () => {
    const whole = await bytesOf(await get('video/sample.mp4'));
    // Both ends of a range count, so 4-7 is four bytes: the type of an MP4's opening box.
    const part = await get('video/sample.mp4', { Range: 'bytes=4-7' });
    expect([part.status, part.headers.get('Content-Range'), await part.text()]).toEqual([
      206,
      `bytes 4-7/${whole.length}`,
      'ftyp',
    ]);
    // A range without a start means the last 10 bytes.
    expect(await bytesOf(await get('video/sample.mp4', { Range: 'bytes=-10' }))).toEqual(whole.subarray(-10));
    // The last byte is at length - 1, so a range from length on has nothing to give.
    expect((await get('video/sample.mp4', { Range: `bytes=${whole.length}-` })).status).toBe(416);
  });

  // The still must have the size that avinfo reports, or a player would change shape when the
  // video starts.
  it('has a first frame of its own size', async () => {
    expect(await jsonOf('video/sample.mp4?avinfo')).toMatchObject({ streams: [{ width: 480, height: 640 }] });
    expect(await textOf('video/sample.mp4?vframe/jpg/offset/0')).toContain('width="480" height="640"');
  });
});
