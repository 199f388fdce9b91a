// Runs one of the scripts beside this file, after installing what is missing. Needs nothing but Node.js.
import { spawn, spawnSync } from 'node:child_process';
import { copyFileSync, existsSync, lstatSync, readFileSync, rmSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const [name, ...args] = process.argv.slice(2);
const env = { EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', ...process.env };

const wanted = join(root, 'package-lock.json');
const packages = join(root, 'node_modules');
const installed = join(packages, '.installed-lock');
const isInstalled = existsSync(installed) && readFileSync(installed).equals(readFileSync(wanted));

if (!isInstalled) {
  console.log('Installing packages (only needed once)...');
  // npm would empty the folder behind a link, which another copy of the project needs.
  if (lstatSync(packages, { throwIfNoEntry: false })?.isSymbolicLink()) rmSync(packages);
  const install = 'npm ci --no-audit --no-fund --loglevel=error';
  const { status } = spawnSync(install, { cwd: root, stdio: 'inherit', shell: true, env });
  if (status !== 0) process.exit(status ?? 1);
  rmSync(installed, { force: true });
  copyFileSync(wanted, installed);
}

const script = spawn(process.execPath, ['--import', 'tsx', `scripts/${name}.ts`, ...args], {
  cwd: root,
  stdio: 'inherit',
  env,
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => script.kill(signal));
// A killed npm doesn't tell its children.
const npm = process.ppid;
setInterval(() => process.ppid !== npm && script.kill(), 1000).unref();
script.on('exit', (status) => process.exit(status ?? 1));
