// Runs the bundler, with fast refresh, behind the stand-in servers, which restart when their code changes.
import { once } from 'node:events';
import { createServer } from 'node:net';
import { createInterface } from 'node:readline';
import { stripVTControlCharacters } from 'node:util';
import { expo, SANDBOX_PAGE, tsx } from './tools.mjs';

async function freePort() {
  const probe = createServer().listen(0, '127.0.0.1');
  await once(probe, 'listening');
  const { port } = probe.address();
  await once(probe.close(), 'close');
  return String(port);
}

/** Hides the bundler's banner, which names its own port and not the one to open, and what the pages log. */
function showErrors(output) {
  let isError = false;
  createInterface({ input: output }).on('line', (line) => {
    const text = stripVTControlCharacters(line);
    // An entry begins with the platform, and goes on until the next one.
    if (text.startsWith('Web ')) isError = /Bundling failed| ERROR /.test(text);
    if (isError && !/^ +at .*(node_modules|<anonymous>)/.test(text)) console.error(line);
  });
}

const METRO_PORT = await freePort();
const bundler = expo(['start', '--localhost', '--port', METRO_PORT], SANDBOX_PAGE, [
  'ignore',
  'pipe',
  'inherit',
]);
showErrors(bundler.stdout);
const children = [bundler, tsx(['watch', '--clear-screen=false', 'sandbox/serve.ts'], { METRO_PORT })];

function stop(code) {
  for (const child of children) child.kill();
  process.exit(code);
}

for (const child of children) child.on('exit', (code) => stop(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => stop(0));
