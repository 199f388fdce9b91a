/*
 * Answers how much a store was refunded in a month, as a JSON string with the month's total and an
 * amount for each week that has ended. The query first refuses callers without the permission,
 * unknown stores, stores the employee isn't assigned to, malformed months and months still to
 * come. Nothing is stored: the amounts are drawn afresh from a generator seeded with store and
 * month.
 */
import dayjs from 'dayjs';

import { defineFeature } from '../../defineFeature';
import { Refusal } from '../../replies';
import { createRandom } from '../../world/createRandom';

/** The first month that refunds were reckoned for. */
const FIRST_MONTH = '2024-01-01';
/**
 * Days 29 to 31 belong to no week, so a month has four weeks at most.
 */
const LAST_DAYS = [7, 14, 21, 28];

/** Each week's amount in whole đồng, the same whenever it is asked for. */
function weeksOf(storeId: number, month: string) {
  // Store 12 in 2024-03 gives 12 * 10_000 + 2403 = 122403. The factor leaves four digits for year
  // and month, so neighbouring stores don't share a seed.
  const random = createRandom(storeId * 10_000 + Number(month.slice(2, 7).replace('-', '')));
  return LAST_DAYS.map((lastDay) => ({
    lastDay,
    // In some weeks no price differed.
    amount: random.next() < 0.15 ? 0 : random.whole(180, 2400) * 500,
  }));
}

export default defineFeature((world) => ({
  query: {
    refundAmount(
      { store_id, month }: { store_id: number; month: string },
      { employee, permissions }: { employee: { stores: { db_id: number }[] }; permissions: string[] },
    ) {
      if (!permissions.includes('refundAmount')) {
        throw new Refusal('Bạn không có quyền xem tiền hoàn trả chênh lệch');
      }
      if (!world.stores.some(({ db_id }) => db_id === store_id)) throw new Refusal('Không tìm thấy cửa hàng');
      if (!employee.stores.some(({ db_id }) => db_id === store_id)) {
        throw new Refusal('Bạn không phụ trách cửa hàng này');
      }
      if (!/^\d{4}-(0[1-9]|1[0-2])-01$/.test(month)) throw new Refusal('Tháng báo cáo không hợp lệ');
      const today = world.now().format('YYYY-MM-DD');
      if (month > today) throw new Refusal('Chưa có số liệu của tháng này');
      if (month < FIRST_MONTH) return '';

      // A week counts from the day after its last: on the 14th there is only week_1. All four
      // amounts are drawn before this filter, so a week keeps its amount as later ones appear.
      const ended = weeksOf(store_id, month).filter(
        ({ lastDay }) => dayjs(month).date(lastDay).format('YYYY-MM-DD') < today,
      );
      const weeks = ended.map(({ amount }, index) => [`week_${index + 1}`, { amount }] as const);
      const amount = ended.reduce((sum, week) => sum + week.amount, 0);
      return JSON.stringify({ month: { amount }, ...Object.fromEntries(weeks) });
    },
  },
}));
