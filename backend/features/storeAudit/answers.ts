/*
 * Answers the queries and changes of a store's stock audit: the audits, their product lines under
 * various filters, a chart of counts per day, and the counting, approving and reverting of lines.
 * A request names a store or an audit, which is resolved to an audit that auditsOf keeps; each
 * line in it holds its latest result, or null while uncounted. A change makes all its checks first
 * and throws a Refusal before any data is touched. It then writes to the kept objects, so later
 * queries see it.
 */
import { defineFeature, type Call } from '../../defineFeature';
import { pageFrom1, record, Refusal } from '../../replies';
import { stockOf } from '../../world/products';
import {
  APPROVED,
  auditsOf,
  COUNTED,
  NOT_COUNTED,
  smallestUnit,
  statusOf,
  type Audit,
  type AuditLine,
  type CountedUnit,
} from './auditsOf';

/**
 * Each name is both a mutation and the permission it demands, so the two must stay spelled alike.
 * Reverting an approval has no permission of its own and demands APPROVE.
 */
const [COUNT, APPROVE] = ['updateDifferenceQuantityItem', 'approveDifferenceQuantityItem'];

interface Wanted {
  page?: number | null;
  limit?: number | null;
  filter_mode?: number | null;
  is_supervisor?: boolean | null;
  search_keyword?: string | null;
  audit_time_from?: string | null;
  audit_time_to?: string | null;
  audit_user?: number | null;
  is_required_audit?: boolean | null;
}

/**
 * False for an uncounted line as well as for one whose count matched the stock, since null and 0
 * both become false.
 */
const hasDifference = ({ lastResult }: AuditLine) => Boolean(lastResult?.difference_quantity);

/**
 * Keyed by filter_mode. A mode without an entry, such as 0 or a missing one, filters nothing,
 * because linesOf then falls back to true.
 */
const modes: Record<number, (line: AuditLine) => boolean> = {
  1: hasDifference,
  2: (line) => statusOf(line) === APPROVED,
  3: (line) => statusOf(line) === NOT_COUNTED,
  4: (line) => statusOf(line) !== NOT_COUNTED,
};

/**
 * A line has to pass every filter that was given; a filter left out, null, 0 or empty lets all
 * lines through. Paging comes last, so pages are cut from the filtered lines.
 */
function linesOf(audit: Audit, wanted: Wanted) {
  const { audit_time_from: from, audit_time_to: to, audit_user } = wanted;
  const text = (wanted.search_keyword ?? '').trim().toLowerCase();
  const found = audit.lines.filter((line) => {
    const { product, lastResult, isRequired } = line;
    // Times are compared as text, which works because audit_time runs from year to second. An
    // uncounted line gets '', which sorts before any lower bound and so drops out there; the upper
    // bound has to exclude '' explicitly. The lower bound is inclusive, the upper one exclusive.
    const time = lastResult?.audit_time ?? '';
    return (
      (modes[wanted.filter_mode ?? 0]?.(line) ?? true) &&
      (!wanted.is_supervisor || lastResult !== null) &&
      (!wanted.is_required_audit || isRequired) &&
      `${product.erp_sku} ${product.name}`.toLowerCase().includes(text) &&
      (!from || time >= from) &&
      (!to || (time !== '' && time < to)) &&
      (!audit_user || lastResult?.audit_user.db_id === audit_user)
    );
  });
  return pageFrom1(found, wanted.page, wanted.limit);
}

/**
 * Here db_id is the number of the line. The variant for lists spreads this row and then overrides
 * id and db_id, so its own two values have to come after the spread.
 */
const inAudit = (line: AuditLine) => ({
  id: `StoreAuditProduct-${line.db_id}`,
  db_id: line.db_id,
  product_id: line.product.db_id,
  erp_sku: line.product.erp_sku,
  name: line.product.name,
  images: line.product.images,
  status: statusOf(line),
  difference_quantity: line.lastResult?.difference_quantity ?? null,
  unit: smallestUnit(line.product),
  productVariants: line.product.units,
  lastResult: line.lastResult,
});

/** A list knows its rows by the products' own numbers. */
const inList = (line: AuditLine) => ({
  ...inAudit(line),
  id: `StoreAuditProduct-listed-${line.db_id}`,
  db_id: line.product.db_id,
});

