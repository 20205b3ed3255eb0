// Runs the bundler, with fast refresh, behind the stand-in servers, which restart when their code changes.
import { once } from 'node:events';
import { createServer } from 'node:net';
import { expo, SANDBOX_PAGE, tsx } from './tools.mjs';

async function freePort() {
  const probe = createServer().listen(0, '127.0.0.1');
  await once(probe, 'listening');
  const { port } = probe.address();
  await once(probe.close(), 'close');
  return String(port);
}

const METRO_PORT = await freePort();
const children = [
  // The bundler's banner names its own port, which is not the one to open.
  expo(['start', '--localhost', '--port', METRO_PORT], SANDBOX_PAGE, ['ignore', 'ignore', 'inherit']),
  tsx(['watch', '--clear-screen=false', 'sandbox/serve.ts'], { METRO_PORT }),
];

function stop(code) {
  for (const child of children) child.kill();
  process.exit(code);
}

for (const child of children) child.on('exit', (code) => stop(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => stop(0));
