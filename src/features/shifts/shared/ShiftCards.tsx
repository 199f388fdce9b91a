import { useState } from 'react';

import { ReasonDialog } from '@/components/dialogs/ReasonDialog';
import { PagedList } from '@/components/lists/PagedList';
import type { PagedSource } from '@/components/lists/usePagedList';
import { convertValueStatusToDdID } from '@/config/shiftStatus';
import { useOverlay } from '@/navigation/useOverlay';

import { NoShifts } from './NoShifts';
import { ShiftDetailCard, type DetailedShift } from './ShiftDetailCard';

interface Outcome<Shift> {
  /** What has changed in the shift. */
  shift: Partial<Shift>;
  /** Said when the shift is not in the list any more, and so shows nothing of it. */
  notice?: string;
}

export interface ShiftAction<Shift> {
  text: string;
  /** What a shift's `apiPermissions` hold where this may be done. */
  permission: string;
  /** Does it for the reason that was typed. */
  send: (shiftId: number, reason: string) => Promise<Outcome<Shift>>;
  onSent?: () => void;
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
  const [chosenId, setChosenId] = useState<number | null>(null);
  const overlay = useOverlay();

  function takeOver(shiftId: number, { shift, notice }: Outcome<Shift>) {
    const { db_status: status = null } = shift;
    const isMisfit = wantedStatus && status !== null && status !== convertValueStatusToDdID(wantedStatus);
    // After a lost answer, a reload may have taken it from the list already, or is about to.
    const isGone = isMisfit || shifts.loading || !shifts.rows.some(({ db_id }) => db_id === shiftId);
    if (isMisfit) shifts.removeRow(shiftId);
    else shifts.changeRow(shiftId, shift);
    if (isGone && notice) overlay.notice(notice);
    action?.onSent?.();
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
              action && shift.apiPermissions?.includes(action.permission)
                ? { text: action.text, onPress: () => setChosenId(shift.db_id ?? null) }
                : undefined
            }
          />
        )}
      />
      {action && chosenId !== null ? (
        <ReasonDialog<Outcome<Shift>>
          onClose={() => setChosenId(null)}
          submission={(reason) => ({
            send: () => action.send(chosenId, reason),
            onSent: (outcome) => takeOver(chosenId, outcome),
            // Somebody may have been faster: below the dialog, the shift is shown as it is now.
            onFailed: shifts.refresh,
            failure: { fallback: 'App đang có lỗi, bạn vui lòng thử lại lần sau' },
          })}
        />
      ) : null}
    </>
  );
}
