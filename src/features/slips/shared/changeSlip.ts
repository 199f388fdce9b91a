import { changeOnce, type Change } from '@/data/once/changeOnce';

import { contentsOf } from './contentsOf';
import { slipNews } from './slipNews';
import type { ImportSlip, Slip } from './slipQueries';

type Step<Row extends Slip> = Pick<Change<Row, Row>, 'name' | 'content' | 'look' | 'isDone' | 'send'>;

/** What a slip says: one that comes to a store has counts of its own, in place of its parts'. */
const seenOf = (slip: Slip & Partial<ImportSlip>) => ({
  db_status: slip.db_status,
  quantity: slip.quantity,
  large_plastic_quantity: slip.large_plastic_quantity,
  small_plastic_quantity: slip.small_plastic_quantity,
  ...contentsOf(slip),
});

/** What is common to all changes of a slip. */
export const changeSlip = <Row extends Slip>(seen: Row, step: Step<Row>) =>
  changeOnce<Row, Row>({
    ...step,
    name: `${step.name} of slip ${seen.db_id}`,
    seen,
    watch: seenOf,
    movedOn: 'Phiếu vừa được người khác cập nhật. Vui lòng xem lại trước khi thực hiện.',
    news: slipNews,
  });
