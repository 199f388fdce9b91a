/**
 * For `send`, where a service tells no more than that it was done: an empty answer, or an empty field in it, proves
 * nothing.
 */
export function saysDone(answer: object): true | null {
  const fields: unknown[] = Object.values(answer);
  return (fields.length > 0 && fields.every((field) => field != null && field !== false)) || null;
}
