import type { GetStoreAuditQuery } from '@/__generated__/GetStoreAuditQuery.graphql';
import type { RowOf } from '@/store/kit/RowOf';

export type CurrentAudit = RowOf<GetStoreAuditQuery, 'getStoreAudit'>;
