import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { readMedia, type Media } from './media';
import { voiceFile } from './voice';

const ROOT = join(__dirname, '../..');

/** VP9 in an MP4 box: builds of Chromium without H.264 play it too. */
export const SAMPLE_VIDEO = {
  path: join(__dirname, 'video/sample.mp4'),
  firstFrame: 'work-koi-4_W_480X640',
  stream: { codec_type: 'video', width: 480, height: 640, duration: '6.0' },
};

const isVideoKey = (key: string) => /\.(mp4|mov|webm)$/i.test(key);

// The picker's module pairs each emoji with its picture by an import, which only the bundler can follow.
function emojiPath(key: string): string | undefined {
  const name = /^emotions_smile_([a-z_]+)\.png$/.exec(key)?.[1];
  if (!name) return undefined;
  const imports = readFileSync(join(ROOT, 'src/components/emoji/emojiPictures.ts'), 'utf8');
  const picture = new RegExp(`^import ${name} from '(.+)'`, 'm').exec(imports)?.[1];
  return picture && join(ROOT, 'node_modules', picture);
}

/** The keys that are files, not drawings: videos, voice messages and the emoji inside texts. */
export function packagedFile(key: string): Media | undefined {
  const seconds = /^voice-(\d{1,2})\.wav$/.exec(key)?.[1];
  if (seconds) return { bytes: voiceFile(Number(seconds)), type: 'audio/wav' };
  const path = isVideoKey(key) ? SAMPLE_VIDEO.path : emojiPath(key);
  return path ? readMedia(readFileSync(path)) : undefined;
}
