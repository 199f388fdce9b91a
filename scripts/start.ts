/**
 * Starts the local back end and the app in the browser. `-- --lan` opens both to phones in the same network,
 * `-- --awkward` has the services do all that their schema allows; `-- --awkward=2` does it to other records.
 * PORT is where the app is looked for; whatever is taken, the next free port does.
 */
import { spawn } from 'node:child_process';
import { randomBytes } from 'node:crypto';
import { watch } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { networkInterfaces } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline/promises';
import type { Readable } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import { stripVTControlCharacters } from 'node:util';

import { PASSWORD } from '../backend/world/createSessions';
import { createWorld } from '../backend/world/createWorld';
import { compileGraphql } from './compileGraphql';
import { freePort } from './freePort';

const root = join(__dirname, '..');
const isLan = process.argv.includes('--lan');
const awkward = process.argv.find((argument) => /^--awkward(=\d+)?$/.test(argument));

const lanAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find((address) => address?.family === 'IPv4' && !address.internal)?.address;

/** A program that ends with this one. */
function run(args: readonly string[], env: Record<string, string>) {
  const child = spawn(process.execPath, args, {
    cwd: root,
    stdio: ['ignore', 'pipe', 'inherit'],
    env: { ...process.env, ...env },
  });
  child.on('exit', (code) => process.exit(code ?? 1));
  process.on('exit', () => child.kill());
  return child;
}

/** Of all that Expo says, only what went wrong. What it says may go over several lines. */
async function showTroubles(output: Readable) {
  let isTrouble = false;
  for await (const line of createInterface(output)) {
    const kind = /\b(Bundled|LOG|INFO|WARN|ERROR|\w*Error|failed)\b/.exec(
      stripVTControlCharacters(line),
    )?.[1];
    if (kind) isTrouble = !['Bundled', 'LOG', 'INFO'].includes(kind) && !line.includes('DevTools');
    if (isTrouble) console.log(line);
  }
}

/** Compiles the operations again whenever a schema or a `graphql` tag changes. */
function watchOperations() {
  let timer: NodeJS.Timeout | undefined;
  const compileSoon = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      try {
        compileGraphql();
      } catch {
        // The compiler has already said what is wrong; the next change may mend it.
      }
    }, 200);
  };
  watch(join(root, 'backend/features'), { recursive: true }, (_, name) => {
    if (name?.endsWith('.graphql')) compileSoon();
  });
  watch(join(root, 'src'), { recursive: true }, async (_, name) => {
    if (!name || !/\.tsx?$/.test(name) || name.includes('__generated__')) return;
    const text = await readFile(join(root, 'src', name), 'utf8').catch(() => '');
    if (text.includes('graphql`')) compileSoon();
  });
}

async function untilAnswers(url: string) {
  while (!(await fetch(url).catch(() => undefined))?.ok) await wait(200);
}

function openBrowser(url: string) {
  const hasScreen = process.platform !== 'linux' || process.env.DISPLAY || process.env.WAYLAND_DISPLAY;
  if (process.env.CI || !hasScreen) return;
  const command = { darwin: 'open', win32: 'explorer' }[process.platform as string] ?? 'xdg-open';
  spawn(command, [url], { stdio: 'ignore', detached: true }).on('error', () => {});
}

async function start() {
  compileGraphql();
  const appPort = await freePort(Number(process.env.PORT) || 8081);
  const backendPort = await freePort(appPort + 1);
  const host = (isLan && lanAddress()) || 'localhost';
  const backendUrl = `http://${host}:${backendPort}`;

  run(
    [
      join(root, 'node_modules/tsx/dist/cli.mjs'),
      'watch',
      '--clear-screen=false',
      '--include=backend/features/**/*.graphql',
      'backend/serve.ts',
    ],
    {
      BACKEND_PORT: String(backendPort),
      BACKEND_HOST: isLan ? '0.0.0.0' : '127.0.0.1',
      BACKEND_URL: backendUrl,
      BACKEND_SESSION_KEY: randomBytes(32).toString('hex'),
      BACKEND_AWKWARD: awkward ? (awkward.split('=')[1] ?? '1') : '',
    },
  );
  const expo = run(
    [join(root, 'node_modules/expo/bin/cli'), 'start', `--port=${appPort}`, isLan ? '--lan' : '--localhost'],
    { EXPO_PUBLIC_BACKEND_URL: backendUrl },
  );
  void showTroubles(expo.stdout);
  const appUrl = `http://localhost:${appPort}`;
  await Promise.all([untilAnswers(`${appUrl}/status`), untilAnswers(`${backendUrl}/control`)]);

  const { people } = createWorld({ url: backendUrl });
  const others = Object.values(people)
    .slice(1)
    .map(({ employee_id, position }) => `${employee_id} ${position}`);
  console.log(
    `App       ${appUrl}${isLan ? `   in a phone's development build: http://${host}:${appPort}` : ''}`,
  );
  console.log(
    `Sign in   employee ID ${people.pharmacist.employee_id}, password ${PASSWORD}   (or ${others.join(', ')})`,
  );
  console.log(`Services  ${backendUrl}   make them fail: ${backendUrl}/control`);
  watchOperations();
  openBrowser(appUrl);
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());
start().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
