import { Button } from '@/components/buttons/Button';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import type { DeliveryStatus } from '@/config/deliveryStatus';
import { useRoute } from '@/navigation/useRoute';

import { OrderFacts } from './OrderFacts';
import { OrderPage } from './OrderPage';

/** An order that nobody has to do anything with any more. */
export function FinishedOrder({ step }: { step: DeliveryStatus }) {
  const { goBack } = useRoute();
  return (
    <OrderPage step={step}>
      {(order) => (
        <>
          <ScrollBody>
            <OrderFacts order={order} />
          </ScrollBody>
          <FootBar>
            <Button text="Về danh sách đơn" onPress={goBack} />
          </FootBar>
        </>
      )}
    </OrderPage>
  );
}
