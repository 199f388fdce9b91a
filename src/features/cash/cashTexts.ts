import { dateText } from '@/components/utils/dateText';
import { formatThousands } from '@/components/utils/numbers';
import type { CashCollection } from '@/store/cash/CashCollection';

/** 1234567 -> 1,234,567 VND; the unit alone where there is no amount. */
export const vnd = (amount?: number | null) => `${amount == null ? '' : formatThousands(amount)} VND`;

export const dayOf = (date?: string | null) => dateText(date, 'DD/MM/YYYY');
export const timeOf = (time?: string | null) => dateText(time, 'DD/MM/YYYY HH:mm');

/** Nothing where the service leaves out the amount of a day: less would be taken for the whole. */
export function totalOf({ revenueDetails }: CashCollection) {
  const totals = (revenueDetails ?? []).map(({ total }) => total);
  return totals.some((total) => total == null)
    ? null
    : totals.reduce<number>((sum, total = 0) => sum + total, 0);
}

interface ManagedStore {
  readonly code?: string | null;
}

/** The signed-in employee, as the service knows them now. */
export type CashUser =
  { readonly storeManagerStores?: readonly (ManagedStore | null | undefined)[] | null } | null | undefined;

/** Only who manages an order's store may cancel it. */
export const managesStoreOf = (user: CashUser, { store }: Pick<CashCollection, 'store'>) =>
  Boolean(user?.storeManagerStores?.some((managed) => managed?.code === store));

export const canCancel = (user: CashUser, order: CashCollection) =>
  order.status !== 'canceled' && managesStoreOf(user, order);

/** Whether somebody can still take its money over. */
export const isOpenOrder = ({ status }: Pick<CashCollection, 'status'>) =>
  status !== 'completed' && status !== 'canceled';
