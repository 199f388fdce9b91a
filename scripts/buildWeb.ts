/** Builds the web app into `dist/web`, to be served by the local back end. */
import { join } from 'node:path';

import { compileGraphql } from './compileGraphql';
import { nameSharedCode } from './nameSharedCode';
import { runExpo } from './runExpo';

export const webRoot = join(__dirname, '../dist/web');

/** Tests and bench never meet a real service, whatever this machine's settings say. */
const noSettings = Object.fromEntries(
  Object.keys(process.env)
    .filter((name) => name.startsWith('EXPO_PUBLIC_'))
    .map((name) => [name, undefined]),
);

export function buildWeb() {
  compileGraphql();
  runExpo(['export', '--platform', 'web', '--output-dir', webRoot], {
    env: { ...noSettings, EXPO_NO_DOTENV: '1' },
  });
  nameSharedCode(webRoot);
}

if (require.main === module) buildWeb();
