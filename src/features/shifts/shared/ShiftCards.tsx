import { useState } from 'react';

import { ReasonDialog } from '@/components/dialogs/ReasonDialog';
import { PagedList } from '@/components/lists/PagedList';
import type { PagedSource } from '@/components/lists/usePagedList';
import { convertValueStatusToDdID } from '@/config/shiftStatus';
import { MovedOnError } from '@/data/once/MovedOnError';
import { useNews } from '@/data/once/newsOf';
import { useOverlay } from '@/navigation/useOverlay';

import { NoShifts } from './NoShifts';
import { shiftNews, useShiftNews } from './shiftNews';
import { ShiftDetailCard, type DetailedShift } from './ShiftDetailCard';

export interface ShiftAction<Shift> {
  text: string;
  /** What a shift's `apiPermissions` hold where this may be done. */
  permission: string;
  /** Does it for the reason that was typed, and gives the shift as it is then. */
  send: (shift: Shift, reason: string) => Promise<DetailedShift>;
  /** Said when the shift has left the list by that, and so shows nothing of it. */
  notice?: string;
}

interface Props<Shift> {
  shifts: PagedSource<Shift>;
  action?: ShiftAction<Shift>;
  /** The status that the list behind is filtered by: a shift that no longer has it leaves. */
  wantedStatus?: string | null;
  /** The shifts are those of several employees. */
  isOfStaff?: boolean;
  /** What stands above the shifts, where the screen doesn't say which day it is about. */
  headingOf?: (shift: Shift) => string;
}

/** Shifts with all that is known of them, and the one thing that can be done about each, for a reason. */
export function ShiftCards<Shift extends DetailedShift>({
  shifts,
  action,
  wantedStatus,
  isOfStaff = false,
  headingOf,
}: Props<Shift>) {
  /** The one that a reason is typed for, as it was last seen: it may leave the list meanwhile. */
  const [chosen, setChosen] = useState<Shift | null>(null);
  const { notice } = useOverlay();
  useShiftNews(shifts);

  const isMisfit = ({ db_status }: DetailedShift) =>
    Boolean(wantedStatus) && db_status !== convertValueStatusToDdID(wantedStatus);

  useNews(shiftNews, (changed) => {
    if (!changed) return;
    if (isMisfit(changed)) shifts.removeRow(changed.db_id);
    if (chosen && chosen.db_id === changed.db_id) setChosen({ ...chosen, ...changed });
  });

  const isOffered = ({ apiPermissions }: DetailedShift) =>
    Boolean(action && apiPermissions?.includes(action.permission));

  function finish(sent: DetailedShift) {
    // After a lost answer, a reload may have taken it from the list already, or is about to.
    const isGone = isMisfit(sent) || shifts.loading || !shifts.rows.some(({ db_id }) => db_id === sent.db_id);
    if (isGone && action?.notice) notice(action.notice);
  }

  return (
    <>
      <PagedList
        source={shifts}
        headingOf={headingOf}
        empty={<NoShifts />}
        renderItem={(shift) => (
          <ShiftDetailCard
            item={shift}
            employee={isOfStaff ? shift.user : null}
            action={
              action && isOffered(shift) ? { text: action.text, onPress: () => setChosen(shift) } : undefined
            }
          />
        )}
      />
      {action && chosen ? (
        <ReasonDialog<DetailedShift>
          onClose={() => setChosen(null)}
          submission={(reason) => ({
            send: () => action.send(chosen, reason),
            onSent: finish,
            onFailed: (error) => {
              // What can't be done any more needs no reason.
              if (error instanceof MovedOnError && !isOffered(error.now as DetailedShift)) setChosen(null);
            },
            failure: { fallback: 'App đang có lỗi, bạn vui lòng thử lại lần sau' },
          })}
        />
      ) : null}
    </>
  );
}
