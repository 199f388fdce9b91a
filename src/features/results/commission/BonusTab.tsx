import { RecordView } from '@/components/details/RecordView';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { GetLiquidationApi } from '@/data/calls/earnings';
import { useCallQuery } from '@/data/useCallQuery';

import { BonusMonthCard } from './BonusMonthCard';
import type { CommissionTabProps } from './CommissionTabProps';
import { mergeCommissionWithLiquid } from './mergeCommissionWithLiquid';

/** The bonus by stars beside that for liquidated goods. The first is shown even if the second can't be had. */
export function BonusTab({ staffId, today, summary }: CommissionTabProps) {
  // Who has had none gets an answer without days, or without a record.
  const liquidation = useCallQuery(async (asked) => (await GetLiquidationApi(asked))?.details ?? [], {
    staff_id: staffId,
    from_date: today.subtract(2, 'month').startOf('month').format('YYYY-MM-DD'),
    to_date: today.endOf('month').format('YYYY-MM-DD'),
  });
  const liquidDays = liquidation.data;
  const starMonths = summary.data?.detail_latest_3_months_commission ?? [];
  const months = liquidDays ? mergeCommissionWithLiquid(starMonths, liquidDays, today) : starMonths;

  function reload() {
    summary.reload();
    liquidation.reload();
  }
  return (
    <RecordView query={{ ...summary, reload }} record={months.length > 0 ? months : null}>
      {(shown) => (
        <>
          {liquidation.isLoading || liquidDays ? null : <LoadFailedRow onRetry={liquidation.reload} />}
          {shown.map((month) => (
            <BonusMonthCard key={month.month} {...month} />
          ))}
        </>
      )}
    </RecordView>
  );
}
