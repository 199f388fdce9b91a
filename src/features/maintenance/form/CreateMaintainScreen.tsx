/*
 * Collects a ticket's type, department and draft, checks them and sends them with the store and
 * photos. The chosen type drives the form: it decides which fields are asked for and may fix the
 * department. Choosing one can therefore discard the draft, after a question if something was
 * entered. Sending runs through useSubmit, which shows the notice and goes back once the ticket is
 * created.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { FieldCard } from '@/components/inputs/FieldCard';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { useFormStore } from '@/components/stores/useFormStore';
import { Colors } from '@/config/theme/Colors';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { systemAlert } from '@/platform/systemAlert';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { TicketDepartment, TicketRequestType } from '../MaintenanceTicket';
import { asksFor, missingIn } from './missingIn';
import { productsIn } from './ProductFields';
import { EMPTY_DRAFT, TypeFields } from './TypeFields';
import { useMaintainCreation } from './useMaintainCreation';

/** Raises a ticket. Its type says what has to be told, and may say whom. */
export function CreateMaintainScreen() {
  const [type, setType] = useState<TicketRequestType | null>(null);
  const [department, setDepartment] = useState<TicketDepartment | null>(null);
  // EMPTY_DRAFT doubles as the mark of an untouched form. It is compared by identity, so a reset
  // must put back this very object and not an equal copy.
  const [draft, setDraft] = useState(EMPTY_DRAFT);

  const employeeId = useAppSelector(({ user }) => user.employee_id ?? '');
  const { storeLine, isSearching, storeToSend } = useFormStore();
  const { goBack } = useRoute();
  const create = useMaintainCreation();
  const dispatch = useAppDispatch();
  const submit = useSubmit();
  const { ask } = useOverlay();
  // The type and the department count too, so leaving asks even when no field has been filled in.
  useConfirmLeave(type !== null || department !== null || draft !== EMPTY_DRAFT);

  function takeType(chosen: TicketRequestType) {
    const { category } = chosen;
    // A type without a department of its own keeps the one chosen so far, and one with the same
    // department changes nothing about it; the draft survives both. With department 1 set, a type
    // of category 1 only replaces the type, while category 2 goes on to the reset below.
    if (!category || category.id === department?.id) return setType(chosen);
    // What was told to another department may not concern this one.
    function beginAnew() {
      setType(chosen);
      // The check above doesn't narrow the type inside a nested function declaration, hence the
      // exclamation mark.
      setDepartment(category!);
      setDraft(EMPTY_DRAFT);
    }
    if (draft === EMPTY_DRAFT) return beginAnew();
    // Nothing has been set at this point, so a no leaves the type, the department and the draft as
    // they were.
    ask({
      title: 'Xác nhận',
      message: `Yêu cầu "${chosen.name}" do bộ phận khác tiếp nhận, nên nội dung đã nhập sẽ mất. Bạn có chắc chắn muốn đổi?`,
      no: 'Hủy',
      onYes: beginAnew,
    });
  }

  function send() {
    Keyboard.dismiss();
    const { orderNumber, lines, packerId, photos, text, priority } = draft;
    // The same values are checked and then sent, so what missingIn passes is what the ticket
    // contains.
    const about = {
      employee_id: packerId,
      order_number: orderNumber,
      products: productsIn(lines),
      description: text,
      priority_id: priority,
    };
    // Gives the first thing to complain about, or undefined if the form is complete. A complaint
    // ends here with an alert and no request.
    const missing = missingIn({ ...about, requestType: type, department, photos });
    if (missing) return void systemAlert('Thông báo', missing);
    const store = storeToSend();
    // Without a store nothing is created. The other two checks also rule out null for the IDs read
    // below.
    if (!store || !type || !department) return;
    // The promise is returned so that submit can wait for the outcome. Photos may remain in the
    // draft from an earlier type, so they go along only if the current one asks for an image.
    return create({
      ticket: {
        ...about,
        user_id: employeeId,
        store_id: store.db_id,
        category_id: department.id,
        request_type_id: type.id,
      },
      storeCode: store.code,
      photos: asksFor(type, 'image') ? photos : [],
    });
  }

  // Shared by the icon in the bar and the button at the bottom, so both are locked while the store
  // is being searched and both send the same way.
  const sending = {
    disabled: isSearching,
    onPress: () => void submit({ send, notice: 'Bạn đã tạo ticket thành công!', onSent: goBack }),
  };

  return (
    <BarFrame
      title="Soạn yêu cầu Mới"
      rightView={<IconButton materialIcon="send" size={24} color={Colors.white} {...sending} />}
    >
      <ScrollBody>
        <InputDropDown
          title="Loại yêu cầu"
          isForce
          placeholder="Chọn loại yêu cầu"
          value={type?.name}
          onPress={() =>
            dispatch(
              actions.navChangeScreen({
                screenName: 'MAINTAIN_REQUEST_TYPE_LIST_SCREEN',
                onSelected: takeType,
              }),
            )
          }
        />
        <InputDropDown
          title="Bộ phận tiếp nhận"
          isForce
          placeholder="Chọn bộ phận"
          value={department?.name}
          disabled={Boolean(type?.category)}
          onPress={() =>
            dispatch(
              actions.navChangeScreen({
                screenName: 'STORE_MAINTAIN_LIST_CATEGORY_NEW_SCREEN',
                requestTypeSelected: type,
                onSelected: setDepartment,
              }),
            )
          }
        />
        <TypeFields type={type} draft={draft} onChange={setDraft} />
        <FieldCard>
          <FieldTitle title="Vị trí" />
          {storeLine}
        </FieldCard>
        <Button text="Gửi Yêu cầu" {...sending} />
      </ScrollBody>
    </BarFrame>
  );
}
