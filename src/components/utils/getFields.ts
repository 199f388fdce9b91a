/** What each record holds in one field. No screen uses it. */
export const getFields = <Row, Field extends keyof Row>(rows: readonly Row[], field: Field) =>
  rows.map((row) => row[field]);
