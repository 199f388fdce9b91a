import { useState } from 'react';

import { FootBar } from '@/components/frame/FootBar';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useRoute } from '@/navigation/useRoute';
import type { CountLine } from '@/store/stockCount/CountLine';

import { COUNTED } from '../countStatus';
import { CountForm } from './CountForm';
import { CountLineCard } from './CountLineCard';
import { RecountButton } from './RecountButton';
import { useCountPlace } from './useCountPlace';
import { useLatestCount } from './useLatestCount';

export interface CountEntryParams {
  data: CountLine;
}

/** Counts a product that was found by its code or name. One that is counted already may be counted again. */
export function CountEntryScreen() {
  const { data } = useRoute<'CheckSumScanDetailScreen'>().params;
  return (
    <ScreenFrame title="Kiểm kê sản phẩm">
      {data.db_status === COUNTED ? <Counted line={data} /> : <Uncounted line={data} />}
    </ScreenFrame>
  );
}

function Counted({ line }: { line: CountLine }) {
  const place = useCountPlace();
  const latest = useLatestCount(line, place.period?.db_id);
  return (
    <>
      <ScrollBody>
        <CountLineCard line={latest} />
      </ScrollBody>
      <FootBar>
        <RecountButton line={latest} place={place} />
      </FootBar>
    </>
  );
}

function Uncounted({ line }: { line: CountLine }) {
  const place = useCountPlace();
  const [entered, setEntered] = useState(line);
  useConfirmLeave(entered !== line);
  return <CountForm place={place} line={entered} onCount={setEntered} />;
}
