import type { ServerResponse } from 'node:http';

import { Reply } from '../replies';

export function sendAnswer(response: ServerResponse, answer: unknown, status = 200) {
  const reply =
    answer instanceof Reply
      ? answer
      : new Reply(
          JSON.stringify(answer ?? null),
          { 'Content-Type': 'application/json; charset=utf-8' },
          status,
        );
  response.writeHead(reply.status, reply.headers).end(reply.body);
}

/** A refusal in all the forms in which the app's services write one. */
export const refusalBody = (status: number, message: string) => ({
  errorCode: status,
  error: message,
  meta: { code: status, message },
  errors: [{ message }],
});
