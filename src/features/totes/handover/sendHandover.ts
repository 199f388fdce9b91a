import { sharedMutations } from '@/data/sharedMutations';
import { sharedQueries } from '@/data/sharedQueries';
import { sendOnce } from '@/data/sendOnce';

import type { Tote, ToteSummary } from './ToteInfoParams';

/** Tells the service that the store has got the totes of a delivery. */
export const confirmReceived = (
  notify_action_id: string,
  store_code: string,
  { type_s_quantity, type_l_quantity, type_c_quantity }: ToteSummary,
) =>
  sendOnce<unknown>({
    name: `storeConfirmReceived ${notify_action_id}`,
    send: () =>
      sharedMutations.storeConfirmReceived({
        type_s_quantity: type_s_quantity ?? 0,
        type_l_quantity: type_l_quantity ?? 0,
        type_c_quantity: type_c_quantity ?? 0,
        store_code,
        notify_action_id,
      }),
    async findDone() {
      const waiting = await sharedQueries.transporterDeliveryTotesWaitingConfirmQuery({ notify_action_id });
      return waiting.transporterDeliveryTotesWaitingConfirmQuery ? null : true;
    },
  });

/** Asks for a driver to take totes back. */
export const requestReturn = (truck_id: string, store_code: string, totes: readonly Tote[]) =>
  sendOnce<unknown>({
    name: `storeRequestReturnTotes ${store_code} ${totes.map(({ tote_id }) => tote_id).join()}`,
    send: () =>
      sharedMutations.storeRequestReturnTotes({
        truck_id,
        store_code,
        tote_list: totes.map(({ from_location, seal_number, to_location, tote_id, type }) => ({
          from_location,
          seal_number,
          to_location,
          tote_id,
          type,
        })),
      }),
    async findDone() {
      const { storeTotesScanedQuery: held } = await sharedQueries.storeTotesScanedQuery({ store_code });
      const left = held?.totes?.map(({ tote_id }) => tote_id);
      return left && totes.length > 0 && totes.every(({ tote_id }) => !left.includes(tote_id)) ? true : null;
    },
  });
