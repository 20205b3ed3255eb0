// Builds Hermes bytecode for Android and iOS into dist/device, and the sandbox into dist/sandbox.
import { readdirSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';
import { require as requireTypeScript } from 'tsx/cjs/api';
import { buildEnvironment, runExpo, SANDBOX_PAGE } from './tools.mjs';

/**
 * The rules are written in TypeScript, which plain Node's `require` may not load, so tsx loads
 * them.
 */
const { readEnvironment } = requireTypeScript('../src/app/settings/settingRules.ts', import.meta.url);
const settings = readEnvironment(buildEnvironment());

/**
 * The warnings are held back until the export is done, so those of the two parallel exports do not
 * mix line by line. A failed export rejects and ends the build.
 */
async function exportTo(folder, args, env) {
  process.stderr.write(await runExpo(['export', '--output-dir', folder, ...args], env));
}

/**
 * Stops the build when a device bundle holds sandbox code or lacks the API address, and otherwise
 * prints its size.
 */
function checkDeviceBundle(platform) {
  const folder = path.join('dist/device/_expo/static/js', platform);
  const bundle = path.join(
    folder,
    readdirSync(folder).find((name) => name.endsWith('.hbc')),
  );
  // The bytecode does not show which modules went in, but its source map lists them. That is why
  // the device export asks for `--source-maps`.
  const { sources } = JSON.parse(readFileSync(`${bundle}.map`, 'utf8'));
  // Matches a whole folder name: "/sandbox/web/main.tsx" is a stray, "/mysandbox/a.ts" is not.
  // Packages may have a folder of that name, so `node_modules` is left out.
  const strays = sources.filter(
    (source) => /(^|\/)sandbox\//.test(source) && !source.includes('node_modules'),
  );
  if (strays.length > 0) throw new Error(`The ${platform} bundle holds sandbox code: ${strays.join(', ')}`);
  const { EXPO_PUBLIC_API_URL } = settings;
  // Searches the raw bytes for the address, which shows that the setting was really built in.
  if (!readFileSync(bundle).includes(EXPO_PUBLIC_API_URL))
    throw new Error(`The ${platform} bundle does not hold EXPO_PUBLIC_API_URL, ${EXPO_PUBLIC_API_URL}.`);
  console.log(`${platform}: ${bundle} (${(statSync(bundle).size / 1e6).toFixed(2)} MB)`);
}

// The exports write to separate folders and can run side by side. The checks below read the
// finished files, so they have to wait for both.
await Promise.all([
  exportTo('dist/device', ['--platform', 'android', '--platform', 'ios', '--source-maps']),
  exportTo('dist/sandbox', ['--platform', 'web'], SANDBOX_PAGE),
]);
checkDeviceBundle('android');
checkDeviceBundle('ios');
console.log('sandbox: dist/sandbox');

/**
 * Placeholders are reported but do not fail the build.
 */
const placeholders = Object.keys(settings).filter((name) => settings[name].includes('quorlin.example'));
if (placeholders.length > 0)
  console.log(`The device bundles hold placeholders for ${placeholders.join(', ')}.`);
