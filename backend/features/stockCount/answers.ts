import { AppPermission } from '../../../src/config/AppPermission';
import { defineFeature, type Call } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import type { Role } from '../../world/employees';
import {
  COUNTED,
  countPeriodsOf,
  isRight,
  NOT_COUNTED,
  REPORTED,
  totalOf,
  type CountLine,
  type CountPeriod,
} from './countPeriodsOf';

type Wanted<Value> = Value | null | undefined;

interface Paging {
  page?: Wanted<number>;
  limit?: Wanted<number>;
}

interface LineSearch extends Paging {
  check_id?: Wanted<number>;
  id?: Wanted<number>;
  sku?: Wanted<string>;
  store_id?: Wanted<number>;
  employee_id?: Wanted<string>;
  correct_stock_quantity?: Wanted<number>;
  check_date?: Wanted<string>;
  status?: Wanted<'Not_Count_Yet' | 'Counted'>;
  in_process_statuses?: Wanted<readonly string[]>;
}

interface Count {
  store: number;
  item_id: number;
  stocks: readonly { unit_id: number; count_stock_quantity: number }[];
}

const REPORT = 'reportStoreCheckInventoryItem';
const COMPLETE = 'completeStoreCheckInventoryItem';
const managers: Role[] = ['storeManager', 'areaManager'];

const statusNames = { [NOT_COUNTED]: 'Not_Count_Yet', [COUNTED]: 'Counted', [REPORTED]: 'Reported' };

/** What is being done about a count that differs from the ERP. */
function processOf(line: CountLine) {
  if (line.db_status === NOT_COUNTED || line.isSettled || isRight(line)) return null;
  return line.db_status === REPORTED ? 'Reported' : 'Incorrect_Stock';
}

