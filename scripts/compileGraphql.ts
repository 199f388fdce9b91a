/** Merges the features' schemas into `schema.graphql` and compiles the app's operations against it. */
import { execFileSync } from 'node:child_process';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { printSchema } from 'graphql';

import { readSchema } from '../backend/readSchema';

export function compileGraphql() {
  const root = join(__dirname, '..');
  const target = join(root, 'schema.graphql');
  const text = printSchema(readSchema());
  if (readIfThere(target) !== text) writeFileSync(target, text);
  mkdirSync(join(root, 'src/__generated__'), { recursive: true });
  execFileSync(process.execPath, [join(root, 'node_modules/relay-compiler/cli.js')], {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
}

function readIfThere(path: string) {
  try {
    return readFileSync(path, 'utf8');
  } catch {
    return undefined;
  }
}

if (require.main === module) compileGraphql();
