export type Rows<Row> = readonly (Row | null | undefined)[] | null | undefined;

const isGiven = <Row>(row: Row | null | undefined): row is Row => row != null;

/** The rows of a list as a service sends it: null stands in the place of one that it could not give. */
export const givenRows = <Row>(rows: Rows<Row>): readonly Row[] =>
  // The same list as long as the answer is the same: lists draw anew what has changed.
  rows?.every(isGiven) ? rows : (rows ?? []).filter(isGiven);
