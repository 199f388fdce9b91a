import { changeOnce } from '@/features/posm/shared/changeOnce';

import {
  DetailCampaignDeliveryApi,
  UpdateDeliveryPosmApi,
  type NewReceipt,
  type PosmDeliveryHistoryEntry,
} from './deliveryApi';

type Receipts = readonly PosmDeliveryHistoryEntry[];

/** Records what has come, once. A colleague may have counted the same boxes since the employee looked. */
export function receiveDelivery(receipt: NewReceipt, employeeId: string, seen: Receipts) {
  const { id, quantity, image } = receipt;
  const addedTo = (now: Receipts) => now.filter((entry) => !seen.some((other) => other.id === entry.id));
  return changeOnce({
    name: `delivery ${id}: ${quantity} on ${image.uri}`,
    lookUp: async () => (await DetailCampaignDeliveryApi({ id })).histories ?? [],
    isAsSeen: (now) => addedTo(now).length === 0,
    movedOn: 'Vừa có thêm một lần nhận POSM này. Vui lòng xem lại số lượng trước khi xác nhận.',
    isDone: (now) =>
      addedTo(now).some(
        (entry) => String(entry.employee_id) === employeeId && Number(entry.quantity) === quantity,
      ),
    send: () => UpdateDeliveryPosmApi(receipt),
  });
}
