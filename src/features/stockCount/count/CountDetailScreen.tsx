import type { CheckSumStockDetailQuery } from '@/__generated__/CheckSumStockDetailQuery.graphql';
import { RecordView } from '@/components/details/RecordView';
import { FootBar } from '@/components/frame/FootBar';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { useTellNewer } from '@/components/lists/useTellNewer';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useRoute } from '@/navigation/useRoute';
import type { CountLine } from '@/store/stockCount/CountLine';

import { useTellCount } from '../shared/useCountNews';
import { lineQuery } from './askForLine';
import { CountLineCard } from './CountLineCard';
import { RecountButton } from './RecountButton';
import { useCountPlace } from './useCountPlace';
import { useLatestCount } from './useLatestCount';

export interface CountDetailParams {
  id: number;
  /** The line's own period. */
  check_id: number;
  /** That period still runs. */
  canEdit: boolean;
  /** How it stands in the list below. */
  listed?: Standing;
}

type Standing = Pick<CountLine, 'db_status'> & Partial<Pick<CountLine, 'check_time'>>;

const standingOf = ({ db_status, check_time }: Standing) => `${db_status} ${check_time ?? ''}`;

/** How a product was counted. */
export function CountDetailScreen() {
  const { id, check_id, canEdit, listed } = useRoute<'CheckSumStockDetailScreen'>().params;
  const lines = useGraphQuery<CheckSumStockDetailQuery>(lineQuery, { id, check_id }, { force: true });
  const line = useLatestCount(lines.data?.storeCheckInventoryItem?.[0], check_id);
  const place = useCountPlace();
  const tellCount = useTellCount();
  useTellNewer(
    { tell: () => tellCount(line) },
    { status: listed && standingOf(listed) },
    // The lists take all that is told for the current period's.
    line && listed && canEdit ? { status: standingOf(line) } : null,
  );
  return (
    <ScreenFrame title="Kiểm kê sản phẩm">
      <RecordView query={lines} record={line}>
        {(counted) => <CountLineCard line={counted} />}
      </RecordView>
      {line && canEdit ? (
        <FootBar>
          <RecountButton line={line} place={place} />
        </FootBar>
      ) : null}
    </ScreenFrame>
  );
}
