/*
 * Answers what stores achieve and what the signed-in employee sells and earns, for the GraphQL
 * queries and for the REST services. Sales and star bonuses come from monthlyFigures, which builds
 * each total from single days, so a month's sum matches its details. Store results and salary
 * parts are worked out from the month's age, counted back from the present month. Where a request
 * names a staff member, refuseOthers runs before any figures are read; the other personal answers
 * take the employee from the call itself.
 */
import dayjs from 'dayjs';

import { defineFeature, type Call } from '../../defineFeature';
import { record, records, Refusal } from '../../replies';
import { monthlyFigures } from './monthlyFigures';

interface Period {
  from_date: string;
  to_date: string;
}

/** What one star is worth. */
const STAR = 500;
const NO_RESULT = 'Cannot find the result from BI system';
/** Employees work there until they choose a store. It sells nothing. */
const HEAD_OFFICE = 'VP001';

/** Pay is its owner's alone. */
function refuseOthers(staffId: string | number, { employee }: Pick<Call, 'employee'>) {
  // Compared as text, because the id comes as a number in a query and as text in a REST call.
  if (String(staffId) !== employee.employee_id) {
    throw new Refusal('Bạn chỉ được xem số liệu của chính mình', 403);
  }
}

/** What stores achieve, and what employees earn. */
export default defineFeature((world) => {
  const { ageOf, isOnRecord, daysOf, monthOf, starBonusOf, revenueOf } = monthlyFigures(world);
  // A function, not a value, so that each request reads the clock anew and the month can change
  // while the program runs.
  const now = () => world.now();
  const thisMonth = () => now().format('YYYY-MM');

  function dayFrom(text: string) {
    // The second argument keeps the clock time and changes only the offset, so the day starts at
    // midnight in UTC+7 and not at 07:00.
    const day = dayjs.utc(text).utcOffset(7, true);
    // The pattern is needed besides isValid, since dayjs also accepts shorter texts such as a bare
    // year.
    if (!/^\d{4}-\d\d-\d\d$/.test(text) || !day.isValid()) throw new Refusal('Ngày không hợp lệ');
    return day;
  }

  function refuseUnknownStore(code: string) {
    if (!world.stores.some((store) => store.code === code)) throw new Refusal('Không tìm thấy cửa hàng');
  }

  /** The month's age, where the BI system has a result for it. */
  function resultAge(from: string) {
    // Takes a whole date or just a month, as the slice leaves YYYY-MM of both. A malformed month
    // is refused by ageOf with its own message, before the one about missing results can apply.
    const month = from.slice(0, 7);
    if (!isOnRecord(month)) throw new Refusal(NO_RESULT);
    return ageOf(month);
  }

  return {
    query: {
      commission({ date }: { date?: string }, { employee }) {
        const last = date ? dayFrom(date) : now();
        // Newest first: a date of 2024-03-15 gives 2024-03, 2024-02 and 2024-01.
        const months = [0, 1, 2].map((back) =>
          last.startOf('month').subtract(back, 'month').format('YYYY-MM'),
        );
        // The latest working day among the seven before today, which is an earlier day when
        // yesterday was a day off. Roles that don't sell have no days, so this is undefined, and
        // JSON.stringify then leaves out both latest_date keys.
        const yesterday = daysOf(employee, now().subtract(7, 'day'), now().subtract(1, 'day')).at(-1);
        // A month without working days is missing from the commission list but stays in the
        // revenue object with an empty list. Both latest_month entries are about the present
        // month, whatever date was asked for.
        return JSON.stringify({
          detail_latest_3_months_commission: months
            .filter((month) => monthOf(employee, month).length > 0)
            .map((month) => ({
              month,
              commission: starBonusOf(employee, month),
              details: monthOf(employee, month)
                .map((day) => ({ TransDate: day.date, Total: day.star }))
                .reverse(),
            })),
          detail_latest_3_months_revenue: Object.fromEntries(
            months.map((month) => [
              month,
              monthOf(employee, month)
                .map((day) => ({ transDate: day.date, totalRevenueByDate: day.revenue }))
                .reverse(),
            ]),
          ),
          latest_date_commission: yesterday && { date: yesterday.date, commission: yesterday.star },
          latest_date_revenue: yesterday && { revenue: yesterday.revenue },
          latest_month_commission: { commission: starBonusOf(employee, thisMonth()) },
          latest_month_revenue: { revenue: revenueOf(employee, thisMonth()), kpi: 82 },
        });
      },
      storeKpiRevenueBi({ StoreID, FromDate }: { StoreID: string; FromDate?: string }) {
        // Checked first, so that the head office gets the answer for missing results whether or
        // not it is among the stores.
        if (StoreID === HEAD_OFFICE) throw new Refusal(NO_RESULT);
        refuseUnknownStore(StoreID);
        const age = resultAge(FromDate ?? thisMonth());
        // Adds 0 to 22 points depending on the month's age. Three months ago, 82 becomes 82 + 21 =
        // 103, and the present month keeps the plain 82.
        const reached = (percent: number) => percent + ((age * 7) % 23);
        // Uses the same reached percentage as the percent fields, so amount and percentage agree:
        // 103% of 1_450_000_000 is 1_493_500_000.
        const part = (target: number, percent: number) => (target * reached(percent)) / 100;
        return [
          {
            StoreId: StoreID,
            KPINetRevenue: 1_450_000_000,
            NetRevenue: part(1_450_000_000, 82),
            percentKPI: reached(82),
            KPINetRevenueStar: 320_000_000,
            NetRevenueStar: part(320_000_000, 78),
            percentKPIStar: reached(78),
            percentKPIStar23: reached(71),
            medicineTarget: 600_000_000,
            medicineActual: part(600_000_000, 87),
            percentMedicineTarget: reached(87),
            storeTransaction: 5_200,
            transactionActual: part(5_200, 83),
            percentTransactionTarget: reached(83),
          },
        ];
      },
      storeInvidualKpi(
        { storeId, staffId, fromDate }: { storeId: string; staffId: number; fromDate: string },
        call,
      ) {
        refuseUnknownStore(storeId);
        refuseOthers(staffId, call);
        const age = resultAge(fromDate);
        // The store was only checked for existence; the revenue is the employee's own for the
        // whole month. The 0.45 share and the targets below also appear in staff-kpi, and both
        // places must change together for the screens to agree.
        const revenue = revenueOf(call.employee, fromDate.slice(0, 7));
        return [
          {
            revenue,
            actualMedicineRevenue: Math.round(revenue * 0.45),
            actualTransaction: 1_043 + age * 17,
            percentRevenueTarget: (revenue / 260_000_000) * 100,
            medicineTarget: 120_000_000,
            storeTransactionTarget: 1_300,
          },
        ];
      },
    },
    rest: {
      'GET /commissions/commissions/date-estimate'({ staff_id }: { staff_id: string }, call) {
        refuseOthers(staff_id, call);
        // A period of one day gives one entry, or none on a day off, for which the commission is
        // 0.
        const [today] = daysOf(call.employee, now(), now());
        return record({ date: now().format('YYYY-MM-DD'), commission: today?.star ?? 0 });
      },
      'GET /commissions/commissions/month-estimate'(
        { staff_id, month, year }: { staff_id: string; month: string; year: string },
        call,
      ) {
        refuseOthers(staff_id, call);
        // The month must have two digits here: "3" makes 2024-3, which ageOf refuses. Only
        // staff-kpi below pads it.
        const asked = `${year}-${month}`;
        return record({ month: asked, commission: starBonusOf(call.employee, asked) });
      },
      'GET /commissions/commissions/target-dates'(
        { staff_id, start_date, end_date }: { staff_id: string; start_date: string; end_date: string },
        call,
      ) {
        refuseOthers(staff_id, call);
        // Days still to come are left out even when end_date lies ahead, and an end before the
        // start gives an empty list.
        const days = daysOf(call.employee, dayFrom(start_date), dayFrom(end_date));
        return records(days.map(({ date, target, star }) => ({ date, target, commission: star })).reverse());
      },
      'GET /liquidation/employees/commission-star'({ from_date }: Period, { employee }) {
        // Only the month of from_date counts, so the bonus is for that whole month, as far as it
        // has come.
        const commission = starBonusOf(employee, from_date.slice(0, 7));
        // Each day's bonus is rounded to thousands, so dividing by 500 leaves a whole number of
        // stars: 61_000 gives 122.
        return record({ total_star: commission / STAR, commission });
      },
      'GET /liquidation/employees/liquidation-bonus'(
        { staff_id, from_date, to_date }: Period & { staff_id: string },
        call,
      ) {
        refuseOthers(staff_id, call);
        const days = daysOf(call.employee, dayFrom(from_date), dayFrom(to_date));
        return record({
          details: days
            .filter(({ liquidation }) => liquidation > 0)
            .map(({ date, liquidation }) => ({ date, total: liquidation })),
        });
      },
      'GET /salary/staff-salaries'({ staff_id, date }: { staff_id: string; date: string }, call) {
        refuseOthers(staff_id, call);
        // The date comes with the month first, so 03-2024 becomes 2024-03. With a day in front it
        // would end up as a full date, which ageOf refuses.
        const month = date.split('-').reverse().join('-');
        // A well-formed month that is too old or still to come gets an empty list, not a refusal.
        if (!isOnRecord(month)) return records([]);
        const age = ageOf(month);
        // The parts vary with the month's age only, so a month's payslip shifts as time passes. At
        // age 5 the gross salary is 8_200_000, the bonus 500_000 + 1 * 75_000 = 575_000, and
        // mystery_shopper 0.
        return record({
          gross_salary: age < 12 ? 8_200_000 : 7_800_000,
          seniority_allowance: 450_000,
          attractive_allowance: 300_000,
          responsibility_allowance: call.employee.role === 'storeManager' ? 1_500_000 : 0,
          parking_fee: 120_000,
          bonus: 500_000 + (age % 4) * 75_000,
          mystery_shopper: age % 3 === 0 ? 200_000 : 0,
          over_time: 384_000,
        });
      },
      'GET /kpi-store/staff-kpi'({ month, year }: { month: string; year: string }, { employee }) {
        const asked = `${year}-${month.padStart(2, '0')}`;
        const revenue = revenueOf(employee, asked);
        // Zero covers a month off the record, a role that doesn't sell, and a month in which no
        // working day has come yet.
        if (revenue === 0) return records([]);
        return records(
          [
            {
              title: 'Doanh thu',
              personal: revenue,
              goal: 260_000_000,
              store: 1_189_000_000,
              unit: 1_000_000,
            },
            {
              title: 'Doanh thu thuốc',
              personal: revenue * 0.45,
              goal: 120_000_000,
              store: 522_000_000,
              unit: 1_000_000,
            },
            { title: 'Số giao dịch', personal: revenue / 210_000, goal: 1_300, store: 4_316, unit: 1 },
          ].map(({ title, personal, goal, store, unit }, index) => {
            // Amounts of money are shown in millions and transactions as they are, so 260_000_000
            // becomes 260 and 1_300 becomes 1.300 in Vietnamese notation.
            const inUnits = (amount: number) => Math.round(amount / unit).toLocaleString('vi-VN');
            // Worked out from the full amounts, not the shown ones. A revenue of 234_000_000 is
            // 90% and green, while its medicine share of 105_300_000 against 120_000_000 is 88%
            // and red.
            const percent = Math.round((personal / goal) * 100);
            // Tests the rounded percentage, so 89.5 already counts as good and the colour never
            // contradicts the number on screen.
            const isGood = percent >= 90;
            const color = isGood ? '#1E7D45' : '#D93025';
            return {
              id: index + 1,
              title: unit === 1 ? title : `${title} (triệu đồng)`,
              actually: {
                title: 'Thực đạt',
                personal: { value: inUnits(personal), color },
                store: { value: inUnits(store), color: '#333333' },
                compare_nt: { value: isGood ? '+6%' : '-4%', color },
                compare_kv: { value: isGood ? '+9%' : '-7%', color },
              },
              goal: { title: 'Mục tiêu', personal: inUnits(goal) },
              percent: {
                title: '% đạt',
                personal: { value: `${percent}%`, color },
                store: { value: '82%', color: '#333333' },
              },
            };
          }),
        );
      },
    },
  };
});
