/** Sees that everything can be built: the web app, both phones' bundles, and the native projects. */
import { cpSync, mkdirSync, mkdtempSync, readdirSync, renameSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, relative } from 'node:path';

import { compileGraphql } from './compileGraphql';
import { nameSharedCode } from './nameSharedCode';
import { runExpo } from './runExpo';

const root = join(__dirname, '..');

const leftOut = ['.git', '.expo', 'node_modules', 'dist', 'android', 'ios'];

/** The Android and iOS projects, made from the app's configuration in a copy that is then thrown away. */
function tryNativeProjects() {
  const copy = mkdtempSync(join(tmpdir(), 'talvenoria-native-'));
  try {
    cpSync(root, copy, { recursive: true, filter: (path) => !leftOut.includes(relative(root, path)) });
    symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'), 'junction');
    runExpo(['prebuild', '--no-install'], { cwd: copy, env: { CI: '1' } });
  } finally {
    rmSync(copy, { recursive: true });
  }
}

/** What makes crash reports readable, and would otherwise lie in what phones load or in what everybody can open. */
function keepSourceMapsApart(app: string, maps: string) {
  rmSync(maps, { recursive: true, force: true });
  for (const name of readdirSync(app, { recursive: true, encoding: 'utf8' })) {
    if (!name.endsWith('.map')) continue;
    mkdirSync(dirname(join(maps, name)), { recursive: true });
    renameSync(join(app, name), join(maps, name));
  }
}

const app = join(root, 'dist/trial');

compileGraphql();
runExpo(['export', '--platform', 'all', '--source-maps', '--output-dir', app]);
keepSourceMapsApart(app, join(root, 'dist/source-maps'));
nameSharedCode(app);
console.log(
  'Built the web app and the Android and iOS bundles, to be tried: dist/trial. Their source maps: dist/source-maps',
);
tryNativeProjects();
console.log('Made the native projects from the configuration');
