import type { Dayjs } from 'dayjs';

import { GetListCommission, GetSalary } from '@/data/calls/earnings';
import { useAppSelector } from '@/store/hooks';

import { IncomeCard } from './IncomeCard';
import { MonthlyResult } from './MonthlyResult';

/** Where the bonuses can't be had, the total would be too low, so there is none then. */
async function askIncome(staff_id: string, month: Dayjs) {
  const [summary, salary] = await Promise.all([
    GetListCommission({ date: month.format('YYYY-MM-01') }),
    GetSalary({ staff_id, date: month.format('MM-YYYY') }),
  ]);
  const starBonusOf = (asked: Dayjs) =>
    summary?.detail_latest_3_months_commission?.find((entry) => entry.month === asked.format('YYYY-MM'))
      ?.commission ?? 0;
  return (
    salary && {
      salary,
      starBonus: starBonusOf(month),
      lastStarBonus: starBonusOf(month.subtract(1, 'month')),
    }
  );
}

/** What the employee has earned in a month before tax, part by part. */
export function DetailSalaryScreen() {
  const staffId = useAppSelector((state) => state.user.employee_id);
  return (
    <MonthlyResult title="Chi tiết thu nhập" whose={staffId ?? ''} ask={askIncome}>
      {(income, month) => <IncomeCard {...income} month={month} />}
    </MonthlyResult>
  );
}
