import type { Dayjs } from 'dayjs';

import { Refusal } from '../../replies';
import type { World } from '../../world/createWorld';
import type { Employee, Role } from '../../world/employees';

const MONTHS_ON_RECORD = 24;
const sellers: readonly Role[] = ['pharmacist', 'storeManager', 'areaManager'];

/** Between 0 and 1, always the same for the same day and person. */
const shareOf = (day: Dayjs, person: number) =>
  ((Math.floor(day.valueOf() / 86_400_000) * 7_919 + person * 104_729) % 97) / 97;

const toThousands = (amount: number) => Math.round(amount / 1_000) * 1_000;
const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** What employees earn and sell. Every sum follows from its days, so that no two screens disagree. */
export function monthlyFigures(world: World) {
  /** How many months ago it was; a service refuses what is no month, and knows none to come. */
  function ageOf(month: string) {
    if (!/^\d{4}-(0[1-9]|1[0-2])$/.test(month)) throw new Refusal('Tháng không hợp lệ');
    const [year, number] = month.split('-').map(Number) as [number, number];
    const now = world.now();
    return (now.year() - year) * 12 + now.month() + 1 - number;
  }

  function isOnRecord(month: string) {
    const age = ageOf(month);
    return age >= 0 && age < MONTHS_ON_RECORD;
  }

  /** The days of the period that have come, each with its figures. */
  function daysOf({ db_id, role }: Employee, from: Dayjs, to: Dayjs) {
    const last = to.isAfter(world.now()) ? world.now() : to;
    const days = [];
    for (let day = from.startOf('day'); !day.isAfter(last); day = day.add(1, 'day')) {
      const share = shareOf(day, db_id);
      const isAtWork = sellers.includes(role) && day.day() !== db_id % 7;
      if (!isAtWork) continue;
      days.push({
        date: day.format('YYYY-MM-DD'),
        star: toThousands(48_000 + share * 41_000),
        liquidation: share > 0.6 ? toThousands(9_000 + share * 12_000) : 0,
        revenue: toThousands(7_400_000 + share * 6_800_000),
        target: 9_500_000,
      });
    }
    return days;
  }

  const monthOf = (employee: Employee, month: string) => {
    if (!isOnRecord(month)) return [];
    const first = world.now().startOf('month').subtract(ageOf(month), 'month');
    return daysOf(employee, first, first.endOf('month'));
  };

  return {
    ageOf,
    isOnRecord,
    daysOf,
    monthOf,
    starBonusOf: (employee: Employee, month: string) => sum(monthOf(employee, month).map(({ star }) => star)),
    revenueOf: (employee: Employee, month: string) =>
      sum(monthOf(employee, month).map(({ revenue }) => revenue)),
  };
}
