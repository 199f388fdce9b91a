import { Reply } from '../replies';
import { perWorld, type World } from './createWorld';

const filesOf = perWorld(() => new Map<string, { type: string; content: Buffer }>());

/** Keeps an uploaded file and gives the address under which it is served back. */
export async function keepFile(world: World, file: File) {
  const files = filesOf(world);
  const path = `${files.size + 1}/${encodeURIComponent(file.name)}`;
  files.set(path, { type: file.type, content: Buffer.from(await file.arrayBuffer()) });
  return `${world.url}/uploads/${path}`;
}

export function keptFile(world: World, id: string, name: string) {
  const file = filesOf(world).get(`${id}/${encodeURIComponent(name)}`);
  return file && new Reply(file.content, { 'Content-Type': file.type });
}
