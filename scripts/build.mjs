// Builds Hermes bytecode for Android and iOS into dist/device, and the sandbox into dist/sandbox.
import { readdirSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';
import { runExpo, SANDBOX_PAGE } from './tools.mjs';

async function exportTo(folder, args, env) {
  process.stderr.write(await runExpo(['export', '--output-dir', folder, ...args], env));
}

function checkDeviceBundle(platform) {
  const folder = path.join('dist/device/_expo/static/js', platform);
  const bundle = path.join(
    folder,
    readdirSync(folder).find((name) => name.endsWith('.hbc')),
  );
  const { sources } = JSON.parse(readFileSync(`${bundle}.map`, 'utf8'));
  const strays = sources.filter(
    (source) => /(^|\/)sandbox\//.test(source) && !source.includes('node_modules'),
  );
  if (strays.length > 0) throw new Error(`The ${platform} bundle holds sandbox code: ${strays.join(', ')}`);
  console.log(`${platform}: ${bundle} (${(statSync(bundle).size / 1e6).toFixed(2)} MB)`);
}

await Promise.all([
  exportTo('dist/device', ['--platform', 'android', '--platform', 'ios', '--source-maps']),
  exportTo('dist/sandbox', ['--platform', 'web'], SANDBOX_PAGE),
]);
checkDeviceBundle('android');
checkDeviceBundle('ios');
console.log('sandbox: dist/sandbox');
