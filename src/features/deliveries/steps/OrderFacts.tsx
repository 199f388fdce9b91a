import type { ReactNode } from 'react';

import { Card } from '@/components/Card';
import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import { Facts, type Fact } from '@/components/details/Facts';
import { dateText } from '@/components/utils/dateText';
import { formatCurrency } from '@/components/utils/numbers';
import { deliveryTypeOf, type DeliveryStatus } from '@/config/deliveryStatus';

import type { DeliveryOrder } from '../DeliveryOrder';
import { DeliveryProgress } from './DeliveryProgress';

interface Props {
  order: DeliveryOrder;
  /** What has to be done now. It asks for the window, too, which is no fact yet. */
  children?: ReactNode;
}

const timeOf = (time?: string | null) => dateText(time, 'DD/MM/YYYY HH:mm');

const Section = ({ title, facts }: { title: string; facts: readonly Fact[] }) => (
  <CollapsibleSection title={title}>
    <Card style={{ gap: 0 }}>
      <Facts isKnownOnly facts={facts} />
    </Card>
  </CollapsibleSection>
);

function jobFacts({ type, order_number, transfer_order, customer_order }: DeliveryOrder): readonly Fact[] {
  return type === 'TF'
    ? [
        ['Mã TF', order_number],
        ['Chuyển từ', transfer_order?.from_store],
        ['Đến', transfer_order?.to_store],
      ]
    : [
        ['Mã đơn hàng', order_number],
        ['Khách hàng', customer_order?.name],
        ['Số điện thoại', customer_order?.phone],
        ['Địa chỉ', customer_order?.address],
      ];
}

/** How far an order has come, what it carries, and who looks after it. */
export function OrderFacts({ order, children }: Props) {
  const window = order.type === 'TF' ? order.transfer_order : order.customer_order;
  const windowFacts: readonly Fact[] = [
    ['Giao từ', timeOf(window?.delivery_time_from)],
    ['Giao đến', timeOf(window?.delivery_time_to)],
  ];
  return (
    <>
      <DeliveryProgress status={order.status as DeliveryStatus} />
      <Section
        title={deliveryTypeOf(order.type)}
        facts={[...jobFacts(order), ...(children ? [] : windowFacts)]}
      />
      {children}
      <Section
        title="Thông tin đơn hàng"
        facts={[
          ['Lý do huỷ', order.canceled_reason],
          ['Ngày huỷ', timeOf(order.canceled_at)],
          ['Thời gian hoàn tất', timeOf(order.completed_at)],
          [
            'Thưởng giao hàng',
            order.status === 'COMPLETED' ? formatCurrency(order.delivery_commission || 0) : null,
          ],
          ['Tài xế', order.user?.name],
          ['Cửa hàng', order.store?.address],
          ['Ngày tạo', timeOf(order.created_at)],
          ['Ghi chú', order.note],
        ]}
      />
    </>
  );
}
