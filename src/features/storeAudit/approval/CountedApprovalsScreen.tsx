import { COUNTED_ONES, NO_FILTER } from '../shared/AuditFilter';
import { useKnownAudit } from '../shared/useCurrentAudit';
import { ApprovalList } from './ApprovalList';

/** What has been counted in the current audit, for its supervisor. */
export const CountedApprovalsScreen = () => (
  <ApprovalList
    title="Danh sách SKU đã kiểm"
    audit={useKnownAudit()}
    firstFilter={{ ...NO_FILTER, status: COUNTED_ONES }}
    isCounted
  />
);
