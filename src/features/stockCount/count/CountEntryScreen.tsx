import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { FootBar } from '@/components/frame/FootBar';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useRoute } from '@/navigation/useRoute';
import type { CountLine } from '@/store/stockCount/CountLine';

import { COUNTED } from '../countStatus';
import { CountLineCard } from './CountLineCard';
import { RecountButton } from './RecountButton';
import { useLatestCount } from './useLatestCount';
import { useSaveCount } from './useSaveCount';
import { withCount } from './withCount';

export interface CountEntryParams {
  data: CountLine;
}

/** Counts a product that was found by its code or name. One that is counted already may be counted again. */
export function CountEntryScreen() {
  const { params, goBack } = useRoute<'CheckSumScanDetailScreen'>();
  const [entered, setEntered] = useState(params.data);
  const latest = useLatestCount(params.data);
  const isCounted = params.data.db_status === COUNTED;
  const line = (isCounted && latest) || entered;
  const save = useSaveCount(goBack);

  useConfirmLeave(!isCounted && entered !== params.data);
  return (
    <ScreenFrame title="Kiểm kê sản phẩm">
      <ScrollBody>
        <CountLineCard
          line={line}
          onCount={isCounted ? undefined : (unit, count) => setEntered(withCount(entered, unit, count))}
        />
      </ScrollBody>
      <FootBar>
        {isCounted ? (
          <RecountButton id={line.db_id} />
        ) : (
          <Button text="Cập nhật" onPress={() => save(entered)} />
        )}
      </FootBar>
    </ScreenFrame>
  );
}
