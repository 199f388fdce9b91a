interface AuditState {
  readonly status?: number | null;
  readonly difference_quantity?: number | null;
  readonly audit_time?: string | null;
  readonly audit_user?: {
    readonly db_id?: number | null;
    readonly name?: string | null;
    readonly employee_id?: string | null;
  } | null;
}

export interface Audited extends Pick<AuditState, 'status' | 'difference_quantity'> {
  readonly lastResult?: AuditState | null;
}

/** What is said of a product: its last result, where there is one. */
export const auditStateOf = ({ lastResult, status, difference_quantity }: Audited): AuditState =>
  lastResult ?? { status, difference_quantity };

/** What the employee has seen of a product who counts it again, or decides on its difference. */
export function seenOf(product: Audited) {
  const { status, difference_quantity, audit_time, audit_user } = auditStateOf(product);
  return { status, difference_quantity, audit_time, audit_user: audit_user?.db_id };
}
