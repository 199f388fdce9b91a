import type { TransferOrder } from '../TransferOrder';

export const fromTo = ({ from, to }: TransferOrder) => `Từ ${from ?? ''} đến ${to ?? ''}`;
