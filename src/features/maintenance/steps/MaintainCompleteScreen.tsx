import { ResultForm } from '@/features/tickets/shared/ResultForm';

import { useMaintainStep } from './useMaintainStep';

/** Reports the work as done. */
export function MaintainCompleteScreen() {
  const { steps, onSent } = useMaintainStep();
  return (
    <ResultForm
      onSent={onSent}
      title="Hoàn thành yêu cầu"
      photoMissing="Bạn phải tải lên ít nhất 1 hình"
      send={({ note, photos }) => steps.complete({ photos, description: note })}
      notice="Bạn đã hoàn thành ticket!"
    />
  );
}
