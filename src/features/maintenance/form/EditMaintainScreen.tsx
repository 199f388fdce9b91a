/*
 * Shows an existing ticket with its request type fixed and lets the department and the priority be
 * changed. The form starts from the ticket of the current step, and what can't be changed here is
 * taken from that ticket again when it is sent. Pressing the button gives `send` to `submit`:
 * `send` checks the draft, looks up the store's id and then calls `steps.edit`, in that order, so
 * a draft that lacks something causes neither a lookup nor an edit.
 */
import { Button } from '@/components/buttons/Button';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { useEdits } from '@/components/utils/useEdits';
import { MAINTENANCE_PRIORITY } from '@/config/maintenanceStatus';
import { PriorityChoice } from '@/features/tickets/shared/PriorityChoice';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useSubmit } from '@/navigation/useSubmit';
import { systemAlert } from '@/platform/systemAlert';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { TicketDepartment } from '../MaintenanceTicket';
import { useMaintainStep } from '../steps/useMaintainStep';
import { asksFor, missingIn } from './missingIn';
import { storeIdOf } from './storeIdOf';

/** Sends a new ticket to another department, or makes it more urgent. */
export function EditMaintainScreen() {
  const { item, steps, onSent } = useMaintainStep();
  // A ticket without a type becomes null here, which is the first thing that missingIn reports.
  const { request_type: type = null, category_id, category_name } = item;
  // A ticket without a category starts with no department, so missingIn asks for one before
  // anything is sent.
  const {
    form: { department, priority },
    isEdited,
    edit,
    movedOn,
  } = useEdits<{ department: TicketDepartment | null; priority: number | null }>({
    department: category_id ? { id: category_id, name: category_name ?? '' } : null,
    priority: item.priority_id ?? null,
  });
  useConfirmLeave(isEdited);
  const dispatch = useAppDispatch();
  const submit = useSubmit();

  function send() {
    // Description, order number and products have no field here but are checked and sent as the
    // ticket holds them, so the edit carries them along.
    const about = {
      priority_id: priority,
      description: item.description ?? null,
      order_number: item.order_number ?? null,
      products: item.products ?? [],
    };
    // The packer and the photos are not passed on. Their rules let undefined pass, so a type that
    // requires an image doesn't block an edit on a form that has no place for one.
    const missing = missingIn({ ...about, requestType: type, department });
    if (missing) return void systemAlert('Thông báo', missing);
    // By now missingIn has reported a missing type or department; this check narrows both for the
    // compiler, so that their ids can be read below.
    if (!type || !department) return;
    // The lookup rejects when no store has exactly this code, and then `steps.edit` is not called.
    return storeIdOf(item.store?.code).then((store_id) =>
      steps.edit({
        ...about,
        store_id,
        employee_id: item.employee_id ?? null,
        category_id: department.id,
        request_type_id: type.id,
      }),
    );
  }

  return (
    <BarFrame title="Chỉnh sửa yêu cầu">
      <ScrollBody>
        <InputDropDown title="Loại yêu cầu" placeholder="Chọn loại yêu cầu" value={type?.name} disabled />
        <InputDropDown
          title="Bộ phận tiếp nhận"
          placeholder="Chọn bộ phận"
          value={department?.name}
          error={movedOn('department', ({ name }) => name)}
          disabled={type?.category_id?.Valid}
          onPress={() =>
            dispatch(
              actions.navChangeScreen({
                screenName: 'STORE_MAINTAIN_LIST_CATEGORY_NEW_SCREEN',
                onSelected: (chosen) => edit({ department: chosen }),
              }),
            )
          }
        />
        {asksFor(type, 'priority') ? (
          <PriorityChoice
            source={{ priorities: MAINTENANCE_PRIORITY }}
            value={priority}
            onChange={(chosen) => edit({ priority: chosen })}
            error={movedOn('priority', () => item.priority ?? '')}
          />
        ) : null}
        <Button
          text="Chỉnh sửa"
          onPress={() => void submit({ send, onSent, notice: 'Bạn đã chỉnh sửa ticket thành công!' })}
        />
      </ScrollBody>
    </BarFrame>
  );
}
