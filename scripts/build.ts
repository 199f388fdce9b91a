/** Builds what users get into `dist/`, and sees that the native projects can be made. */
import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';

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

compileGraphql();
runExpo(['export', '--platform', 'all', '--output-dir', join(root, 'dist/app')]);
nameSharedCode(join(root, 'dist/app'));
console.log('Built the web app and the Android and iOS bundles: dist/app');
tryNativeProjects();
console.log('Made the native projects from the configuration');
