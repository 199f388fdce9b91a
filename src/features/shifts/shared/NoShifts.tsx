import { EmptyView } from '@/components/states/EmptyView';

import { ShiftCardFrame } from './ShiftCardFrame';

/** Stands where shifts would, as a card like theirs. */
export const NoShifts = ({ text = 'Bạn không có ca làm việc' }: { text?: string }) => (
  <ShiftCardFrame>
    <EmptyView text={text} />
  </ShiftCardFrame>
);