export default defineFeature((world) => {
  const audits = auditsOf(world);

  function storeWith(id: number) {
    const store = world.stores.find(({ db_id }) => db_id === id);
    if (!store) throw new Refusal('Không tìm thấy cửa hàng');
    return store;
  }
  // Undefined when the store has no audit running, but a Refusal when the store itself is unknown.
  const currentOf = (store_id: number) => audits.currentOf(storeWith(store_id));

  // Has to run first in a mutation, so that a caller without the permission gets the 403 before
  // learning whether the store or product exists.
  function demand(permission: string, { permissions }: Call) {
    if (!permissions.includes(permission))
      throw new Refusal('Bạn không có quyền thực hiện chức năng này', 403);
  }

  /** The line of a product that has one of these statuses. */
  function lineWith(store_id: number, product_id: number | null, status: number, refusal: string) {
    // A store without a running audit ends in the same refusal as a product that isn't in it. A
    // null product_id matches nothing and is refused too.
    const line = currentOf(store_id)?.lines.find(({ product }) => product.db_id === product_id);
    if (!line) throw new Refusal('Sản phẩm không có trong đợt kiểm kê hiện tại');
    if (!line.lastResult || statusOf(line) !== status) throw new Refusal(`${line.product.name} ${refusal}`);
    // Hands out the kept result itself, not a copy: callers approve or revert by setting its
    // status.
    return line.lastResult;
  }

  // Takes a test for lines and gives back a resolver that counts the matching lines of an audit
  // each time the field is asked for, so totals follow new counts at once.
  const total = (isCounted: (line: AuditLine) => boolean) => (audit: Audit) =>
    audit.lines.filter(isCounted).length;
  const required = (isCounted: (line: AuditLine) => boolean) =>
    total((line) => line.isRequired && isCounted(line));
  const isCounted = (line: AuditLine) => line.lastResult !== null;

  return {
    query: {
      getStoreAudit(wanted: { store_id: number; current?: boolean; page?: number; limit?: number }) {
        const store = storeWith(wanted.store_id);
        const current = audits.currentOf(store);
        // The current audit is wrapped in a list of one, or of none when the store has no audit,
        // so both cases can be paged alike.
        const found = wanted.current
          ? [current].filter((audit) => audit !== undefined)
          : audits.pastOf(store);
        return pageFrom1(found, wanted.page, wanted.limit);
      },
      getProductsStoreAudit(wanted: Wanted & { store_id: number }) {
        const audit = currentOf(wanted.store_id);
        return audit ? linesOf(audit, wanted).map(inList) : [];
      },
      checkProductStoreAudit({
        store_id,
        barcode,
        product_id,
      }: {
        store_id: number;
        barcode?: string;
        product_id?: number;
      }) {
        // A barcode wins over product_id and may also be the product's erp_sku. An empty barcode
        // counts as missing, so product_id is used then.
        const line = currentOf(store_id)?.lines.find(({ product }) =>
          barcode ? product.barcode === barcode || product.erp_sku === barcode : product.db_id === product_id,
        );
        return line ? inAudit(line) : null;
      },
      getChartStoreAuditQuantityByDay(wanted: { store_audit_id: number; is_required_audit?: boolean }) {
        const audit = audits.withId(wanted.store_audit_id);
        if (!audit) throw new Refusal('Không tìm thấy đợt kiểm kê');
        const today = world.now().format('YYYY-MM-DD');
        // The last seven days, oldest first: index 0 is six days ago and index 6 is today. Days
        // before the audit began are dropped, so one that began four days ago shows five days.
        const days = Array.from({ length: 7 }, (_, index) =>
          world
            .now()
            .subtract(6 - index, 'day')
            .format('YYYY-MM-DD'),
        ).filter((date) => date >= audit.start_time && date <= today);
        // A line counts for the day its latest result was taken, so a recount moves it to the new
        // day. Days without counts stay in the chart with 0.
        return days.map((audit_date) => ({
          audit_date,
          count_product_quantity: audit.lines.filter(
            ({ isRequired, lastResult }) =>
              lastResult?.audit_time.startsWith(audit_date) && (isRequired || !wanted.is_required_audit),
          ).length,
        }));
      },
      checkOnhandQuantityFromErp({ store_id, product_id }: { store_id: number; product_id: number }) {
        const store = storeWith(store_id);
        const line = currentOf(store_id)?.lines.find(({ product }) => product.db_id === product_id);
        if (!line) throw new Refusal('Sản phẩm không có trong đợt kiểm kê hiện tại');
        const { product, lastResult } = line;
        // One row for each unit of the product, with the ERP stock beside the counted quantity.
        // The counted quantity is 0 both when nothing was found and when the unit wasn't counted.
        return product.units.map((unit) => ({
          id: `StoreOnhandQuantityErp-${store_id}-${unit.db_id}`,
          stock_quantity: stockOf(store, product, unit),
          unit_web_name: unit.unit,
          store_stock_quantity:
            lastResult?.storeAuditItemUnits.find(
              ({ product_variant_id }) => product_variant_id === unit.db_id,
            )?.count_stock_quantity ?? 0,
        }));
      },
      getHistoryProductsStoreAudit(wanted: Wanted & { store_audit_id: number }) {
        const audit = audits.withId(wanted.store_audit_id);
        if (!audit) throw new Refusal('Không tìm thấy đợt kiểm kê');
        // Forcing is_supervisor keeps only lines that have a result, so the list of results handed
        // back holds no null.
        return linesOf(audit, { ...wanted, is_supervisor: true }).map(({ lastResult }) => lastResult);
      },
      getHistoryProductAudit(wanted: {
        page?: number;
        limit?: number;
        product_id: number;
        store_id: number;
      }) {
        const store = storeWith(wanted.store_id);
        // The current audit comes first, then the past ones from newest to oldest. The empty list
        // in flatMap removes audits in which the product is missing or uncounted.
        const results = [audits.currentOf(store), ...audits.pastOf(store)].flatMap(
          (audit) =>
            audit?.lines.find(({ product }) => product.db_id === wanted.product_id)?.lastResult ?? [],
        );
        return pageFrom1(results, wanted.page, wanted.limit);
      },
    },
    mutation: {
      updateDifferenceQuantityItem(
        {
          store_audit_id,
          product_id,
          stocks,
        }: { store_audit_id: number; product_id: number; stocks: CountedUnit[] },
        call,
      ) {
        demand(COUNT, call);
        const audit = audits.withId(store_audit_id);
        if (!audit) throw new Refusal('Không tìm thấy đợt kiểm kê');
        // Compared by identity, which works because auditsOf hands out the same audit objects each
        // time. A past audit can't be counted any more.
        if (audits.currentOf(audit.store) !== audit) throw new Refusal('Đợt kiểm kê này đã kết thúc');
        const line = audit.lines.find(({ product }) => product.db_id === product_id);
        if (!line) throw new Refusal('Sản phẩm không có trong đợt kiểm kê hiện tại');
        if (stocks.some(({ count_stock_quantity }) => count_stock_quantity < 0))
          throw new Refusal('Số lượng không hợp lệ');
        const units = line.product.units.map(({ db_id }) => db_id);
        // The count would silently skip a unit that isn't the product's, so such a unit is refused
        // here instead.
        if (stocks.some(({ product_variant_id }) => !units.includes(product_variant_id)))
          throw new Refusal('Đơn vị không hợp lệ');
        audits.count(audit.store, line, call.employee, stocks, world.now());
        return inAudit(line);
      },
      approveDifferenceQuantityItem(
        { store_id, product_ids }: { store_id: number; product_ids?: (number | null)[] | null },
        call,
      ) {
        demand(APPROVE, call);
        if (!product_ids?.length) throw new Refusal('Bạn chưa chọn sản phẩm để duyệt');
        // All results are looked up and checked before the first status changes. If one of three
        // products can't be approved, none is. A product named twice passes both times, as nothing
        // has changed yet.
        const results = product_ids.map((id) =>
          lineWith(store_id, id, COUNTED, 'không ở trạng thái đã kiểm nên không duyệt được'),
        );
        results.forEach((result) => (result.status = APPROVED));
        return true;
      },
      revertApprovalDifferenceQuantityItem(
        { store_id, product_id }: { store_id: number; product_id: number },
        call,
      ) {
        demand(APPROVE, call);
        lineWith(store_id, product_id, APPROVED, 'chưa được duyệt').status = COUNTED;
        return true;
      },
    },
    rest: {
      'GET /kpi-store/store-audits/employee-permission': (
        { store_code }: { store_code?: string },
        { permissions },
      ) =>
        record({
          is_allowed: permissions.includes(COUNT) && world.stores.some(({ code }) => code === store_code),
        }),
    },
    types: {
      StoreAudit: {
        // 1 while the audit is its store's current one, 2 once it has ended.
        status: (audit: Audit) => (audits.currentOf(audit.store) === audit ? 1 : 2),
        total_product: total(() => true),
        total_counted_items: total(isCounted),
        total_current_difference_items: total(hasDifference),
        total_required_audit_product: required(() => true),
        total_counted_required_items: required(isCounted),
        total_current_difference_required_items: required(hasDifference),
        storeAuditUsers: ({ db_id, store }: Audit) =>
          audits.auditorsOf(store).map((user) => ({
            id: `StoreAuditUser-${db_id}-${user.db_id}`,
            db_id: user.db_id,
            employee_position: user.position,
            user,
          })),
      },
    },
    permissions: {
      [COUNT]: ['pharmacist', 'storeManager', 'areaManager'],
      [APPROVE]: ['storeManager', 'areaManager'],
    },
  };
});
