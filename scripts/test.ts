/** Checks everything: types, lint, format, tests, and the app in a browser where there is one. */
import { spawn } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { compileGraphql } from './compileGraphql';
import { findChromium } from './findChromium';

const root = join(__dirname, '..');

/** Runs a package's program; what it prints is shown when it fails, or as it comes. */
function succeeds(program: string, args: readonly string[], isShown = false) {
  return new Promise<boolean>((resolve) => {
    const child = spawn(process.execPath, [join(root, 'node_modules', program), ...args], {
      cwd: root,
      stdio: ['ignore', isShown ? 'inherit' : 'pipe', isShown ? 'inherit' : 'pipe'],
    });
    let output = '';
    child.stdout?.on('data', (text) => (output += text));
    child.stderr?.on('data', (text) => (output += text));
    child.on('close', (status) => {
      if (status !== 0) process.stdout.write(output);
      resolve(status === 0);
    });
  });
}

interface JestResults {
  numPassedTests: number;
  numFailedTests: number;
  numPendingTests: number;
  /** Files that broke before their first test. */
  numRuntimeErrorTestSuites: number;
}

async function runTests(): Promise<JestResults> {
  const folder = mkdtempSync(join(tmpdir(), 'talvenoria-tests-'));
  const file = join(folder, 'results.json');
  try {
    await succeeds('jest/bin/jest.js', ['--json', `--outputFile=${file}`, '--silent'], true);
    return JSON.parse(readFileSync(file, 'utf8')) as JestResults;
  } finally {
    rmSync(folder, { recursive: true });
  }
}

async function testAll() {
  compileGraphql();
  const checks = {
    Types: succeeds('typescript/bin/tsc', ['--noEmit']),
    Lint: succeeds('eslint/bin/eslint.js', ['.', '--max-warnings', '0']),
    Format: succeeds('prettier/bin/prettier.cjs', ['--check', '--log-level', 'warn', '.']),
  };
  const outcomes = await Promise.all(
    Object.entries(checks).map(async ([name, check]) => {
      const isGood = await check;
      console.log(`${name}: ${isGood ? 'good' : 'FAILED'}`);
      return isGood;
    }),
  );
  const tests = await runTests();

  if (!findChromium()) {
    console.log('The browser tests were skipped: this machine has no Chromium or Chrome.');
    console.log('Install one ("apt install chromium" on Debian), or name its program in CHROMIUM_PATH.');
  }
  const passed = tests.numPassedTests + outcomes.filter(Boolean).length;
  const failed =
    tests.numFailedTests + tests.numRuntimeErrorTestSuites + outcomes.filter((isGood) => !isGood).length;
  console.log(`${passed} passed, ${failed} failed, ${tests.numPendingTests} skipped`);
  process.exitCode = failed > 0 ? 1 : 0;
}

testAll().catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});
