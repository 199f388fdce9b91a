import { useState } from 'react';

import { Fab } from '@/components/buttons/Fab';

import type { CheckKind } from '../CheckKind';
import { StartDialog } from './StartDialog';

/** The way to a new check, or on with an interrupted one. */
export function StartButton({ kind }: { kind: CheckKind }) {
  const [isAsking, setIsAsking] = useState(false);
  return (
    <>
      <Fab icon="pencil" label="Kiểm tra cửa hàng" onPress={() => setIsAsking(true)} />
      {isAsking ? <StartDialog kind={kind} onClose={() => setIsAsking(false)} /> : null}
    </>
  );
}
