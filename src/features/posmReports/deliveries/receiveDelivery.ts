/*
 * Sends a receipt through changeOnce and uses the ids in the delivery's history to tell new
 * receipts from known ones.
 */
import { agrees } from '@/data/once/agrees';
import { changeOnce } from '@/data/once/changeOnce';
import type { News } from '@/data/once/newsOf';

import {
  DetailCampaignDeliveryApi,
  UpdateDeliveryPosmApi,
  type NewReceipt,
  type PosmCampaignDeliveryDetail,
} from './deliveryApi';

const idsOf = ({ histories }: PosmCampaignDeliveryDetail) => (histories ?? []).map(({ id }) => id);

/** Records what has come, once. A colleague may have counted the same boxes since the employee looked. */
export const receiveDelivery = (
  receipt: NewReceipt,
  employeeId: string,
  seen: PosmCampaignDeliveryDetail,
  news: Pick<News<PosmCampaignDeliveryDetail>, 'tell'>,
) =>
  changeOnce<PosmCampaignDeliveryDetail, PosmCampaignDeliveryDetail, true>({
    name: `receipt of delivery ${receipt.id}`,
    content: receipt,
    look: () => DetailCampaignDeliveryApi(receipt),
    seen,
    // Only the ids are watched, so a changed name or quantity alone makes no difference.
    watch: (delivery) => ({ receipts: idsOf(delivery) }),
    movedOn: 'Vừa có thêm một lần nhận POSM này. Vui lòng xem lại số lượng trước khi xác nhận.',
    news,
    markOf: idsOf,
    // With ids 1 and 2 before and 1, 2 and 3 now, only entry 3 can match. Without the id check an
    // older receipt of the same employee and quantity would pass for this one.
    isDone: ({ histories }, before) =>
      (histories ?? []).some(
        (entry) =>
          !(before as readonly number[]).includes(entry.id) &&
          agrees(entry, { employee_id: employeeId, quantity: receipt.quantity }),
      ),
    send: async () => {
      await UpdateDeliveryPosmApi(receipt);
      return true;
    },
  });
