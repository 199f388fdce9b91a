import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

import type { defineFeature, Feature } from '../defineFeature';
import type { World } from '../world/createWorld';

const folder = join(__dirname, '../features');

type Tree = Record<string, unknown>;

/** What each feature answers, found out by the first server that this process starts. */
const known = new Map<string, Feature>();

/** The same answers, whose feature is made when the first of them is asked for. */
function laterLike(answers: unknown, make: () => unknown): unknown {
  if (typeof answers === 'function') return (...given: unknown[]) => (make() as typeof answers)(...given);
  if (typeof answers !== 'object' || !answers || Array.isArray(answers)) return answers;
  const entries = Object.entries(answers).map(([name, inner]) => [
    name,
    laterLike(inner, () => (make() as Tree)[name]),
  ]);
  return Object.fromEntries(entries);
}

/** Making the data of all features takes longer than most tests, and each test starts a server but asks few of them. */
function loadFeature(file: string, world: World): Feature {
  const { default: create } = require(file) as { default: ReturnType<typeof defineFeature> };
  let made: Feature | undefined;
  const make = () => (made ??= create(world));
  const answers = known.get(file);
  if (answers) return laterLike(answers, make) as Feature;
  known.set(file, make());
  return make();
}

/** Everything that the features answer, merged into one. */
export function loadFeatures(world: World): Required<Feature> {
  const all: Required<Feature> = {
    query: {},
    mutation: {},
    types: {},
    rest: {},
    publicRest: {},
    permissions: {},
  };
  for (const name of readdirSync(folder).sort()) {
    const file = join(folder, name, 'answers.ts');
    if (!existsSync(file)) continue;
    const { types = {}, ...tables } = loadFeature(file, world);
    for (const [table, entries] of Object.entries(tables)) {
      Object.assign(all[table as keyof Feature], entries);
    }
    for (const [type, fields] of Object.entries(types)) {
      all.types[type] = { ...all.types[type], ...fields };
    }
  }
  return all;
}
