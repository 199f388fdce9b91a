import { useState } from 'react';

import { useRealStore } from '@/components/stores/useRealStore';

import { ToteScanScreen } from '../scan/ToteScanScreen';
import type { Direction } from '../scan/ToteWork';
import { storeTotes } from './storeTotes';
import { StoreTypeUnknown } from './StoreTypeUnknown';
import { useReturnTotes } from './useReturnTotes';
import { useStoreRules } from './useStoreRules';

export function TabBarcodeTransposterScreen() {
  const [direction, setDirection] = useState<Direction>('in');
  const store = useRealStore();
  const rules = useStoreRules(store?.code);
  const returnTotes = useReturnTotes();
  return (
    <ToteScanScreen
      work={storeTotes(rules)}
      direction={direction}
      onDirection={setDirection}
      obstacle={
        direction === 'in' && !rules.isKnown ? (
          <StoreTypeUnknown hasStore={store !== null} isLoading={rules.isLoading} onRetry={rules.ask} />
        ) : undefined
      }
      storeAction={direction === 'out' ? { text: 'TRẢ HÀNG', onPress: returnTotes } : undefined}
    />
  );
}
