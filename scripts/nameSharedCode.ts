import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const script = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/;

/**
 * Expo has the page load the code that several screens share before the app starts. The first screen has no use for
 * it: now the page only names it, and the app loads it for the second (`src/platform/requireLater.js`).
 */
export function nameSharedCode(webRoot: string) {
  const file = join(webRoot, 'index.html');
  const page = readFileSync(file, 'utf8');
  writeFileSync(file, page.replace(script, '<meta name="shared-code" content="$1" />'));
}
