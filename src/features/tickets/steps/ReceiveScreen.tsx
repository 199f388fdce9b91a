import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { Contractor } from '../pickers/ContractorPicker';
import { ReceiveForm } from '../shared/ReceiveForm';
import type { TicketKind } from '../TicketKind';
import { promiseTime } from './promiseTime';
import { useStep } from './useStep';

/** Takes on a request. */
export function ReceiveScreen({ kind }: { kind: TicketKind }) {
  const { title, suppliesFor, startsWithRating } = kind.receive;
  const { request, acts, close } = useStep(kind);
  const dispatch = useAppDispatch();
  const rating = request.feedbacked ? request.storeMaintenanceFeedback?.description : null;

  return (
    <ReceiveForm<Contractor, unknown>
      title={title}
      note={(startsWithRating && rating) || ''}
      hasSupplies={suppliesFor !== undefined && request.storeMaintenanceCategory?.db_id === suppliesFor}
      chooseContractor={(onSelected) => dispatch(actions.navContractorList({ onSelected }))}
      send={({ type, contractor, plannedAt, isTimeChosen, note, supplies }) =>
        acts.receive(
          {
            type,
            contractor: contractor?.db_id ?? null,
            promise_time: promiseTime(plannedAt),
            description: note,
            ...(suppliesFor !== undefined && { inventory: supplies }),
          },
          isTimeChosen,
          contractor,
        )
      }
      notice="Tiếp nhận yêu cầu thành công."
      onSent={close}
    />
  );
}
