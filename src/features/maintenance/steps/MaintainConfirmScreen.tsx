import { ResultForm } from '@/features/tickets/shared/ResultForm';

import { useMaintainStep } from './useMaintainStep';

/** The store agrees that the work is done. */
export function MaintainConfirmScreen() {
  const { steps, onSent } = useMaintainStep();
  return (
    <ResultForm
      onSent={onSent}
      title="Hoàn thành yêu cầu"
      photoMissing="Bạn phải upload ít nhất 1 hình"
      send={({ note, photos }) => steps.confirm({ photos, description: note })}
      notice="Bạn đã xác nhận thành công!"
    />
  );
}
