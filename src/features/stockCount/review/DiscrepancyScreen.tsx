import { RecordView } from '@/components/details/RecordView';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { useNews } from '@/data/once/newsOf';
import { useCallQuery } from '@/data/useCallQuery';
import { useRoute } from '@/navigation/useRoute';

import { CountLineCard } from '../count/CountLineCard';
import { askForDiscrepancy, discrepancyNews } from './discrepancies';
import { DiscrepancySteps } from './DiscrepancySteps';

export interface DiscrepancyParams {
  id: number;
}

/** A product whose count differs from the ERP, unit by unit. */
export function DiscrepancyScreen() {
  const { id } = useRoute<'DetailCheckSumLostScreen'>().params;
  const query = useCallQuery(() => askForDiscrepancy(id), { id });
  useNews(discrepancyNews, (line) => {
    if (line?.db_id === id) query.takeOver(line);
    else if (!line) query.reload();
  });
  return (
    <ScreenFrame title="Kiểm kê sản phẩm">
      <RecordView query={query} record={query.data}>
        {(line) => <CountLineCard line={line} />}
      </RecordView>
      {query.data ? <DiscrepancySteps line={query.data} /> : null}
    </ScreenFrame>
  );
}
