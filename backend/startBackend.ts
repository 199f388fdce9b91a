import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

import { createOddities } from './awkward/createOddities';
import { controlPage, obeyControl } from './control';
import { html } from './replies';
import { createAnswers } from './server/createAnswers';
import { createFailures, NO_ANSWER, type Failure } from './server/createFailures';
import { isOwnOrigin } from './server/isOwnOrigin';
import { readCall } from './server/readCall';
import { refusalBody, sendAnswer } from './server/sendAnswer';
import { serveWebApp } from './server/serveWebApp';
import { createWorld } from './world/createWorld';

export interface BackendSettings {
  /** 0 takes any free port. */
  port?: number;
  host?: string;
  /** The address under which others reach the server, if it isn't this machine's own. */
  url?: string;
  /** The folder of the built web app, to serve it too. */
  webRoot?: string;
  /** What time it is when the server starts; the real time if absent. */
  now?: string;
  /** Keeps employees signed in over a restart. */
  sessionKey?: string;
  /**
   * Any number but 0 makes the services awkward: all that their schema allows happens, and each number makes it
   * happen to other records.
   */
  awkward?: number;
}

export interface CallRecord {
  /** The operation's name, or the method and path. */
  name: string;
  variables: Record<string, unknown>;
  fileNames: string[];
}

/** Stands in for all of the chain's services, on this machine and in memory. */
export async function startBackend(settings: BackendSettings = {}) {
  const { port = 0, host = '127.0.0.1', webRoot, now, sessionKey, awkward } = settings;
  const failures = createFailures({ isAwkward: Boolean(awkward) });
  const calls: CallRecord[] = [];

  const server = createServer((request, response) => {
    handle(request, response).catch((error: unknown) => {
      console.error(error);
      sendAnswer(response, refusalBody(500, 'Lỗi máy chủ'), 500);
    });
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(port, host, resolve);
  });
  const url = settings.url ?? `http://localhost:${(server.address() as AddressInfo).port}`;
  const world = createWorld({ url, now, sessionKey, isAwkward: Boolean(awkward) });
  const find = createAnswers(world, awkward ? createOddities(awkward) : undefined);

  async function handle(request: IncomingMessage, response: ServerResponse) {
    // A browser silently repeats a call whose reused connection broke; with a new one each time, it doesn't.
    response.setHeader('Connection', 'close');
    const { origin } = request.headers;
    if (origin) {
      if (!isOwnOrigin(origin, url))
        return sendAnswer(response, refusalBody(403, `Không phục vụ ${origin}`), 403);
      response.setHeader('Access-Control-Allow-Origin', origin);
      response.setHeader('Vary', 'Origin');
    }
    if (request.method === 'OPTIONS') return allowCall(request, response);

    const received = await readCall(request, world);
    const { method, path, fields, files } = received;
    if (path === '/control' || (path === '/' && !webRoot)) {
      const isOrder = method === 'POST';
      return sendAnswer(
        response,
        isOrder ? obeyControl(failures, fields) : html(controlPage(url, calls, failures)),
      );
    }

    const question = find(received);
    if (!question) {
      const page = method === 'GET' && webRoot ? await serveWebApp(webRoot, path) : undefined;
      if (page) return sendAnswer(response, page);
      console.error(`The back end has no answer for ${method} ${path}`);
      return sendAnswer(response, refusalBody(404, `Không có dịch vụ ${path}`), 404);
    }

    const { name, variables } = question;
    calls.push({ name, variables, fileNames: files.map((file) => file.name) });
    const answer = await failures.answer(question, `${method} ${path}`);
    if (answer === NO_ANSWER) request.socket.destroy();
    else sendAnswer(response, answer.body, answer.status);
  }

  return {
    url,
    world,
    /** Every call that came in, the oldest first; or only those of one name. */
    calls: (name?: string) => calls.filter((call) => !name || call.name === name),
    /**
     * Makes a call fail, once, several times or until it is mended. It is known by its operation's name,
     * or by its method and path: `fail('StoreListQuery', 500)`, `fail('GET /me/...', 'offline', 1)`.
     */
    fail: (call: string, failure: Failure, times?: number) => failures.plan(call, failure, times),
    /** The calls that were to fail, and never came. */
    unusedFailures: failures.unused,
    /** Lets one call, or all of them, work again. */
    mend: (call?: string) => failures.mend(call),
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}

export type Backend = Awaited<ReturnType<typeof startBackend>>;

/** The dev server's page comes from another port, and so asks first. */
function allowCall({ headers }: IncomingMessage, response: ServerResponse) {
  response.writeHead(204, {
    'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
    'Access-Control-Allow-Headers': headers['access-control-request-headers'] ?? '*',
    'Access-Control-Max-Age': '7200',
  });
  response.end();
}
