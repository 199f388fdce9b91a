import type { TicketKind } from '../TicketKind';
import { CompleteForm } from './CompleteForm';
import { useStep } from './useStep';

/** Reports a request as done. */
export function CompleteScreen({ kind }: { kind: TicketKind }) {
  const { title, photosWithin, emptyNote } = kind.complete;
  const { acts, close } = useStep(kind);
  return (
    <CompleteForm
      title={title}
      photosWithin={photosWithin}
      send={({ cost, note = emptyNote, photos }) =>
        acts.complete({ total_price: cost, description: note }, photos)
      }
      notice="Đã xác nhận hoàn thành yêu cầu."
      onSent={close}
    />
  );
}
