import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';

import { useRealStore } from '@/components/stores/useRealStore';
import { useOnChange } from '@/components/utils/useOnChange';
import { useRounds } from '@/components/utils/useRounds';
import * as calls from '@/data/calls/earnings';
import { reportFault } from '@/data/reportFault';
import { quietly } from '@/data/rest/restResult';
import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

type AnswerOf<Call extends (...variables: never[]) => Promise<unknown>> = Awaited<ReturnType<Call>>;

/** Each figure is undefined until its service has answered, and null when it has none. */
export interface Earnings {
  commission?: calls.CommissionSummary | null;
  salary?: AnswerOf<typeof calls.GetSalary> | null;
  storeKpiRevenueBi?: AnswerOf<typeof calls.StoreKpiRevenueBiQuery>[number];
  commissionDateEstimate?: calls.CommissionEstimate | null;
  commisionMonthEstimate?: calls.CommissionEstimate | null;
  commissionPrevMonth?: calls.CommissionEstimate | null;
  liquidationBonus?: calls.LiquidationBonus | null;
  delivery?: calls.DeliveryReport | null;
  commissionStar?: calls.CommissionStar | null;
}

/** A figure whose service failed is not the same as one that is not there. */
export type EarningsFailures = { [Key in keyof Earnings]?: boolean };

interface Held {
  today: string;
  storeId?: number;
  figures: Earnings;
  failures: EarningsFailures;
}

const wholeMonth = (month: Dayjs) => ({
  from_date: month.startOf('month').format('YYYY-MM-DD'),
  to_date: month.endOf('month').format('YYYY-MM-DD'),
});

type Calls = { [Key in keyof Earnings]?: Promise<Earnings[Key]> };

const askOfStore = (code: string | null | undefined): Calls => {
  const { from_date, to_date } = wholeMonth(dayjs());
  return {
    storeKpiRevenueBi: code
      ? calls
          .StoreKpiRevenueBiQuery({ StoreID: code, FromDate: from_date, ToDate: to_date })
          .then(([first]) => first)
      : Promise.resolve(null),
  };
};

function askOfStaff(staff_id: string): Calls {
  const thisMonth = dayjs();
  const lastMonth = thisMonth.subtract(1, 'month');
  const monthOf = (month: Dayjs) => ({ staff_id, month: month.format('MM'), year: month.format('YYYY') });
  const { from_date, to_date } = wholeMonth(thisMonth);

  return {
    commission: calls.GetListCommission({}),
    salary: calls.GetSalary({ staff_id, date: thisMonth.format('MM-YYYY') }, quietly),
    commissionDateEstimate: calls.GetCommissionDateEstimate({ staff_id }, quietly),
    commisionMonthEstimate: calls.GetCommissionMonthEstimate(monthOf(thisMonth), quietly),
    commissionPrevMonth: calls.GetCommissionMonthEstimate(monthOf(lastMonth), quietly),
    liquidationBonus: calls.GetLiquidationApi({ staff_id, from_date, to_date }, quietly),
    delivery: calls.ReportDeliveryApi(quietly),
    commissionStar: calls.GetCommisionStarApi(wholeMonth(lastMonth), quietly),
  };
}

/**
 * What the employee earns and how their store does. All figures are asked for at once, and each is shown when it
 * comes. Of another store, only its own result is asked.
 */
export function useEarnings() {
  const { employee_id: staffId, is_outsider } = useAppSelector((state) => state.user);
  const store = useRealStore();
  const shouldShowCommission = useAppSelector((state) => state.lastHome.shouldShowCommission);
  const storeId = store?.db_id;
  const today = useToday();
  const [held, setHeld] = useState<Held>({ storeId, today, figures: {}, failures: {} });
  const beginStaffRound = useRounds();
  const beginStoreRound = useRounds();
  const dispatch = useAppDispatch();

  // Yesterday's figures say nothing about today, and the result of the store before nothing about this one.
  if (held.today !== today) setHeld({ storeId, today, figures: {}, failures: {} });
  else if (held.storeId !== storeId) {
    setHeld({
      ...held,
      storeId,
      figures: { ...held.figures, storeKpiRevenueBi: undefined },
      failures: { ...held.failures, storeKpiRevenueBi: false },
    });
  }

  function receive(key: keyof Earnings, answer: Earnings[keyof Earnings]) {
    setHeld((last) => ({
      ...last,
      figures: { ...last.figures, [key]: answer ?? last.figures[key] ?? null },
      failures: { ...last.failures, [key]: false },
    }));
    if (key === 'commission' && answer) {
      const { detail_latest_3_months_commission: months } = answer as calls.CommissionSummary;
      dispatch(actions.saveLastHome({ shouldShowCommission: Boolean(months?.length) }));
    }
  }
  const fail = (key: keyof Earnings) =>
    setHeld((last) => ({ ...last, failures: { ...last.failures, [key]: true } }));

  const isStaff = is_outsider !== 1;
  async function load(counts: () => boolean, asked: Calls) {
    await Promise.all(
      Object.entries(asked).map(([key, call]) =>
        call.then(
          (answer) => counts() && receive(key as keyof Earnings, answer),
          (error: unknown) => {
            reportFault(error);
            if (counts()) fail(key as keyof Earnings);
          },
        ),
      ),
    );
  }
  async function loadStoreResult() {
    if (isStaff) await load(beginStoreRound(), askOfStore(store?.code));
  }
  async function loadEarnings() {
    if (isStaff) await Promise.all([load(beginStaffRound(), askOfStaff(staffId ?? '')), loadStoreResult()]);
  }
  useOnChange(storeId, () => void loadStoreResult());

  return {
    shouldShowCommission: isStaff && shouldShowCommission,
    earnings: { figures: held.figures, failures: held.failures },
    loadEarnings,
  };
}
