const { readFileSync } = require('node:fs');

/** What is no service, or only for developers. */
const notNeeded = ['EXPO_PUBLIC_BACKEND_URL', 'EXPO_PUBLIC_LINK_TEST_PAGE_URL'];

/** Without them, the company directory lets nobody in, and other services refuse everybody. */
const identifiers = [
  'EXPO_PUBLIC_DIRECTORY_TENANT_ID',
  'EXPO_PUBLIC_DIRECTORY_CLIENT_ID',
  'EXPO_PUBLIC_LOG_AUTHORIZATION',
  'EXPO_PUBLIC_EMAIL_API_KEY',
  'EXPO_PUBLIC_DIGITAL_CHANGE_PASSWORD_TOKEN',
  'EXPO_PUBLIC_MAP_KEY',
  'EXPO_PUBLIC_ONESIGNAL_APP_ID',
];

/** Every address that the app's settings read, by its name. */
function addressNames() {
  const settings = readFileSync(require.resolve('../src/config/settings.ts'), 'utf8');
  const names = [...settings.matchAll(/EXPO_PUBLIC_(?:API_\w+|\w+_URL)\b/g)].map(([name]) => name);
  return [...new Set(names)].filter((name) => !notNeeded.includes(name));
}

/**
 * Refuses to publish an app with a forgotten setting, which would only show as a feature that never answers, or with
 * an address over which anybody could listen.
 */
function checkSettings(env) {
  const wrong = [
    ...addressNames().filter((name) => !env[name]?.startsWith('https://')),
    ...identifiers.filter((name) => !env[name]),
  ];
  if (wrong.length > 0) {
    throw new Error(
      `What is published needs every service's address, with https, the directory's IDs and the services' keys. Set in .env: ${wrong.join(', ')}`,
    );
  }
}

module.exports = { checkSettings };
