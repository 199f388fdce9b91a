import { DateTimeField } from '@/components/dates/DateTimeField';

import type { DeliveryFormState } from './useDeliveryForm';

/** When the goods are to arrive. */
export function WindowFields({ state }: { state: DeliveryFormState }) {
  const { form, changeTransfer, changeCustomer } = state;
  const [job, change] =
    form.type === 'TF' ? [form.transfer, changeTransfer] : [form.customer, changeCustomer];
  return (
    <>
      <DateTimeField title="Giao từ" isForce value={job.from} onChange={(from) => change({ from })} />
      <DateTimeField title="Giao đến" isForce value={job.to} onChange={(to) => change({ to })} />
    </>
  );
}
