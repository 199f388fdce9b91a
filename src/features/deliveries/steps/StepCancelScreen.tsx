import { FinishedOrder } from './FinishedOrder';

export const StepCancelScreen = () => <FinishedOrder step="CANCELLED" />;
