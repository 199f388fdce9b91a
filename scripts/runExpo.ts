import { spawnSync } from 'node:child_process';
import { join } from 'node:path';

const root = join(__dirname, '..');

interface Options {
  cwd?: string;
  env?: Record<string, string | undefined>;
}

/** Runs one of Expo's commands to its end, for something to try on this machine. It speaks only when it fails. */
export function runExpo(args: readonly string[], { cwd = root, env = {} }: Options = {}) {
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [join(root, 'node_modules/expo/bin/cli'), ...args],
    {
      cwd,
      encoding: 'utf8',
      env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BUILT_TO_TRY: '1', ...env },
    },
  );
  if (status !== 0) throw new Error(`expo ${args.join(' ')} failed:\n${stdout}${stderr}`);
}
