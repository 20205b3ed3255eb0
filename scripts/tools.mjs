import { spawn } from 'node:child_process';
import { createRequire } from 'node:module';

const require = createRequire(import.meta.url);

function runNode(entry, args, env, stdio = 'inherit') {
  return spawn(process.execPath, [require.resolve(entry), ...args], { stdio, env: { ...process.env, ...env } });
}

/** The folder that holds the template of the sandbox's page. */
export const SANDBOX_PAGE = { EXPO_PUBLIC_FOLDER: 'sandbox/web/public' };

export const expo = (args, env, stdio) =>
  runNode('expo/bin/cli', args, { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_TYPESCRIPT_SETUP: '1', BROWSER: 'none', ...env }, stdio);

export const tsx = (args, env) => runNode('tsx/cli', args, env);
