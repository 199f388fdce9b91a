import { COUNTED_ONES, NO_FILTER } from '../shared/AuditFilter';
import { useKnownAudit } from '../shared/useCurrentAudit';
import { ApprovalList } from './ApprovalList';

/** What has been counted in the current audit, for its supervisor. */
export function CountedApprovalsScreen() {
  const audit = useKnownAudit();
  return (
    <ApprovalList
      key={audit?.db_id}
      title="Danh sách SKU đã kiểm"
      audit={audit}
      firstFilter={{ ...NO_FILTER, status: COUNTED_ONES }}
      isCounted
    />
  );
}
