import { useState } from 'react';

import { ToteScanScreen } from '../scan/ToteScanScreen';
import type { Direction } from '../scan/ToteWork';
import { warehouseTotes } from './warehouseTotes';

export function TabBarcodeWHScreen() {
  const [direction, setDirection] = useState<Direction>('in');
  return <ToteScanScreen work={warehouseTotes} direction={direction} onDirection={setDirection} />;
}
