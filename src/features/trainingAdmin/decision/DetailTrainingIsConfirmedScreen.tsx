import { BarFrame } from '@/components/frame/BarFrame';
import { useRoute } from '@/navigation/useRoute';

import type { Registration } from '../registrations';
import { RegistrationDetail } from './RegistrationDetail';

export interface ConfirmedTrainingParams {
  item: Registration;
  /** The registration may still wait for its approval: the timetable has those too. */
  isAnyStatus?: boolean;
}

/** Shows a registration that needs no decision. */
export function DetailTrainingIsConfirmedScreen() {
  const { item, isAnyStatus } = useRoute<'DetailTrainingIsConfirmedScreen'>().params;
  return (
    <BarFrame title={isAnyStatus ? 'Đăng ký đào tạo' : 'Đăng ký đào tạo đã duyệt'}>
      <RegistrationDetail registration={item} />
    </BarFrame>
  );
}
