import dayjs from 'dayjs';

import { storeText } from '@/components/stores/storeText';
import { joinKnown } from '@/components/utils/joinKnown';
import type { BanknoteCounts, NewCashCollection, RevenueDetail } from '@/store/cash/CashCollection';
import type { StoreRecord } from '@/store/user/Employee';

import { countedIn } from '../denominations';
import { revenueAmounts, type RevenueAmount } from '../revenueAmounts';

export type RevenueLine = Pick<RevenueDetail, 'date' | RevenueAmount> & {
  /** Tells the lines apart, whatever day they are moved to. */
  id: number;
};

/** What is typed while a store's cash is counted. */
export interface CashForm {
  store: StoreRecord | null;
  lines: readonly RevenueLine[];
  counts: BanknoteCounts;
  note: string;
}

const DAY = 'YYYY-MM-DD';

export const yesterday = (today: string) => dayjs(today).subtract(1, 'day');

/** A further day's takings: the latest day that has none yet. */
export function nextLine(lines: readonly RevenueLine[], today: string): RevenueLine {
  const taken = lines.map(({ date }) => date);
  let day = yesterday(today);
  while (taken.includes(day.format(DAY))) day = day.subtract(1, 'day');
  return {
    id: Math.max(0, ...lines.map(({ id }) => id)) + 1,
    date: day.format(DAY),
    offlineRevenue: 0,
    onlineRevenue: 0,
    payoo: 0,
    other: 0,
  };
}

const sumOf = (line: Pick<RevenueLine, RevenueAmount>) =>
  revenueAmounts.reduce((sum, { key }) => sum + line[key], 0);

export const revenueOf = (lines: readonly Pick<RevenueLine, RevenueAmount>[]) =>
  lines.reduce((sum, line) => sum + sumOf(line), 0);

/** The order as the service takes it, whichever way it is created. Days without takings are left out. */
export function buildOrderInput({ store, lines, counts, note }: CashForm): NewCashCollection {
  const manager = store?.areaManagers?.[0];
  return {
    storeCode: store?.code ?? '',
    storeAddress: store ? storeText(store) : '',
    asmId: manager?.employee_id ?? null,
    asmName: manager ? joinKnown([manager.name, manager.employee_id]) : '',
    note,
    revenueDetails: lines.filter((line) => sumOf(line) > 0).map(({ id: _, ...line }) => line),
    revenuedenomination: { ...counts },
  };
}

const NO_REVENUE = 'Bạn chưa nhập các khoản thu hoặc các khoản thu với tổng là 0';
export const NO_STORE = 'Vui lòng nhập mã cửa hàng';
export const SAME_DAY = 'Bị trùng ngày doanh thu, vui lòng kiểm tra lại đơn!';
export const NO_NOTE = 'Bạn phải nhập ghi chú phần tiền khác ';

/** What keeps an order from being created. */
export function faultOf({ storeCode, revenueDetails, revenuedenomination, note }: NewCashCollection) {
  const days = revenueDetails.map(({ date }) => date);
  if (revenueDetails.length === 0) return NO_REVENUE;
  if (!storeCode) return NO_STORE;
  if (new Set(days).size < days.length) return SAME_DAY;
  if (revenueDetails.some(({ other }) => other > 0) && !note) return NO_NOTE;
  if (revenueOf(revenueDetails) !== countedIn(revenuedenomination))
    return 'Nguồn tiền có sự chênh lệch. Vui lòng kiểm tra';
  return null;
}
