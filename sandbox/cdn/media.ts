/*
 * Recognises a file by its first bytes and, where a reader exists, measures its picture. The
 * signature table supplies both the type and the size reader.
 */
import type { Size } from './drawing/svg';

export type Media = { bytes: Buffer; type: string; size?: Size };

/**
 * Latin-1 turns each byte into one character, so patterns can match raw bytes; the s flag lets a
 * dot match a newline byte.
 */
const SIGNATURES: readonly [RegExp, string, ((bytes: Buffer) => Size | undefined)?][] = [
  [/^\x89PNG/, 'image/png', (bytes) => ({ width: bytes.readUInt32BE(16), height: bytes.readUInt32BE(20) })],
  [/^GIF8/, 'image/gif', (bytes) => ({ width: bytes.readUInt16LE(6), height: bytes.readUInt16LE(8) })],
  [/^\xff\xd8/, 'image/jpeg', jpegSize],
  [/^RIFF.{4}WEBP/s, 'image/webp'],
  [/^\s*<(svg|\?xml)/, 'image/svg+xml', svgSize],
  [/^.{4}ftyp/s, 'video/mp4'],
  [/^.E\xdf\xa3/s, 'video/webm'],
];

const JPEG_FRAME_MARKERS = [0xc0, 0xc1, 0xc2];

function jpegSize(bytes: Buffer): Size {
  let at = 2;
  // Skips whole segments, whose length counts its own two bytes: length 16 at 2 leads to 20.
  // Running off the end throws, and the caller catches it.
  while (!JPEG_FRAME_MARKERS.includes(bytes.readUInt8(at + 1))) at += 2 + bytes.readUInt16BE(at + 2);
  return { width: bytes.readUInt16BE(at + 7), height: bytes.readUInt16BE(at + 5) };
}

function svgSize(bytes: Buffer): Size | undefined {
  const [, width, height] =
    /<svg[^>]* width="(\d+)" height="(\d+)"/.exec(bytes.toString('latin1', 0, 500)) ?? [];
  return width ? { width: Number(width), height: Number(height) } : undefined;
}

/** Goes by the content, because the app uploads every file as "application/octet-stream". */
export function readMedia(bytes: Buffer): Media {
  const head = bytes.toString('latin1', 0, 32);
  const [, type = 'application/octet-stream', readSize] =
    SIGNATURES.find(([signature]) => signature.test(head)) ?? [];
  try {
    return { bytes, type, size: readSize?.(bytes) };
  } catch {
    // The file ends before its header does.
    return { bytes, type };
  }
}
