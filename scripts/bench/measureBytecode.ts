import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { runExpo } from '../runExpo';

/** What an Android phone loads at its start: all of the app's code, compiled. */
export function measureBytecode() {
  const output = join(__dirname, '../../dist/android');
  runExpo(['export', '--platform', 'android', '--source-maps', '--output-dir', output]);
  const files = readdirSync(output, { recursive: true, encoding: 'utf8' });
  const bytes = files
    .filter((file) => file.endsWith('.hbc'))
    .reduce((sum, file) => sum + statSync(join(output, file)).size, 0);
  return { android_bytecode_kb: bytes / 1024 };
}
