import { readFileSync } from 'node:fs';

/** The settings that a file reads or describes. */
const settingsIn = (file: string, pattern: RegExp) =>
  [...readFileSync(file, 'utf8').matchAll(pattern)].map(([, name]) => name);

test('.env.example describes every setting, and no other', () => {
  const read = ['src/config/settings.ts', 'src/platform/os.web.ts', 'app.config.ts'].flatMap((file) =>
    settingsIn(file, /(?:process\.env\.|setting\(')([A-Z_]+)/g),
  );
  expect(settingsIn('.env.example', /^([A-Z_]+)=/gm).sort()).toEqual([...new Set(read)].sort());
});
