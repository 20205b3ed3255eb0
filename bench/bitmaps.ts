import { crc32, deflateSync } from 'node:zlib';
import type { CDPSession } from '@playwright/test';
import { sizeOfKey } from '@sandbox/cdn/drawPicture';

const SIGNATURE = Buffer.from('\x89PNG\r\n\x1a\n', 'latin1');
/** 8 bits a channel, red, green and blue. */
const FORMAT = [8, 2, 0, 0, 0];
const CHANNELS = 3;

const made = new Map<string, string>();

function uint32(value: number) {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return bytes;
}

function chunk(type: string, data: Buffer) {
  const content = Buffer.concat([Buffer.from(type), data]);
  return Buffer.concat([uint32(data.length), content, uint32(crc32(content))]);
}

/** A PNG of vertical stripes: cheap to make, and decoded pixel by pixel like a photo. */
function drawStripes(width: number, height: number) {
  // Each line begins with its filter, which is none.
  const line = Buffer.from(Array.from({ length: 1 + width * CHANNELS }, (_, index) => index % 256));
  const header = Buffer.concat([uint32(width), uint32(height), Buffer.from(FORMAT)]);
  const pixels = deflateSync(Buffer.concat(Array<Buffer>(height).fill(line)), { level: 1 });
  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', header),
    chunk('IDAT', pixels),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

/** What a phone would get from the storage service, in base64: as wide as asked, in the picture's own proportions. */
function bitmapAt(address: string) {
  const own = sizeOfKey(address.replace(/^.*\/cdn\//, ''));
  const width = Number(/\/w\/(\d+)/.exec(address)?.[1]) || own.width;
  const height = Math.ceil((width * own.height) / own.width);
  const size = `${width}X${height}`;
  const bitmap = made.get(size) ?? drawStripes(width, height).toString('base64');
  made.set(size, bitmap);
  return bitmap;
}

/** The stand-in pictures are SVG, which a browser parses and draws on the main thread. No phone is ever sent one. */
export async function serveBitmaps(session: CDPSession) {
  const responseHeaders = [
    { name: 'Content-Type', value: 'image/png' },
    { name: 'Cache-Control', value: 'max-age=3600' },
  ];
  session.on('Fetch.requestPaused', ({ requestId, request }) => {
    const reply = { requestId, responseCode: 200, responseHeaders, body: bitmapAt(request.url) };
    // A picture that has left the screen meanwhile wants no reply.
    void session.send('Fetch.fulfillRequest', reply).catch(() => {});
  });
  await session.send('Fetch.enable', { patterns: [{ urlPattern: '*/cdn/*', resourceType: 'Image' }] });
}
