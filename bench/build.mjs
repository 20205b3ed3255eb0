// Builds the benchmark's pages into dist/bench/web, and the Android bytecode into dist/bench/android.
// Usage: node bench/build.mjs [sandbox] [startPages] [bytecode]
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { runExpo } from '../scripts/tools.mjs';

const WEB = 'dist/bench/web';
const TEMPLATE = readFileSync('sandbox/web/public/index.html', 'utf8');

async function buildPage(entry, name) {
  const bundle = `${WEB}/${name}.js`;
  const output = ['--bundle-output', bundle, '--sourcemap-output', `${bundle}.map`, '--assets-dest', WEB];
  const production = ['--platform', 'web', '--dev', 'false', '--minify', 'true'];
  await runExpo(['export:embed', '--entry-file', `bench/pages/${entry}`, ...production, ...output]);
  writeFileSync(
    `${WEB}/${name}.html`,
    TEMPLATE.replace('</body>', `<script src="/${name}.js"></script></body>`),
  );
  return bundle;
}

/** A bundle's last statement runs its entry. Held back, it can be timed apart from loading the file. */
function holdEntryBack(bundle) {
  const code = readFileSync(bundle, 'utf8');
  const last = code.lastIndexOf('\n__r(');
  writeFileSync(bundle, `${code.slice(0, last)}\nwindow.runEntry=()=>${code.slice(last + 1)}`);
}

const asked = process.argv.slice(2);

// One after another, since the later pages are then built from the bundler's cache.
async function buildPages() {
  if (asked.includes('sandbox')) await buildPage('sandbox.tsx', 'index');
  if (!asked.includes('startPages')) return;
  holdEntryBack(await buildPage('first.ts', 'first'));
  holdEntryBack(await buildPage('bare.tsx', 'bare'));
}

console.log('Building…');
mkdirSync(WEB, { recursive: true });
await Promise.all([
  buildPages(),
  asked.includes('bytecode') &&
    runExpo(['export', '--output-dir', 'dist/bench/android', '--platform', 'android', '--source-maps']),
]);
