/*
 * Finds the Chromium executable that the browser tests run on, and installs one if the machine has
 * none. launchOptions calls ensureChromium, which tries CHROMIUM_PATH, then the search, then the
 * install commands, and throws if nothing turns up. install ignores how its command ended and just
 * searches again.
 */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import path from 'node:path';
import { chromium, type LaunchOptions } from '@playwright/test';

/** The headless shell comes first, as it opens a page at half the cost. */
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];

function findChromium(): string | undefined {
  const folders: string[] = process.env.PATH?.split(path.delimiter) ?? [];
  // The names are the outer loop, so a headless shell in the last folder still wins over a
  // chromium in the first.
  const onPath = NAMES.flatMap((name) => folders.map((folder) => path.join(folder, name)));
  return [...onPath, chromium.executablePath()].find((file) => existsSync(file));
}

function install(command: string) {
  console.log(`No Chromium found. Trying: ${command}`);
  spawnSync(command, { shell: true, stdio: 'inherit' });
  return findChromium();
}

/** The browser named by `CHROMIUM_PATH`, else one on the PATH, else one installed now. */
function ensureChromium(): string {
  const chosen = process.env.CHROMIUM_PATH;
  if (chosen && !existsSync(chosen)) throw new Error(`CHROMIUM_PATH names no file: ${chosen}`);
  // Windows has no getuid, so the optional call yields undefined there and apt is passed over.
  const canUseApt = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  const found =
    chosen ||
    findChromium() ||
    (canUseApt && install('apt-get update && apt-get install -y chromium-headless-shell fonts-noto-cjk')) ||
    install('npx playwright install chromium');
  if (!found)
    throw new Error('The browser tests need Chromium. Install it, or set CHROMIUM_PATH to its executable.');
  return found;
}

export function launchOptions(): LaunchOptions {
  return {
    executablePath: ensureChromium(),
    args: [
      '--disable-gpu',
      '--disable-quic',
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
    ],
  };
}

export const PHONE_WINDOW = { viewport: { width: 375, height: 812 }, locale: 'zh-CN' };
