import { AppPermission } from '../../../src/config/AppPermission';
import { TYPE_STATUS_REGION } from '../../../src/config/financeAuditStatus';
import { defineFeature, type Call } from '../../defineFeature';
import { Refusal } from '../../replies';
import { financeAuditsOf } from './financeAuditsOf';

const { SUBMITTED, ACCEPTED, REJECTED } = TYPE_STATUS_REGION;

interface InAudit {
  couchdb_db_name: string;
}

/** The finance department counts a store's stock region by region; the store's manager accepts what was counted. */
export default defineFeature((world) => {
  const audits = financeAuditsOf(world);

  function auditNamed({ couchdb_db_name }: InAudit, { employee, permissions }: Call) {
    if (!permissions.includes(AppPermission.COMPLETE_FINANCE_CHECK_INVENTORY_AREA))
      throw new Refusal('Bạn không có quyền thực hiện chức năng này', 403);
    const audit = audits.named(couchdb_db_name);
    if (!audit || !employee.stores.includes(audit.store)) throw new Refusal('Không tìm thấy kỳ kiểm toán');
    return audit;
  }

  /** In the order in which they were asked for. */
  const withIds = <Document extends { id: string }>(
    documents: readonly Document[],
    ids: readonly (string | null)[],
  ) => ids.flatMap((id) => documents.find((document) => document.id === id) ?? []);

  return {
    query: {
      financeCheckInventory: ({ in_statuses }: { in_statuses?: string[] | null }, { employee }) =>
        employee.stores
          .map((store) => audits.of(store))
          .filter(({ status }) => !in_statuses || in_statuses.includes(status)),
      financeCheckInventoryAreaCouchDB: (wanted: InAudit, call) => auditNamed(wanted, call).regions,
      financeCheckInventoryProductsCouchDB: (wanted: InAudit & { product_ids: (string | null)[] }, call) =>
        withIds(
          auditNamed(wanted, call).regions.flatMap(({ products }) => products),
          wanted.product_ids,
        ),
      financeCheckInventoryProductTrackingCouchDB: (
        wanted: InAudit & { tracking_ids: (string | null)[] },
        call,
      ) =>
        withIds(
          auditNamed(wanted, call).regions.flatMap(({ products }) => products.flatMap(({ scans }) => scans)),
          wanted.tracking_ids,
        ),
    },
    mutation: {
      updateStatusFinanceCheckInventoryCouchDB(verdict: InAudit & { status: number; id: string }, call) {
        const audit = auditNamed(verdict, call);
        if (audit.status !== 'Processing') throw new Refusal('Kỳ kiểm toán này không còn diễn ra');
        const region = audit.regions.find(({ db_id }) => String(db_id) === verdict.id);
        if (!region) throw new Refusal('Không tìm thấy vùng kiểm toán');
        if (verdict.status !== ACCEPTED && verdict.status !== REJECTED)
          throw new Refusal('Trạng thái không hợp lệ');
        if (region.status !== SUBMITTED) throw new Refusal(`${region.name} không còn chờ xác nhận`);
        Object.assign(region, {
          status: verdict.status,
          confirmer_id: call.employee.db_id,
          confirm_time: world.now().format('YYYY-MM-DD HH:mm:ss'),
        });
        return true;
      },
    },
  };
});
