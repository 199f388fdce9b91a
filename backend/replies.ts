import { currentCall } from './awkward/currentCall';

/** An answer that is not JSON, or needs a status or headers of its own. */
export class Reply {
  constructor(
    readonly body: string | Buffer,
    readonly headers: Record<string, string> = {},
    readonly status = 200,
  ) {}
}

export const html = (body: string) => new Reply(body, { 'Content-Type': 'text/html; charset=utf-8' });

const meta = { code: 200, message: 'Success' };

/** The envelope in which most REST services answer with one record. */
export const record = (data: unknown = {}) => ({ meta, data: { record: data } });

/** The same with a list. `next` is the cursor of the next page, if there is one. */
export const records = (data: readonly unknown[], next: string | number | null = null) => ({
  meta,
  data: { records: data, pagination: { next } },
});

/** Thrown by an answer that refuses: the app shows the message, or each field's own. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly status = 400,
    readonly validation?: Record<string, string[]>,
  ) {
    super(message);
  }
}

/** One page of a list that counts its pages from 0. */
export const pageOf = <Row>(
  rows: readonly Row[],
  { page = 0, limit = 20 }: { page?: number; limit?: number },
) => {
  const all = currentCall.getStore()?.oddities.lengthen(rows, limit) ?? rows;
  return all.slice(page * limit, (page + 1) * limit);
};

type Wanted = number | string | null;

/** The same for the services that count their pages from 1. A query string brings its numbers as texts. */
export const pageFrom1 = <Row>(rows: readonly Row[], page?: Wanted, limit?: Wanted) =>
  pageOf(rows, { page: Number(page ?? 1) - 1, limit: Number(limit ?? 20) });
