/**
 * `saysDone` for services that may leave the field empty when it was done. Only "false" is a no, and an answer without
 * the field proves nothing.
 */
export function hasRun(answer: object): true | null {
  const fields: unknown[] = Object.values(answer);
  return (fields.length > 0 && !fields.includes(false)) || null;
}
