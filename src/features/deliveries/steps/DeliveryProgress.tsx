import { StepIndicator } from '@/components/details/StepIndicator';
import type { DeliveryStatus } from '@/config/deliveryStatus';

const positions: Record<DeliveryStatus, number> = { NEW: 0, PROCESSING: 1, COMPLETED: 2, CANCELLED: 2 };
const ends: Partial<Record<DeliveryStatus, string>> = { COMPLETED: 'Hoàn tất', CANCELLED: 'Huỷ' };

/** How far an order has come. */
export const DeliveryProgress = ({ status }: { status: DeliveryStatus }) => (
  <StepIndicator
    steps={['Đơn mới', 'Đang giao', ends[status] ?? 'Hoàn tất/Huỷ']}
    current={positions[status]}
    isStopped={status === 'CANCELLED'}
  />
);
