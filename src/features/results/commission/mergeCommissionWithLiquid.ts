import dayjs, { type Dayjs } from 'dayjs';

import type { CommissionSummary, LiquidationBonus } from '@/data/calls/earnings';

export type StarMonth = NonNullable<CommissionSummary['detail_latest_3_months_commission']>[number];

export interface BonusDay {
  TransDate: string;
  Total?: number | null;
  LiquidBonus?: number | null;
}

/** Without its liquidation bonus as long as that isn't known. */
export interface BonusMonth {
  month: string;
  commission: number;
  totalLiquid?: number;
  details: BonusDay[];
}

/** Puts both bonuses side by side for every day of the months that has come, the last day first. */
export function mergeCommissionWithLiquid(
  months: readonly StarMonth[],
  liquidDays: NonNullable<LiquidationBonus['details']>,
  today: Dayjs,
): BonusMonth[] {
  const liquidOf = new Map(liquidDays.map(({ date, total }) => [date, Number(total)]));
  return months.map(({ month, commission, details }) => {
    const starOf = new Map(details?.map(({ TransDate, Total }) => [TransDate, Total]));
    const first = dayjs(`${month}-01`);
    const end = first.endOf('month');
    const last = end.isAfter(today) ? today : end;
    const days = Array.from({ length: last.diff(first, 'day') + 1 }, (_, back) => {
      const TransDate = last.subtract(back, 'day').format('YYYY-MM-DD');
      return {
        TransDate,
        Total: starOf.get(TransDate) ?? null,
        LiquidBonus: liquidOf.get(TransDate) ?? null,
      };
    });
    const totalLiquid = days.reduce((sum, { LiquidBonus }) => sum + (LiquidBonus ?? 0), 0);
    return { month, commission, totalLiquid, details: days };
  });
}
