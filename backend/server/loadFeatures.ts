import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

import type { defineFeature, Feature } from '../defineFeature';
import type { World } from '../world/createWorld';

const folder = join(__dirname, '../features');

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
    const module = require(file) as { default: ReturnType<typeof defineFeature> };
    const { types = {}, ...tables } = module.default(world);
    for (const [table, entries] of Object.entries(tables)) {
      Object.assign(all[table as keyof Feature], entries);
    }
    for (const [type, fields] of Object.entries(types)) {
      all.types[type] = { ...all.types[type], ...fields };
    }
  }
  return all;
}
