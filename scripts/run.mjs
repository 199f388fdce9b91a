// Runs one of the scripts beside this file, after installing what is missing. Needs nothing but Node.js.
import { spawnSync } from 'node:child_process';
import { copyFileSync, existsSync, readFileSync, rmSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const [name, ...args] = process.argv.slice(2);

const run = (command, commandArgs) =>
  spawnSync(command, commandArgs, {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: { EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', ...process.env },
  }).status ?? 1;

const wanted = join(root, 'package-lock.json');
const installed = join(root, 'node_modules/.installed-lock');
const isInstalled = existsSync(installed) && readFileSync(installed).equals(readFileSync(wanted));

if (!isInstalled) {
  console.log('Installing packages (only needed once)...');
  const status = run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  if (status) process.exit(status);
  rmSync(installed, { force: true });
  copyFileSync(wanted, installed);
}
process.exit(run(process.execPath, ['--import', 'tsx', `scripts/${name}.ts`, ...args]));