/** Stores count their stock period by period, and their managers see to what differs from the ERP. */
export default defineFeature((world) => {
  const periods = countPeriodsOf(world);
  const storeWith = (id: Wanted<number>) => world.stores.find(({ db_id }) => db_id === id);

  function linesIn({ check_id, store_id }: LineSearch) {
    if (check_id != null) return periods.find(check_id)?.lines ?? [];
    const store = storeWith(store_id);
    return store ? periods.of(store).flatMap(({ lines }) => lines) : periods.knownLines();
  }

  const fits = (line: CountLine, search: LineSearch) =>
    (search.id == null || line.db_id === search.id) &&
    (!search.sku || [line.product.erp_sku, line.product.barcode].includes(search.sku)) &&
    (!search.employee_id || line.user?.employee_id === search.employee_id) &&
    (!search.check_date || line.check_time?.startsWith(search.check_date) === true) &&
    (!search.status || (line.db_status === NOT_COUNTED) === (search.status === 'Not_Count_Yet')) &&
    (search.correct_stock_quantity !== 0 || (line.db_status !== NOT_COUNTED && !isRight(line))) &&
    (!search.in_process_statuses || search.in_process_statuses.includes(processOf(line) ?? ''));

  const rightsOn = (line: CountLine, { permissions }: Call) => {
    const next = { Incorrect_Stock: REPORT, Reported: COMPLETE };
    const process = processOf(line);
    return process && permissions.includes(next[process]) ? [next[process]] : [];
  };

  function mayCount({ permissions }: Call) {
    if (!permissions.includes(AppPermission.STORE_CHECK_INVENTORY_PERMISSION))
      throw new Refusal('Bạn không có quyền kiểm kê', 403);
  }

  function settle(item_id: number, right: string, call: Call) {
    const line = periods.knownLines().find(({ db_id }) => db_id === item_id);
    if (!line) throw new Refusal('Không tìm thấy sản phẩm kiểm kê này');
    if (!call.permissions.includes(right)) throw new Refusal('Bạn không có quyền xử lý sai lệch', 403);
    if (!rightsOn(line, call).includes(right)) throw new Refusal('Sản phẩm này đã được xử lý trước đó');
    return line;
  }

  return {
    query: {
      storeCheckInventory: ({
        store_id,
        current,
        page,
        limit,
      }: Paging & { store_id?: number; current?: number }) => {
        const store = storeWith(store_id);
        const found = store ? periods.of(store) : [];
        return current ? found.slice(0, 1) : pageFrom1(found, page ?? 1, limit ?? 20);
      },
      storeCheckInventoryTracking({ check_id }: { check_id: number }) {
        const period = periods.find(check_id);
        if (!period) throw new Refusal('Không tìm thấy đợt kiểm kê');
        const { start, end, lines } = period;
        const last = world.now().isBefore(end) ? world.now() : end;
        return Array.from({ length: last.diff(start, 'day') + 1 }, (_, day) => {
          const check_date = start.add(day, 'day').format('YYYY-MM-DD');
          return {
            check_date,
            count_product_quantity: lines.filter((line) => line.check_time?.startsWith(check_date)).length,
          };
        });
      },
      storeCheckInventoryItem: (search: LineSearch) => {
        const found = linesIn(search).filter((line) => fits(line, search));
        return pageFrom1(found, search.page ?? 1, search.limit ?? found.length);
      },
    },
    mutation: {
      getStoreCheckInventoryItem(
        { item_id, sku, store_id }: { item_id?: number; sku?: string; store_id: number },
        call: Call,
      ) {
        mayCount(call);
        const store = storeWith(store_id);
        if (!store) throw new Refusal('Không tìm thấy cửa hàng');
        if (item_id == null && !sku) throw new Refusal('Chưa chọn sản phẩm để kiểm');
        if (item_id == null) return periods.openLine(store, sku!) ?? null;
        return periods.of(store)[0]?.lines.find(({ db_id }) => db_id === item_id) ?? null;
      },
      updateStoreCheckInventoryItem({ store: store_id, item_id, stocks }: Count, call: Call) {
        mayCount(call);
        const store = storeWith(store_id);
        const line = store && periods.of(store)[0]?.lines.find(({ db_id }) => db_id === item_id);
        if (!line) throw new Refusal('Sản phẩm này không thuộc đợt kiểm kê hiện tại của cửa hàng');
        const counts = new Map(stocks.map((stock) => [stock.unit_id, stock.count_stock_quantity]));
        const units = line.storeCheckInventoryUnits;
        if (units.some(({ db_id }) => !counts.has(db_id)))
          throw new Refusal('validation', 400, { stocks: ['Vui lòng nhập số lượng của mọi đơn vị'] });
        if ([...counts.values()].some((count) => count < 0))
          throw new Refusal('validation', 400, { stocks: ['Số lượng phải từ 0 trở lên'] });
        for (const unit of units) unit.count_stock_quantity = counts.get(unit.db_id) ?? 0;
        return Object.assign(line, {
          db_status: COUNTED,
          check_time: periods.timeText(world.now()),
          user: call.employee,
          isSettled: false,
        });
      },
      reportStoreCheckInventoryItem: ({ item_id }: { item_id: number }, call: Call) =>
        Object.assign(settle(item_id, REPORT, call), { db_status: REPORTED }),
      completeStoreCheckInventoryItem: ({ item_id }: { item_id: number }, call: Call) =>
        Object.assign(settle(item_id, COMPLETE, call), { db_status: COUNTED, isSettled: true }),
    },
    types: {
      StoreCheckInventory: {
        start_time: ({ start }: CountPeriod) => periods.timeText(start),
        end_time: ({ end }: CountPeriod) => periods.timeText(end),
        product_quantity: ({ lines }: CountPeriod) => lines.length,
        count_product_quantity: ({ lines }: CountPeriod) =>
          lines.filter(({ db_status }) => db_status !== NOT_COUNTED).length,
        correct_product_quantity: ({ lines }: CountPeriod) =>
          lines.filter((line) => line.db_status !== NOT_COUNTED && isRight(line)).length,
        storeCheckInventoryUsers: ({ people }: CountPeriod) => people.map((user) => ({ user })),
      },
      StoreCheckInventoryItem: {
        status: ({ db_status }: CountLine) => statusNames[db_status],
        stock_quantity: (line: CountLine) => totalOf(line, 'stock_quantity'),
        count_stock_quantity: (line: CountLine) => totalOf(line, 'count_stock_quantity'),
        apiPermissions: (line: CountLine, _, call) => rightsOn(line, call),
      },
    },
    permissions: { [REPORT]: managers, [COMPLETE]: managers },
  };
});
