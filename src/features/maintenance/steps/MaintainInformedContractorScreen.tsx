import { ReceiveForm } from '@/features/tickets/shared/ReceiveForm';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { MaintenanceTicket, TicketContractor } from '../MaintenanceTicket';
import { useMaintainStep } from './useMaintainStep';

/** The service's numbers for who does the work. */
const handlingTypes = { Maintenance: 0, Outsource: 1, Additional: 2 };

/** Takes on a new ticket. */
export function MaintainInformedContractorScreen() {
  const { steps, onSent } = useMaintainStep();
  const dispatch = useAppDispatch();
  return (
    <ReceiveForm<TicketContractor, MaintenanceTicket>
      onSent={onSent}
      title="Tiếp nhận yêu cầu"
      chooseContractor={(onSelected) =>
        dispatch(actions.navChangeScreen({ screenName: 'MAINTAIN_CONTRACTORS_LIST_SCREEN', onSelected }))
      }
      send={({ plannedAt, isTimeChosen, type, contractor, note }) =>
        steps.receive(
          {
            promise_time: plannedAt.format(),
            description: note || 'Đã tiếp nhận',
            type: handlingTypes[type],
            contractor_id: contractor?.id ?? null,
          },
          isTimeChosen,
          contractor,
        )
      }
      notice="Bạn đã nhận ticket thành công!"
    />
  );
}
