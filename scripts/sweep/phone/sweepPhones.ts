import { execFile } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';

import type { RouteName } from '@/store/nav/RouteParams';

const root = join(__dirname, '../../..');
const run = promisify(execFile);

interface Results {
  /** Of the one file. The message says what kept its tests from running. */
  testResults: [{ message: string; assertionResults: { title: string; failureMessages: string[] }[] }];
}

/** What went wrong, without where. */
const faultsIn = (failure: string) =>
  failure
    .replace(/^Error: /, '')
    .split(/\n +at /, 1)[0]!
    .split('\n');

/** The phones' own code runs in tests alone. */
async function testPhones(routes: readonly RouteName[]) {
  const args = ['--selectProjects', 'app', '--runInBand', '--json', '--silent', '--runTestsByPath'];
  const { stdout } = await run(
    process.execPath,
    [join(root, 'node_modules/jest/bin/jest.js'), ...args, join(__dirname, 'phone.test.tsx')],
    { cwd: root, maxBuffer: Infinity, env: { ...process.env, SWEPT_ROUTES: routes.join() } },
  ).catch((failure: Error & { stdout: string }) => {
    if (!failure.stdout) throw failure;
    return failure;
  });
  const [{ message, assertionResults }] = (JSON.parse(stdout) as Results).testResults;
  if (assertionResults.length === 0) throw new Error(message);
  return assertionResults.flatMap(({ title, failureMessages }) =>
    failureMessages.flatMap(faultsIn).map((fault) => `${title} (phone): ${fault}`),
  );
}

/** Lays every screen out as phones do, in several processes side by side. */
export async function sweepPhones(routes: readonly RouteName[], onFinding: (finding: string) => void) {
  const parts = Math.min(routes.length, Math.max(2, Math.floor(availableParallelism() / 2)));
  const found = await Promise.all(
    Array.from({ length: parts }, async (_, part) => {
      const findings = await testPhones(routes.filter((_route, index) => index % parts === part));
      findings.forEach((finding) => onFinding(finding));
      return findings;
    }),
  );
  return found.flat();
}
