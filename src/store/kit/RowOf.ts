import type { OperationType } from 'relay-runtime';

/** A row of a list that a query answers: `RowOf<StoreListQuery, 'store'>`. */
export type RowOf<Operation extends OperationType, Field extends keyof Operation['response']> =
  NonNullable<Operation['response'][Field]> extends readonly (infer Row)[] ? NonNullable<Row> : never;
