/*
 * Draws a status as a chip, its label in capitals by Vietnamese rules and its colour from
 * biStatusOf.
 */
import { StatusChip } from '@/components/details/StatusChip';
import { biStatusOf } from '@/config/biRequestStatus';

export function BiStatusChip({ status }: { status: string | null | undefined }) {
  const { label, color } = biStatusOf(status);
  return <StatusChip text={label.toLocaleUpperCase('vi')} color={color} />;
}
