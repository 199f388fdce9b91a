import type { Dayjs } from 'dayjs';

import type { CommissionSummary } from '@/data/calls/earnings';
import type { GraphQuery } from '@/data/graphql/useGraphQuery';

export interface CommissionTabProps {
  staffId: string;
  /** The day on which the screen was opened. */
  today: Dayjs;
  summary: GraphQuery<CommissionSummary>;
}
