import type { Media } from './media';

/** Answers with the file, or with the one range of it that a video player asks for. */
export function sendMedia({ bytes, type }: Media, range?: string): Response {
  const headers = {
    'Content-Type': type,
    'Accept-Ranges': 'bytes',
    'Cache-Control': 'public, max-age=3600',
    // An uploaded SVG that is opened as a page must not run scripts on the sandbox's origin.
    'Content-Security-Policy': "script-src 'none'",
    'X-Content-Type-Options': 'nosniff',
  };
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? [];
  if (!from && !to) return new Response(new Uint8Array(bytes), { headers });

  const last = bytes.length - 1;
  const start = from ? Number(from) : Math.max(0, bytes.length - Number(to));
  const end = from && to ? Math.min(Number(to), last) : last;
  if (start > end)
    return new Response(null, { status: 416, headers: { 'Content-Range': `bytes */${bytes.length}` } });
  return new Response(new Uint8Array(bytes.subarray(start, end + 1)), {
    status: 206,
    headers: { ...headers, 'Content-Range': `bytes ${start}-${end}/${bytes.length}` },
  });
}
