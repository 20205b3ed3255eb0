import { Hono } from 'hono';

import { drawPicture, sizeOfKey } from './drawPicture';
import { readMedia, type Media } from './media';
import { packagedFile, SAMPLE_VIDEO } from './packagedFiles';
import { resize } from './resize';
import { sendMedia } from './sendMedia';

const drawing = (key: string, blurred = false) => readMedia(Buffer.from(drawPicture(key, { blurred })));

/** The storage service and its image CDN. It keeps uploads in memory and draws a picture for any other key. */
export function createCdn(): Hono {
  const uploads = new Map<string, Media>();
  const cdn = new Hono();

  cdn.post('/upload', async (context) => {
    const { key, token, file } = await context.req.parseBody();
    if (!token) return context.json({ error: 'The upload token is missing.' }, 401);
    if (typeof key !== 'string' || !key || typeof file !== 'object') {
      return context.json({ error: 'An upload needs a key and a file.' }, 400);
    }
    // A path on a phone goes up empty from a browser; its key then gets a drawing like any other.
    if (file.size > 0) uploads.set(key, readMedia(Buffer.from(await file.arrayBuffer())));
    return context.json({ key });
  });

  cdn.get('/:key{.+}', (context) => {
    const key = context.req.param('key');
    // The operation may follow a size marker, as in "?a=_W_750X1000?imageInfo".
    const operation = /[?&](imageInfo|avinfo|vframe|imageMogr2\/blur)/.exec(context.req.url)?.[1];
    if (operation === 'avinfo') return context.json({ streams: [SAMPLE_VIDEO.stream] });
    if (operation === 'vframe') return sendMedia(drawing(SAMPLE_VIDEO.firstFrame));

    const stored = uploads.get(key) ?? packagedFile(key);
    if (operation === 'imageInfo') return context.json(stored?.size ?? sizeOfKey(key));
    const media = stored ?? drawing(key, operation === 'imageMogr2/blur');
    const copy = resize(media, context.req.url);
    if (!copy) return context.json({ error: 'A copy is asked for in whole pixels.' }, 400);
    return sendMedia(copy, context.req.header('Range'));
  });

  return cdn;
}
