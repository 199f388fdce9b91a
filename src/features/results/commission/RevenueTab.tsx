import type { Dayjs } from 'dayjs';
import { useRef, useState } from 'react';

import { Card } from '@/components/Card';
import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import { RecordView } from '@/components/details/RecordView';
import { GetCommisionTargetDate, GetCommissionMonthEstimate } from '@/data/calls/earnings';

import type { CommissionTabProps } from './CommissionTabProps';
import { RevenueDialog, type RevenueDay } from './RevenueDialog';
import { RevenueMonth, type MonthTargets } from './RevenueMonth';

async function askTargets(staff_id: string, month: Dayjs): Promise<MonthTargets> {
  const [targets, estimate] = await Promise.all([
    GetCommisionTargetDate({
      staff_id,
      start_date: month.startOf('month').format('YYYY-MM-DD'),
      end_date: month.endOf('month').format('YYYY-MM-DD'),
    }),
    GetCommissionMonthEstimate({ staff_id, month: month.format('MM'), year: month.format('YYYY') }),
  ]);
  return { targets, estimate };
}

/** What the employee has sold in each month, with the targets and the bonus for them. */
export function RevenueTab({ staffId, today, summary }: CommissionTabProps) {
  const [shownDays, setShownDays] = useState<readonly RevenueDay[]>();
  const noAnswers = () => ({ beside: summary.data, months: new Map<string, Promise<MonthTargets>>() });
  const answers = useRef(noAnswers());

  /** A month that was opened before is not asked for again, unless that has failed, or its revenue was loaded anew. */
  function targetsOf(month: Dayjs) {
    const key = month.format('YYYY-MM');
    if (answers.current.beside !== summary.data) answers.current = noAnswers();
    const { months } = answers.current;
    const known = months.get(key);
    if (known) return known;
    const asked = askTargets(staffId, month);
    months.set(key, asked);
    asked.catch(() => months.delete(key));
    return asked;
  }

  return (
    <>
      <RecordView query={summary} record={summary.data}>
        {({ detail_latest_3_months_revenue: revenue }) =>
          [0, 1, 2].map((back) => {
            const month = today.subtract(back, 'month');
            return (
              <Card key={back}>
                <CollapsibleSection title={`Tháng ${month.format('MM-YYYY')}`} startsOpen={false}>
                  <RevenueMonth
                    days={revenue?.[month.format('YYYY-MM')]}
                    ask={() => targetsOf(month)}
                    onShowDays={setShownDays}
                  />
                </CollapsibleSection>
              </Card>
            );
          })
        }
      </RecordView>
      {shownDays ? <RevenueDialog days={shownDays} onClose={() => setShownDays(undefined)} /> : null}
    </>
  );
}
