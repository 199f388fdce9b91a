import type { DeliveryOrder } from './DeliveryOrder';

export interface DeliveryStepParams {
  /** The order's `uid`. */
  id: string;
}

const screens = {
  NEW: 'STEP_CREATE_NEW_DELIVERY_UPDATE_SCREEN',
  PROCESSING: 'STEP_DELIVERY_SCREEN',
  COMPLETED: 'STEP_COMPLETE_SCREEN',
  CANCELLED: 'STEP_CANCEL_SCREEN',
} as const;

/** The screen of the step that an order has come to; none for a status that this app doesn't know. */
export const screenOfStep = ({ status }: Pick<DeliveryOrder, 'status'>) =>
  status in screens ? screens[status as keyof typeof screens] : undefined;
