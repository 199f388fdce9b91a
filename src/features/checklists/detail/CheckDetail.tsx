import { BarFrame } from '@/components/frame/BarFrame';
import { checkServiceOf } from '@/data/workers/checklists/checkServiceOf';
import { useRoute } from '@/navigation/useRoute';

import type { CheckKind } from '../CheckKind';
import { AskedCheck } from './AskedCheck';
import { KeptCheck } from './KeptCheck';

/** One finished check. */
export function CheckDetail({ kind }: { kind: CheckKind }) {
  const { id } = useRoute<'QaqcHistoryDetailScreen'>().params;
  const { detailQuery } = checkServiceOf(kind.slice);
  return (
    <BarFrame title={`Chi tiết ${kind.title}`}>
      {detailQuery ? (
        <AskedCheck kind={kind} detailQuery={detailQuery} id={id} />
      ) : (
        <KeptCheck kind={kind} id={id} />
      )}
    </BarFrame>
  );
}
