import { AppPermission } from '../../../src/config/AppPermission';
import { defineFeature, type Call } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import type { Employee } from '../../world/employees';
import { distance, type Position, type Store } from '../../world/stores';
import { shiftsOf } from '../shifts/createShifts';
import { NEVER } from '../shifts/findShifts';
import { visitsOf, type VisitEvent } from './visitsOf';

interface Search extends Partial<Position> {
  page?: number | null;
  limit?: number | null;
  created_at_greater_than?: string | null;
  created_at_less_than?: string | null;
  current?: number | null;
  store_id?: number | null;
}

interface Verdict {
  tracking_id: number;
  status: 'Confirmed' | 'Rejected';
  description?: string | null;
}

const CONFIRM = 'createStoreUserTrackingConfirmation';

/** Those who look after several stores say when they come and go; the stores say whether it was so. */
export default defineFeature((world) => {
  const visits = visitsOf(world);

  const storeAt = (position: Position) =>
    world.storesAt(position).sort((a, b) => distance(a, position) - distance(b, position))[0];

  const during = <Event extends { created_at: string }>(events: readonly Event[], search: Search) =>
    events.filter(
      ({ created_at }) =>
        created_at > (search.created_at_greater_than ?? '') &&
        created_at < (search.created_at_less_than ?? NEVER),
    );

  /** Who has no visits to make has shifts. */
  const ownEvents = (employee: Employee) =>
    employee.role === 'areaManager'
      ? visits.by(employee)
      : shiftsOf(world)(employee).flatMap(({ store, storeUserWorkingShiftTrackings }) =>
          storeUserWorkingShiftTrackings.map((event) => ({ ...event, store })),
        );

  /** Only the store itself can say who came to it. */
  const speaksFor = (store: Store, { employee, permissions }: Call) =>
    employee.stores.includes(store) && permissions.includes(AppPermission.CONFIRM_REGIONAL_PHARMACIST);

  /** A shift's starts and ends have no user: nobody confirms them here. */
  const rightsOn = (event: VisitEvent, call: Call) =>
    event.db_status === 1 &&
    event.user &&
    event.user !== call.employee &&
    !event.storeUserTrackingConfirmation &&
    speaksFor(event.store, call)
      ? [CONFIRM]
      : [];

  return {
    query: {
      storeUserWorkingShiftTracking: ({ page, limit, current, ...search }: Search, { employee }) => {
        const { latitude, longitude } = search;
        const place = latitude != null && longitude != null ? storeAt({ latitude, longitude }) : null;
        const today = world.now().format('YYYY-MM-DD');
        const found = during(ownEvents(employee), search).filter(
          ({ store, created_at }) => (!place || store === place) && (!current || created_at > today),
        );
        return pageFrom1(found, page, limit ?? found.length);
      },
      appStoreUserWorkingShiftTracking: ({ page, limit, store_id, ...search }: Search) => {
        const store = world.stores.find(({ db_id }) => db_id === store_id);
        return store ? pageFrom1(during(visits.at(store), search), page, limit) : [];
      },
    },
    mutation: {
      createStoreWorkingTracking: (
        { store_id, ...position }: Position & { store_id?: number | null },
        { employee, permissions }: Call,
      ) => {
        if (!permissions.includes('storeUserWorkingShiftTracking'))
          throw new Refusal('Bạn không có quyền ghi nhận lượt ghé cửa hàng', 403);
        const store = world.stores.find(({ db_id }) => db_id === store_id) ?? storeAt(position);
        if (!store) throw new Refusal('Không có cửa hàng nào ở vị trí này');
        return visits.record(employee, store);
      },
      createStoreUserTrackingConfirmation: (
        { tracking_id, status, description = null }: Verdict,
        call: Call,
      ) => {
        const event = visits.find(tracking_id);
        if (!event) throw new Refusal('Không tìm thấy lượt check-in này');
        if (!speaksFor(event.store, call))
          throw new Refusal('Bạn không có quyền trả lời cho cửa hàng này', 403);
        if (rightsOn(event, call).length === 0) throw new Refusal('Lượt check-in này đã được trả lời');
        event.storeUserTrackingConfirmation = {
          ...world.newId('StoreUserTrackingConfirmation'),
          status,
          db_status: status === 'Confirmed' ? 0 : 1,
          description,
          created_at: world.now().format('YYYY-MM-DD HH:mm:ss'),
          user: call.employee,
        };
        return event.storeUserTrackingConfirmation;
      },
    },
    types: {
      StoreUserWorkingShiftTracking: {
        apiPermissions: (event: VisitEvent, _, call) => rightsOn(event, call),
      },
    },
  };
});
