/** For `send`, where a GraphQL service tells no more than that it was done: an empty field in its answer proves nothing. */
export const saysDone = (answer: object): true | null =>
  Object.values(answer).every((field) => field != null && field !== false) || null;
