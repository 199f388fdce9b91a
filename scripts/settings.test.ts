import { readFileSync } from 'node:fs';

const { checkAddresses } = require('./checkAddresses') as {
  checkAddresses: (env: Record<string, string | undefined>) => void;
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

test('a release names the addresses that are forgotten or open to listeners', () => {
  const names = settingsIn('.env.example', /^(EXPO_PUBLIC_[A-Z_]+)=/gm);
  const whole = Object.fromEntries(names.map((name) => [name, 'https://talvenoria.example']));
  expect(() => checkAddresses(whole)).not.toThrow();
  const wrong = { EXPO_PUBLIC_API_POSM_URL: undefined, EXPO_PUBLIC_API_URL: 'http://talvenoria.example' };
  expect(() => checkAddresses({ ...whole, ...wrong })).toThrow(
    /: EXPO_PUBLIC_API_URL, EXPO_PUBLIC_API_POSM_URL$/,
  );
});
