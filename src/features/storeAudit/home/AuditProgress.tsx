import type { ReactNode } from 'react';
import { graphql } from 'relay-runtime';

import type { GetChartStoreAuditQuantityByDayQuery } from '@/__generated__/GetChartStoreAuditQuantityByDayQuery.graphql';
import { RecordView } from '@/components/details/RecordView';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { ProgressChart } from '@/features/stockCount/shared/ProgressChart';

import type { CurrentAudit } from '../shared/CurrentAudit';
import { useAuditNews } from '../shared/useAuditNews';

const query = graphql`
  query GetChartStoreAuditQuantityByDayQuery($store_audit_id: Int!, $is_required_audit: Boolean) {
    getChartStoreAuditQuantityByDay(store_audit_id: $store_audit_id, is_required_audit: $is_required_audit) {
      audit_date
      count_product_quantity
    }
  }
`;

/** What share of the products that have to be counted are: 66.67, or a plain 0. */
function completionOf(audit: CurrentAudit | undefined) {
  const { total_counted_required_items: counted, total_required_audit_product: total } = audit ?? {};
  return total ? (((counted ?? 0) / total) * 100).toFixed(2) : 0;
}

interface Props {
  audit: CurrentAudit | undefined;
  /** Loads the audit again too. */
  onReload: () => void;
  header?: ReactNode;
}

/** How the count of the products that have to be counted goes on, day by day. */
export function AuditProgress({ audit, onReload, header }: Props) {
  const answer = useGraphQuery<GetChartStoreAuditQuantityByDayQuery>(
    query,
    { store_audit_id: audit?.db_id ?? 0, is_required_audit: true },
    { force: true, skip: !audit },
  );
  useAuditNews(answer.reload);
  function reload() {
    answer.reload();
    onReload();
  }
  const days = (answer.data?.getChartStoreAuditQuantityByDay ?? []).map((day) => ({
    day: day.audit_date,
    count: day.count_product_quantity,
  }));
  if (!audit) return header;
  return (
    <RecordView header={header} query={{ ...answer, reload }} record={answer.data}>
      {() => (
        <ProgressChart
          figures={[
            ['Tổng SKU', days.reduce((sum, { count }) => sum + (count ?? 0), 0)],
            ['Tỷ lệ h.Thành', `${completionOf(audit)} %`],
          ]}
          days={days}
        />
      )}
    </RecordView>
  );
}
