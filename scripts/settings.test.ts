import { readFileSync } from 'node:fs';

const { checkSettings } = require('./checkSettings') as {
  checkSettings: (env: Record<string, string | undefined>) => void;
};

/** The settings that a file reads or describes. */
const settingsIn = (file: string, pattern: RegExp) =>
  [...readFileSync(file, 'utf8').matchAll(pattern)].map(([, name]) => name);

test('.env.example describes every setting, and no other', () => {
  const read = [
    'src/config/settings.ts',
    'src/platform/os.web.ts',
    'app.config.ts',
    'plugins/withCompanySignature.js',
  ].flatMap((file) => settingsIn(file, /(?:process\.env\.|setting\('|'(?=ANDROID_KEY))([A-Z_]+)/g));
  expect(settingsIn('.env.example', /^([A-Z_]+)=/gm).sort()).toEqual([...new Set(read)].sort());
});

test('what is published names the settings that are forgotten, and addresses open to listeners', () => {
  const names = settingsIn('.env.example', /^(EXPO_PUBLIC_[A-Z_]+)=/gm);
  const whole = Object.fromEntries(names.map((name) => [name, 'https://talvenoria.example']));
  expect(() => checkSettings({ ...whole, EXPO_PUBLIC_LINK_TEST_PAGE_URL: '' })).not.toThrow();
  const wrong = {
    EXPO_PUBLIC_API_POSM_URL: undefined,
    EXPO_PUBLIC_API_URL: 'http://talvenoria.example',
    EXPO_PUBLIC_DIRECTORY_TENANT_ID: '',
    EXPO_PUBLIC_LOG_AUTHORIZATION: undefined,
  };
  expect(() => checkSettings({ ...whole, ...wrong })).toThrow(
    /: EXPO_PUBLIC_API_URL, EXPO_PUBLIC_API_POSM_URL, EXPO_PUBLIC_DIRECTORY_TENANT_ID, EXPO_PUBLIC_LOG_AUTHORIZATION$/,
  );
});
