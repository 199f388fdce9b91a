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

/** A file of a folder. No path leads out of it. */
export async function serveFile(folder: string, path: string) {
  const name = normalize(`/${path}`);
  try {
    const type = contentTypes[extname(name)] ?? 'application/octet-stream';
    return new Reply(await readFile(join(folder, name)), { 'Content-Type': type });
  } catch {
    return undefined;
  }
}

/** A file of the built web app, or its one page for every address that isn't a file. */
export const serveWebApp = (webRoot: string, path: string) =>
  serveFile(webRoot, extname(path) ? decodeURIComponent(path) : 'index.html');
