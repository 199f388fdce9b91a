import type { CheckSumStockDetailQuery } from '@/__generated__/CheckSumStockDetailQuery.graphql';
import { RecordView } from '@/components/details/RecordView';
import { FootBar } from '@/components/frame/FootBar';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useRoute } from '@/navigation/useRoute';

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
}

/** How a product was counted. */
export function CountDetailScreen() {
  const { id, check_id, canEdit } = useRoute<'CheckSumStockDetailScreen'>().params;
  const lines = useGraphQuery<CheckSumStockDetailQuery>(lineQuery, { id, check_id }, { force: true });
  const line = useLatestCount(lines.data?.storeCheckInventoryItem?.[0], check_id);
  const place = useCountPlace();
  return (
    <ScreenFrame title="Kiểm kê sản phẩm">
      <RecordView query={lines} record={line}>
        {(counted) => <CountLineCard line={counted} />}
      </RecordView>
      {line && canEdit ? (
        <FootBar>
          <RecountButton id={line.db_id} place={place} />
        </FootBar>
      ) : null}
    </ScreenFrame>
  );
}
