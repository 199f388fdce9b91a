import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createContext, runInContext } from 'node:vm';

import { runExpo } from '../runExpo';
import { phoneParts } from './phoneParts';

const output = join(__dirname, '../../dist/android-code');

function readBundle() {
  runExpo(['export', '--platform', 'android', '--no-bytecode', '--no-minify', '--output-dir', output]);
  const folder = join(output, '_expo/static/js/android');
  const [name] = readdirSync(folder);
  return readFileSync(join(folder, name!), 'utf8');
}

/** How many modules an Android phone evaluates until sign-in stands: each one costs it time at every start. */
export async function measureModules() {
  const call = 'factory(global, metroRequire';
  const bundle = readBundle();
  if (!bundle.includes(call)) throw new Error('The bundle evaluates its modules in another way now');

  let modules = 0;
  const screens: Record<string, () => { runApplication: (name: string, setup: object) => void }> = {};
  const isThere = new Promise<number>((resolve, reject) => {
    const parts = phoneParts((text) => text === 'ĐĂNG NHẬP' && resolve(modules));
    const phone: Record<string, unknown> = {
      ...parts,
      countModule: () => (modules += 1),
      RN$registerCallableModule: (name: string, find: (typeof screens)[string]) => (screens[name] = find),
    };
    phone.global = phone;
    runInContext(bundle.replace(call, `countModule(), ${call}`), createContext(phone));
    screens.AppRegistry!().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
    setTimeout(() => reject(new Error('Sign-in was not drawn')), 20_000).unref();
  });
  return { start_modules: await isThere };
}
