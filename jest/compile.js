const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { relative } = require('node:path');

const babelJest = require('babel-jest').default;

const settings = ['babel.config.js', 'relay.config.json', 'package-lock.json'].map((name) =>
  readFileSync(require.resolve(`../${name}`)),
);

/**
 * Babel as ever, but what it compiled is found again by each file's content alone: faster than asking Babel for its
 * settings every time, and good for every copy of the project on this machine.
 */
module.exports = {
  createTransformer(options) {
    const { process, processAsync } = babelJest.createTransformer(options);
    const base = [...settings, JSON.stringify(options), globalThis.process.version].reduce(
      (hash, part) => hash.update(part),
      createHash('sha1'),
    );
    return {
      process,
      processAsync,
      getCacheKey: (source, path, { config }) =>
        base.copy().update(relative(config.rootDir, path)).update(source).digest('hex'),
    };
  },
};
