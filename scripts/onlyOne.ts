import { readFileSync, rmSync, writeFileSync } from 'node:fs';

const pause = (milliseconds: number) =>
  Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, milliseconds);

/** Gives false when the lock is another's that still runs. What a killed process has left counts for nothing. */
function take(lock: string) {
  try {
    writeFileSync(lock, String(process.pid), { flag: 'wx' });
    return true;
  } catch {
    try {
      process.kill(Number(readFileSync(lock, 'utf8')) || process.pid, 0);
    } catch {
      rmSync(lock, { force: true });
    }
    return false;
  }
}

/** Runs some work while no other process does the same: they wait for each other at a lock file. */
export function onlyOne<Result>(lock: string, work: () => Result): Result {
  while (!take(lock)) pause(100);
  try {
    return work();
  } finally {
    rmSync(lock, { force: true });
  }
}
