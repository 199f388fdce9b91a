import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';

import { Reply } from '../replies';

const contentTypes: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.ico': 'image/x-icon',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** A file of the built web app, or its one page for every address that isn't a file. */
export async function serveWebApp(webRoot: string, path: string) {
  const name = normalize(decodeURIComponent(path));
  const extension = extname(name);
  const file = extension ? join(webRoot, name) : join(webRoot, 'index.html');
  try {
    const type = contentTypes[extension || '.html'] ?? 'application/octet-stream';
    return new Reply(await readFile(file), { 'Content-Type': type });
  } catch {
    return undefined;
  }
}
