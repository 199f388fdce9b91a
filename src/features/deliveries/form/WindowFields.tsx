import type { Dayjs } from 'dayjs';

import { DateTimeField } from '@/components/dates/DateTimeField';
import type { MovedOn } from '@/components/utils/useEdits';

import type { TransferJob } from './DeliveryForm';
import type { DeliveryFormState } from './useDeliveryForm';

type Window = Pick<TransferJob, 'from' | 'to'>;

const timeText = (time: Dayjs) => time.format('DD/MM/YYYY, HH:mm');

/** When the goods are to arrive. */
export function WindowFields({ state }: { state: DeliveryFormState }) {
  const { form, changeTransfer, changeCustomer } = state;
  const isTransfer = form.type === 'TF';
  const window: Window = isTransfer ? form.transfer : form.customer;
  const change: (window: Partial<Window>) => void = isTransfer ? changeTransfer : changeCustomer;
  const movedOn: MovedOn<Window> | undefined = isTransfer ? state.movedOn?.transfer : state.movedOn?.customer;
  const field = (end: keyof Window, title: string) => (
    <DateTimeField
      title={title}
      isForce
      value={window[end]}
      onChange={(time) => change({ [end]: time })}
      error={movedOn?.(end, timeText)}
    />
  );
  return (
    <>
      {field('from', 'Giao từ')}
      {field('to', 'Giao đến')}
    </>
  );
}
