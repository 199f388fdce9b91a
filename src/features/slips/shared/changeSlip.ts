import { changeOnce, type Change } from '@/data/once/changeOnce';

import { contentsOf, countsOf } from './contentsOf';
import { slipNews } from './slipNews';
import type { Slip } from './slipQueries';

type Step<Row extends Slip> = Pick<Change<Row, Row>, 'name' | 'content' | 'look' | 'isDone' | 'send'>;

/** What is common to all changes of a slip. */
export const changeSlip = <Row extends Slip>(seen: Row, step: Step<Row>) =>
  changeOnce<Row, Row>({
    ...step,
    name: `${step.name} of slip ${seen.db_id}`,
    seen,
    watch: (slip) => ({ db_status: slip.db_status, ...countsOf(slip), ...contentsOf(slip) }),
    movedOn: 'Phiếu vừa được cập nhật ở nơi khác. Vui lòng xem lại trước khi thực hiện.',
    news: slipNews,
  });
