import { beforeSending } from '@/data/NoAnswerError';
import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';

import { partsOf, type Slip } from './slipQueries';

/** A colleague was faster: nothing was sent, so that the slip can be looked at first. */
export class SlipMovedError<Row> extends ServiceError {
  constructor(readonly slip: Row | undefined) {
    super('Phiếu vừa được người khác cập nhật. Vui lòng xem lại trước khi thực hiện.');
  }
}

/** Who drives, and what goes to which store, as the service takes it. */
export const contentsOf = (slip: Slip) => ({
  shipper_id: slip.shipper?.db_id ?? null,
  details: partsOf(slip).map((part) => ({
    store_id: part.store?.db_id ?? 0,
    quantity: part.quantity ?? 0,
    large_plastic_quantity: part.large_plastic_quantity ?? 0,
    small_plastic_quantity: part.small_plastic_quantity ?? 0,
  })),
});

export type SlipContents = ReturnType<typeof contentsOf>;

export const holds = (slip: Slip, contents: SlipContents) =>
  JSON.stringify(contentsOf(slip)) === JSON.stringify(contents);

interface Change<Row> {
  /** The same name means the same change. */
  name: string;
  /** The slip as the employee sees it. */
  seen: Row;
  slipNow: () => Promise<Row | undefined>;
  isDone: (slip: Row) => boolean;
  send: () => Promise<Row | null | undefined>;
}

/** Changes a slip once, and only if no colleague has changed it meanwhile. */
export const changeSlip = <Row extends Slip>({ name, seen, slipNow, isDone, send }: Change<Row>) =>
  sendOnce<Row>({
    name: `${name} slip ${seen.db_id}`,
    send: async () => {
      const now = await slipNow().catch(beforeSending);
      if (!now || now.db_status !== seen.db_status || !holds(now, contentsOf(seen)))
        throw new SlipMovedError(now);
      const changed = await send();
      if (!changed) throw new ServiceError();
      return changed;
    },
    findDone: async () => {
      const now = await slipNow();
      return now && isDone(now) ? now : null;
    },
  });
