import { readSchema } from './readSchema';
import { loadFeatures } from './server/loadFeatures';
import { createWorld } from './world/createWorld';

const schema = readSchema();
const { query, mutation, types } = loadFeatures(createWorld({ url: 'http://localhost' }));

test('every field that the app can ask for is answered, and nothing else is', () => {
  expect(Object.keys(query).sort()).toEqual(Object.keys(schema.getQueryType()!.getFields()).sort());
  expect(Object.keys(mutation).sort()).toEqual(Object.keys(schema.getMutationType()!.getFields()).sort());
  for (const [name, answers] of Object.entries(types)) {
    const type = schema.getType(name);
    const fields = type && 'getFields' in type ? Object.keys(type.getFields()) : [];
    expect(fields).toEqual(expect.arrayContaining(Object.keys(answers)));
  }
});
