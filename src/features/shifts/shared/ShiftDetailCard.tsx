/*
 * Turns a shift record into a ShiftCard: its trackings become start and end events, and its other
 * facts become lines inside the card. The card takes care of the status label, the events and the
 * action. Passing an employee changes the content, as it adds name and number and lifts the limit
 * on the request's description.
 */
import type { ComponentProps } from 'react';

import { IconText } from '@/components/details/IconText';
import { storePlace, type ListedStore } from '@/components/stores/StoreListItem';
import { isStartEvent } from '@/config/shiftStatus';

import { ShiftCard } from './ShiftCard';
import { ShiftTime } from './ShiftTime';

/**
 * Every field may be missing or null, so that rows of different queries fit. `status` holds words,
 * while `db_status` holds the number that colours and comparisons go by.
 */
export interface DetailedShift {
  db_id?: number | null;
  status?: string | null;
  db_status?: number | null;
  total_working_time?: number | null;
  store?: ListedStore | null;
  storeWorkingShift?: ComponentProps<typeof ShiftTime>['shift'];
  storeUserWorkingConfirmation?: { readonly description?: string | null } | null;
  confirmed_reason?: string | null;
  /**
   * One entry for each recorded start or end; `db_status` tells which. A null list becomes an
   * empty one, for which the card shows its message that nothing was done yet.
   */
  storeUserWorkingShiftTrackings?:
    readonly { readonly db_status?: number | null; readonly created_at?: string | null }[] | null;
  user?: { readonly name?: string | null; readonly employee_id?: string | null } | null;
  /** The names of what may be done about it. */
  apiPermissions?: readonly (string | null)[] | null;
}

/**
 * The action is handed to the card as it is, so its type is taken from there.
 */
interface Props extends Pick<ComponentProps<typeof ShiftCard>, 'action'> {
  item: DetailedShift;
  /** Whose shift it is, where that isn't plain. */
  employee?: DetailedShift['user'];
}

/** A shift with all that the main service knows of it. */
export function ShiftDetailCard({ item, employee, action }: Props) {
  // Two texts that are easily mixed up: the description belongs to the confirmation request, the
  // other is the reason given in reply. Each gets its own line and icon.
  const { store, storeUserWorkingConfirmation: request, confirmed_reason: managersReason } = item;
  return (
    <ShiftCard
      status={item.db_status}
      statusText={item.status}
      events={(item.storeUserWorkingShiftTrackings ?? []).map(({ db_status, created_at }) => ({
        isStart: isStartEvent(db_status),
        time: created_at,
      }))}
      workedSeconds={item.total_working_time}
      action={action}
    >
      <ShiftTime shift={item.storeWorkingShift} />
      <IconText materialIcon="map-marker" text={store && storePlace(store)} numberOfLines={2} />
      {/* A manager has to read all of it. */}
      <IconText
        materialIcon="note-text"
        text={request?.description}
        numberOfLines={employee ? undefined : 2}
      />
      <IconText materialIcon="comment-text-outline" text={managersReason} numberOfLines={2} />
      <IconText materialIcon="account" text={employee?.name} />
      <IconText materialIcon="card-account-details" text={employee?.employee_id} />
    </ShiftCard>
  );
}
