import type { IncomingMessage } from 'node:http';

import type { UploadedFile } from '../defineFeature';
import { keepFile } from '../world/files';
import type { World } from '../world/createWorld';

const BODY_LIMIT = 100 * 1024 * 1024;

export interface ReceivedCall {
  method: string;
  path: string;
  /** The fields of the query string and of the body, in one record. */
  fields: Record<string, unknown>;
  files: UploadedFile[];
  headers: IncomingMessage['headers'];
  token: string;
}

async function readAll(request: IncomingMessage) {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size > BODY_LIMIT) throw new Error('The body is too large');
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

/** `name[]=a&name[]=b` is the list `name`; anything else is a plain text. */
function namedTexts(pairs: Iterable<[string, string]>) {
  const texts: Record<string, string | string[]> = {};
  for (const [key, text] of pairs) {
    const name = key.replace(/\[\]$/, '');
    texts[name] = name === key ? text : [...(texts[name] ?? []), text];
  }
  return texts;
}

async function readForm(body: Buffer, type: string, world: World) {
  const form = await new Response(new Uint8Array(body), { headers: { 'content-type': type } }).formData();
  const texts: [string, string][] = [];
  const received: { field: string; place: number; file: File }[] = [];
  const places = new Map<string, number>();
  // The types know React Native's form only, which can't be read.
  for (const [key, value] of form as unknown as Iterable<[string, string | File]>) {
    const place = places.get(key) ?? 0;
    places.set(key, place + 1);
    if (typeof value === 'string') texts.push([key, value]);
    else received.push({ field: key.replace(/\[\]$/, ''), place, file: value });
  }
  const files = received.map(async ({ field, place, file }): Promise<UploadedFile> => {
    return { field, place, name: file.name, type: file.type, url: await keepFile(world, file) };
  });
  return { fields: namedTexts(texts), files: await Promise.all(files) };
}

async function readBody(request: IncomingMessage, world: World) {
  const type = request.headers['content-type'] ?? '';
  const body = await readAll(request);
  if (/^(multipart|application\/x-www-form-urlencoded)/.test(type)) return readForm(body, type, world);
  const fields = body.length > 0 ? (JSON.parse(body.toString('utf8')) as Record<string, unknown>) : {};
  return { fields, files: [] };
}

/** The token as any of the app's callers sends it. */
function tokenOf({ headers }: IncomingMessage) {
  const own = headers['talvenoria-employee-api-token'];
  return (Array.isArray(own) ? own[0] : own) || headers.authorization?.replace(/^Bearer /, '') || '';
}

export async function readCall(request: IncomingMessage, world: World): Promise<ReceivedCall> {
  const { pathname, searchParams } = new URL(request.url ?? '/', world.url);
  const { fields, files } = await readBody(request, world);
  return {
    method: request.method ?? 'GET',
    path: pathname,
    fields: { ...namedTexts(searchParams), ...fields },
    files,
    headers: request.headers,
    token: tokenOf(request),
  };
}
