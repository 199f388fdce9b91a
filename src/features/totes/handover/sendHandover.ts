import { changeOnce } from '@/data/once/changeOnce';
import { saysDone } from '@/data/once/saysDone';
import { sharedMutations } from '@/data/sharedMutations';
import { sharedQueries } from '@/data/sharedQueries';

import type { Tote, ToteSummary } from './ToteInfoParams';

/** What there is to hand over; none once it has been. */
export interface Handover {
  summary: ToteSummary | null | undefined;
}

const countsOf = ({ type_s_quantity, type_l_quantity, type_c_quantity }: ToteSummary) => ({
  type_s_quantity: type_s_quantity ?? 0,
  type_l_quantity: type_l_quantity ?? 0,
  type_c_quantity: type_c_quantity ?? 0,
});

/** Tells the service that the store has got the totes of a delivery. */
export function confirmReceived(notify_action_id: string, store_code: string, brought: ToteSummary) {
  return changeOnce<Handover, Handover, true>({
    name: `receipt of delivery ${notify_action_id}`,
    content: null,
    look: async () => ({
      summary: (await sharedQueries.transporterDeliveryTotesWaitingConfirmQuery({ notify_action_id }))
        .transporterDeliveryTotesWaitingConfirmQuery,
    }),
    seen: { summary: brought },
    watch: ({ summary }) => summary && countsOf(summary),
    isDone: ({ summary }) => !summary,
    movedOn: ({ summary }) =>
      summary
        ? 'Số thùng của đơn hàng này vừa thay đổi. Vui lòng kiểm tra lại trước khi xác nhận.'
        : 'Đơn hàng này đã được xác nhận trước đó.',
    send: async () =>
      saysDone(
        await sharedMutations.storeConfirmReceived({ ...countsOf(brought), store_code, notify_action_id }),
      ),
  });
}

const idsOf = ({ summary }: Handover) => summary?.totes?.map(({ tote_id }) => tote_id) ?? [];

/** Asks for a driver to take totes back, if the store still holds all of them. */
export function requestReturn(truck_id: string, store_code: string, given: readonly Tote[]) {
  const ids = given.map(({ tote_id }) => tote_id);
  const heldOf = (now: Handover) => ids.filter((id) => idsOf(now).includes(id));
  return changeOnce<Handover, Handover, true>({
    name: `return of totes ${ids.join()} from ${store_code}`,
    content: truck_id,
    look: async () => ({
      summary: (await sharedQueries.storeTotesScanedQuery({ store_code })).storeTotesScanedQuery,
    }),
    seen: { summary: { totes: given } },
    watch: heldOf,
    isDone: (now) => ids.length > 0 && heldOf(now).length === 0,
    movedOn(now) {
      const gone = ids.filter((id) => !idsOf(now).includes(id));
      return `Tote không còn chờ trả ở cửa hàng này: ${gone.join(', ')}. Vui lòng kiểm tra lại danh sách.`;
    },
    send: async () =>
      saysDone(
        await sharedMutations.storeRequestReturnTotes({
          truck_id,
          store_code,
          tote_list: given.map(({ from_location, seal_number, to_location, tote_id, type }) => ({
            from_location,
            seal_number,
            to_location,
            tote_id,
            type,
          })),
        }),
      ),
  });
}
