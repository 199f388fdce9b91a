import { readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { buildASTSchema, concatAST, parse, Source } from 'graphql';

const features = join(__dirname, 'features');

/** One schema from the part that each feature keeps beside its answers. */
export function readSchema() {
  const documents = readdirSync(features, { recursive: true, encoding: 'utf8' })
    .filter((path) => path.endsWith('schema.graphql'))
    .sort()
    .map((path) => parse(new Source(readFileSync(join(features, path), 'utf8'), path)));
  return buildASTSchema(concatAST(documents));
}
