import { defineFeature } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import type { Employee } from '../../world/employees';
import { distance, type Position } from '../../world/stores';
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

  const rightsOn = ({ db_status, user, storeUserTrackingConfirmation }: VisitEvent, employee: Employee) =>
    db_status === 1 && user && user !== employee && !storeUserTrackingConfirmation ? [CONFIRM] : [];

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
        { employee },
      ) => {
        const store = world.stores.find(({ db_id }) => db_id === store_id) ?? storeAt(position);
        if (!store) throw new Refusal('Không có cửa hàng nào ở vị trí này');
        return visits.record(employee, store);
      },
      createStoreUserTrackingConfirmation: (
        { tracking_id, status, description = null }: Verdict,
        { employee },
      ) => {
        const event = visits.find(tracking_id);
        if (!event) throw new Refusal('Không tìm thấy lượt check-in này');
        if (rightsOn(event, employee).length === 0) throw new Refusal('Lượt check-in này đã được trả lời');
        event.storeUserTrackingConfirmation = {
          ...world.newId('StoreUserTrackingConfirmation'),
          status,
          db_status: status === 'Confirmed' ? 0 : 1,
          description,
          created_at: world.now().format('YYYY-MM-DD HH:mm:ss'),
          user: employee,
        };
        return event.storeUserTrackingConfirmation;
      },
    },
    types: {
      StoreUserWorkingShiftTracking: {
        apiPermissions: (event: VisitEvent, _, { employee }) => rightsOn(event, employee),
      },
    },
  };
});
