import { slipStatuses, STATUS_EXPORT_DELIVERY } from '../../../src/config/slipStatus';
import { defineFeature, type Call } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import type { Employee } from '../../world/employees';
import type { Store } from '../../world/stores';
import { driversOf } from './driversOf';
import { slipsOf, type Load, type Slip } from './slipsOf';

interface Search {
  store_id?: number | null;
  status?: string | null;
  shipper_id?: number | null;
  created_at_greater_than_equal?: string | null;
  created_at_less_than_equal?: string | null;
  page?: number | null;
  limit?: number | null;
}

interface Contents {
  shipper_id?: number | null;
  details: (Load & { store_id: number })[];
}

const { NEW, ACCEPTED, PARTIALLY_COMPLETED, COMPLETED, CANCELLED } = STATUS_EXPORT_DELIVERY;
const closed: readonly number[] = [COMPLETED, CANCELLED];

const nameOf = (status: number) => slipStatuses.find(({ db_status }) => db_status === status)!.value;

/** The slips on which the warehouse writes what a driver takes to which store. */
export default defineFeature((world) => {
  const { runs, create, load } = slipsOf(world);

  const isAt = (store: Store, { stores, role }: Employee) =>
    store === world.depot ? role === 'warehouse' : stores.includes(store);

  function rightsOn(slip: Slip, employee: Employee) {
    if (!isAt(slip.store, employee)) return [];
    if (slip.parent)
      return closed.includes(slip.db_status) ? [] : ['completeWarehouseReceiveTransferTracking'];
    return slip.db_status === NEW || slip.db_status === ACCEPTED
      ? ['editWarehouseReceiveTransferTracking', 'cancelWarehouseReceiveTransferTracking']
      : [];
  }

  /** The slip, for somebody who wants to do this with it. */
  function slipFor(right: string, id: number, employee: Employee) {
    const slip = runs
      .flatMap((run) => [run, ...run.childrenWarehouseReceiveTransferTrackings])
      .find(({ db_id }) => db_id === id);
    if (!slip) throw new Refusal('Không tìm thấy phiếu');
    if (!isAt(slip.store, employee)) throw new Refusal('Phiếu này không thuộc cửa hàng của bạn');
    if (!rightsOn(slip, employee).includes(right))
      throw new Refusal(`Phiếu ${slip.code} không còn thay đổi được`);
    return slip;
  }

  function contentsOf({ shipper_id, details }: Contents) {
    const shipper = driversOf(world).find(({ db_id }) => db_id === shipper_id) ?? null;
    if (shipper_id != null && !shipper) throw new Refusal('Không tìm thấy tài xế');
    if (details.length === 0) throw new Refusal('Phiếu cần ít nhất một cửa hàng nhận');
    const loads = details.map(({ store_id, ...part }) => {
      const store = world.stores.find(({ db_id }) => db_id === store_id);
      if (!store) throw new Refusal('Không tìm thấy cửa hàng nhận');
      if (Object.values(part).some((count) => count < 0)) throw new Refusal('Số lượng không hợp lệ');
      return { ...part, store };
    });
    return { shipper, loads };
  }

  function find({ store_id, status, shipper_id, ...search }: Search, { operation }: Call) {
    const from = search.created_at_greater_than_equal ?? '';
    const to = search.created_at_less_than_equal ?? '9999';
    const listed =
      operation === 'ImportWHScreenQuery'
        ? runs.flatMap((run) => run.childrenWarehouseReceiveTransferTrackings)
        : runs;
    return listed.filter((slip) => {
      const day = slip.created_at.slice(0, 10);
      return (
        slip.store.db_id === store_id &&
        (!status || nameOf(slip.db_status) === status) &&
        (shipper_id == null || slip.shipper?.db_id === shipper_id) &&
        day >= from &&
        day <= to
      );
    });
  }

  return {
    query: {
      warehouseReceiveTransferTracking: (search: Search, call) =>
        pageFrom1(find(search, call), search.page, search.limit),
      countWarehouseReceiveTransferTracking: (search: Search, call) => ({ count: find(search, call).length }),
    },
    mutation: {
      createWarehouseReceiveTransferTracking(
        { store_id, description, ...contents }: Contents & { store_id: number; description?: string | null },
        { employee },
      ) {
        const store = world.stores.find(({ db_id }) => db_id === store_id);
        if (!store || !isAt(store, employee))
          throw new Refusal('Bạn chỉ tạo được phiếu cho cửa hàng của mình');
        return create({ ...contentsOf(contents), store, description, user: employee });
      },
      editWarehouseReceiveTransferTracking(
        { tracking_id, ...contents }: Contents & { tracking_id: number },
        { employee },
      ) {
        const slip = slipFor('editWarehouseReceiveTransferTracking', tracking_id, employee);
        return load(slip, contentsOf(contents));
      },
      cancelWarehouseReceiveTransferTracking(
        { tracking_id, description }: { tracking_id: number; description?: string | null },
        { employee },
      ) {
        const slip = slipFor('cancelWarehouseReceiveTransferTracking', tracking_id, employee);
        for (const one of [slip, ...slip.childrenWarehouseReceiveTransferTrackings])
          one.db_status = CANCELLED;
        slip.description = description ?? slip.description;
        return slip;
      },
      completeWarehouseReceiveTransferTracking({ tracking_id }: { tracking_id: number }, { employee }) {
        const slip = slipFor('completeWarehouseReceiveTransferTracking', tracking_id, employee);
        slip.db_status = COMPLETED;
        const run = slip.parent!;
        const isWhole = run.childrenWarehouseReceiveTransferTrackings.every(
          ({ db_status }) => db_status === COMPLETED,
        );
        run.db_status = isWhole ? COMPLETED : PARTIALLY_COMPLETED;
        return slip;
      },
    },
    types: {
      WarehouseReceiveTransferTracking: {
        status: ({ db_status }: Slip) => nameOf(db_status),
        reported: () => false,
        apiPermissions: (slip: Slip, _, { employee }) => rightsOn(slip, employee),
      },
    },
  };
});
