import { Keyboard } from 'react-native';

import { useEdits } from '@/components/utils/useEdits';
import { useRounds } from '@/components/utils/useRounds';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { ServiceError } from '@/data/ServiceError';
import { useOverlay } from '@/navigation/useOverlay';

import { GetInfoFromAX, GetTransferOrder } from '../deliveryApi';
import type { DeliveryForm } from './DeliveryForm';
import { faultOf, type FormMode } from './faultOf';

/** Two services know the transfers; that of new orders gives no reasons which an employee could read. */
const findTransfer = (code: string, mode: FormMode) =>
  mode === 'create'
    ? GetTransferOrder(code).catch((error: unknown) => {
        throw isAlreadyShown(error) ? error : new ServiceError('Lấy thông tin TF lỗi, bạn vui lòng thử lại');
      })
    : GetInfoFromAX(code);

/**
 * What is typed about a delivery, whether it is new, about to start, or on the road. What isn't typed follows the order,
 * which a colleague may change.
 */
export function useDeliveryForm(mode: FormMode, { transfer, customer, ...order }: DeliveryForm) {
  const head = useEdits(order);
  const ofTransfer = useEdits(transfer);
  const ofCustomer = useEdits(customer);
  const form: DeliveryForm = { ...head.form, transfer: ofTransfer.form, customer: ofCustomer.form };
  const { busy, tellFailure } = useOverlay();
  const changeTransfer = ofTransfer.edit;
  const beginRound = useRounds();

  async function lookUp(typed: string, isLatest = beginRound()) {
    const code = typed.trim();
    const places = code ? await findTransfer(code, mode) : null;
    if (!places) return form;
    if (isLatest()) changeTransfer({ code, ...places });
    return { ...form, transfer: { ...form.transfer, code, ...places } };
  }

  return {
    form,
    /** Whether leaving would lose something. */
    isEdited: [head, ofTransfer, ofCustomer].some(({ isEdited }) => isEdited),
    change: head.edit,
    changeTransfer,
    changeCustomer: ofCustomer.edit,
    /** What a colleague has changed in an order that was opened. A new one is changed by the clock alone. */
    movedOn:
      mode === 'create'
        ? undefined
        : { order: head.movedOn, transfer: ofTransfer.movedOn, customer: ofCustomer.movedOn },

    /** The stores belong to the code that was looked up, and to no other. */
    typeTransferCode(code: string) {
      beginRound();
      changeTransfer({ code, fromStore: '', toStore: '' });
    },

    /** Fills in where a transfer comes from and goes to. When that fails, the form stays as it is. */
    findTransfer(code: string) {
      const isLatest = beginRound();
      busy(lookUp(code, isLatest)).catch((error: unknown) => isLatest() && tellFailure(error));
    },

    /** The form as it can be sent; rejects with what is missing. A typed code is looked up first. */
    async settle() {
      Keyboard.dismiss();
      const isOpen = mode !== 'deliver' && form.type === 'TF' && !form.transfer.fromStore;
      const whole = isOpen ? await lookUp(form.transfer.code) : form;
      const fault = faultOf(whole, mode);
      if (fault) throw new ServiceError(fault);
      return whole;
    },
  };
}

export type DeliveryFormState = ReturnType<typeof useDeliveryForm>;
