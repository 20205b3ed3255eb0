import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createRequire } from 'node:module';
import { text } from 'node:stream/consumers';

const require = createRequire(import.meta.url);

function runNode(entry, args, env, stdio = 'inherit') {
  return spawn(process.execPath, [require.resolve(entry), ...args], {
    stdio,
    env: { ...process.env, ...env },
  });
}

/** The folder that holds the template of the sandbox's page. */
export const SANDBOX_PAGE = { EXPO_PUBLIC_FOLDER: 'sandbox/web/public' };

export const expo = (args, env, stdio) =>
  runNode(
    'expo/bin/cli',
    args,
    { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_TYPESCRIPT_SETUP: '1', BROWSER: 'none', ...env },
    stdio,
  );

/** Runs a command to its end, and answers its warnings. */
export async function runExpo(args, env) {
  const child = expo(args, env, ['ignore', 'ignore', 'pipe']);
  const [errors, [code]] = await Promise.all([text(child.stderr), once(child, 'exit')]);
  if (code !== 0) throw new Error(`Failed: expo ${args.join(' ')}\n${errors}`);
  return errors;
}

/** The environment as a device build sees it, with the project's `.env` files. */
export function buildEnvironment() {
  const { parseProjectEnv } = createRequire(require.resolve('expo/package.json'))('@expo/env');
  return { ...parseProjectEnv('.', { mode: 'production', silent: true }).env, ...process.env };
}

export const tsx = (args, env) => runNode('tsx/cli', args, env);
