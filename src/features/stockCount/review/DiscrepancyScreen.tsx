import { RecordView } from '@/components/details/RecordView';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { useRestQuery } from '@/data/rest/useRestQuery';
import { useRoute } from '@/navigation/useRoute';

import { CountLineCard } from '../count/CountLineCard';
import { askForDiscrepancy, type Discrepancy } from './discrepancies';
import { DiscrepancySteps } from './DiscrepancySteps';

export interface DiscrepancyParams {
  id: number;
  /** Gets the product as it is after a step, and whether that was the last one. */
  onRefreshItem: (line: Discrepancy, isSettled: boolean) => void;
}

/** A product whose count differs from the ERP, unit by unit. */
export function DiscrepancyScreen() {
  const { id, onRefreshItem } = useRoute<'DetailCheckSumLostScreen'>().params;
  const query = useRestQuery(() => askForDiscrepancy(id), { id });
  return (
    <ScreenFrame title="Kiểm kê sản phẩm">
      <RecordView query={query} record={query.data}>
        {(line) => <CountLineCard line={line} />}
      </RecordView>
      {query.data ? (
        <DiscrepancySteps
          line={query.data}
          onChanged={(line, isSettled) => {
            query.takeOver(line);
            onRefreshItem(line, isSettled);
          }}
        />
      ) : null}
    </ScreenFrame>
  );
}
