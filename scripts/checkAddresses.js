const { readFileSync } = require('node:fs');

/** What is no service: only this machine uses it. */
const local = 'EXPO_PUBLIC_BACKEND_URL';

/** Every address that the app's settings read, by its name. */
function addressNames() {
  const settings = readFileSync(require.resolve('../src/config/settings.ts'), 'utf8');
  const names = [...settings.matchAll(/EXPO_PUBLIC_(?:API_\w+|\w+_URL)\b/g)].map(([name]) => name);
  return [...new Set(names)].filter((name) => name !== local);
}

/**
 * Refuses to write a forgotten address into a release, where it would only show as a feature that never answers,
 * or one over which anybody could listen.
 */
function checkAddresses(env) {
  const wrong = addressNames().filter((name) => !env[name]?.startsWith('https://'));
  if (wrong.length > 0) {
    throw new Error(`A release needs every service's address, with https. Set in .env: ${wrong.join(', ')}`);
  }
}

module.exports = { checkAddresses };
