import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
} from 'node:fs';
import { join } from 'node:path';

import { compileGraphql } from './compileGraphql';
import { nameSharedCode } from './nameSharedCode';
import { onlyOne } from './onlyOne';
import { runExpo } from './runExpo';

const root = join(__dirname, '..');
const builds = join(root, 'dist/web');

const folders = ['src', 'public', 'backend/features'];
const isInBuild = /^(src|public)(?!.*(__generated__|__mocks__|\.test\.))|\.graphql$/;
const settings = ['index.ts', 'app.config.ts', 'babel.config.js', 'metro.config.js', 'relay.config.json'];
const tools = ['package-lock.json', 'scripts/buildWeb.ts', 'scripts/nameSharedCode.ts'];

/** The same for the same sources. */
function fingerprint() {
  const found = folders.flatMap((folder) =>
    readdirSync(join(root, folder), { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile())
      .map((entry) => join(entry.parentPath, entry.name).slice(root.length + 1)),
  );
  const hash = createHash('sha1');
  for (const path of [...found.filter((name) => isInBuild.test(name)).sort(), ...settings, ...tools]) {
    hash.update(`${path}\n`).update(readFileSync(join(root, path)));
  }
  return hash.digest('hex').slice(0, 12);
}

/** Tests and bench never meet a real service, whatever this machine's settings say. */
const noSettings = Object.fromEntries(
  Object.keys(process.env)
    .filter((name) => name.startsWith('EXPO_PUBLIC_'))
    .map((name) => [name, undefined]),
);

/** Whoever started before the last changes may still show an older build. */
const KEPT = 4;

function removeOldBuilds() {
  const age = (name: string) => statSync(join(builds, name)).mtimeMs;
  const oldest = readdirSync(builds).sort((one, other) => age(other) - age(one));
  for (const name of oldest.slice(KEPT)) rmSync(join(builds, name), { recursive: true, force: true });
}

/**
 * Builds the web app, to be served by the local back end, and gives its folder. While the sources stay as they are,
 * the build that is there does, for everybody who asks at the same time too.
 */
export function buildWeb(): string {
  const folder = join(builds, fingerprint());
  mkdirSync(builds, { recursive: true });
  onlyOne(join(root, 'dist/building'), () => {
    if (existsSync(folder)) return utimesSync(folder, new Date(), new Date());
    const unfinished = join(root, 'dist/unfinished');
    rmSync(unfinished, { recursive: true, force: true });
    compileGraphql();
    runExpo(['export', '--platform', 'web', '--output-dir', unfinished], {
      env: { ...noSettings, EXPO_NO_DOTENV: '1' },
    });
    nameSharedCode(unfinished);
    renameSync(unfinished, folder);
    removeOldBuilds();
  });
  return folder;
}

/** The same for all that one program starts, whatever is changed meanwhile. */
export const webRoot = () => (process.env.BUILT_WEB_APP ??= buildWeb());

if (require.main === module) console.log(buildWeb());
