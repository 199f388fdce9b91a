interface Created {
  /** In seconds. */
  readonly created_at?: number | null;
}

export const newestFirst = <Row extends Created>(rows: readonly Row[] | null | undefined) =>
  [...(rows ?? [])].sort((one, other) => (other.created_at ?? 0) - (one.created_at ?? 0));
