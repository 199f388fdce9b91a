import { useState } from 'react';

import { MoneyField } from '@/components/inputs/MoneyField';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';

import { ResultForm } from '../shared/ResultForm';
import type { TicketKind } from '../TicketKind';
import { useStep } from './useStep';

/** Reports a request as done: what it looks like now, and what it cost. */
export function CompleteScreen({ kind }: { kind: TicketKind }) {
  const { title, photosWithin, emptyNote } = kind.complete;
  const { acts, close } = useStep(kind);
  const [cost, setCost] = useState<number | null>(null);
  useConfirmLeave(cost !== null);
  return (
    <ResultForm
      title={title}
      within={photosWithin}
      libraryWithin={Infinity}
      send={({ note = emptyNote, photos }) =>
        acts.complete({ total_price: cost ?? 0, description: note }, photos)
      }
      notice="Đã xác nhận hoàn thành yêu cầu."
      onSent={close}
    >
      <MoneyField
        title="Chi phí"
        value={cost}
        onChangeValue={setCost}
        inputProps={{ autoFocus: true, placeholder: 'Chi phí' }}
      >
        <Text color={Colors.warm_grey} style={{ textAlign: 'right' }}>
          Đơn vị tính: VNĐ
        </Text>
      </MoneyField>
    </ResultForm>
  );
}
