/*
 * Shows the progress of the current period as two totals and a chart by day. The totals come from
 * the period that the parent passes in, the days from a query of their own, and RecordView decides
 * whether there is a chart to draw.
 */
import type { ReactNode } from 'react';
import { graphql } from 'relay-runtime';

import type { CheckInventoryTrackingQuery } from '@/__generated__/CheckInventoryTrackingQuery.graphql';
import { RecordView } from '@/components/details/RecordView';
import { formatNumber } from '@/components/utils/numbers';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';

import { progressOf, type CountPeriod } from '../CountPeriod';
import { ProgressChart } from '../shared/ProgressChart';
import { useCountNews } from '../shared/useCountNews';
import { percentText } from './percentText';

const query = graphql`
  query CheckInventoryTrackingQuery($check_id: Int!) {
    storeCheckInventoryTracking(check_id: $check_id) {
      check_date
      count_product_quantity
    }
  }
`;

interface Props {
  period: CountPeriod;
  /** Loads the period again too. */
  onReload: () => void;
  header?: ReactNode;
}

/** How the current period came on, day by day. */
export function CountProgress({ period, onReload, header }: Props) {
  // News of a count reloads only the days here; the period belongs to the parent.
  const days = useGraphQuery<CheckInventoryTrackingQuery>(query, { check_id: period.db_id }, { force: true });
  useCountNews(() => days.reload());
  // Retrying must load both, or the days could be newer than the totals above them.
  function reload() {
    days.reload();
    onReload();
  }
  // An empty list is passed on as null below, so that it counts as no record rather than as an
  // empty chart. With 25 of 26 products counted, the second total reads 96.15%.
  const tracked = days.data?.storeCheckInventoryTracking;
  const { all, counted } = progressOf(period);
  return (
    <RecordView header={header} query={{ ...days, reload }} record={tracked?.length ? tracked : null}>
      {(entries) => (
        <ProgressChart
          figures={[
            ['Tổng SKU', formatNumber(all)],
            ['Tiến độ hoàn thành', `${percentText(counted, all)}%`],
          ]}
          days={entries.map(({ check_date, count_product_quantity }) => ({
            day: check_date,
            count: count_product_quantity,
          }))}
        />
      )}
    </RecordView>
  );
}
