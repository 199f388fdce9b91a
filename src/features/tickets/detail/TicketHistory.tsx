import dayjs from 'dayjs';
import { View } from 'react-native';

import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { formatThousands } from '@/components/utils/numbers';
import { myFromNow } from '@/components/utils/myFromNow';
import { Colors } from '@/config/theme/Colors';
import type { RequestTicketDetail } from '@/store/tickets/RequestTicketState';

import { TicketStep } from '../shared/TicketStep';

const [RECEIVED, COMPLETED] = [1, 2];

/** The rating, then what happened to the request. What a receipt or a completion brought stands with it. */
export function TicketHistory({ ticket }: { ticket: RequestTicketDetail }) {
  const steps = [ticket.storeMaintenanceFeedback, ...(ticket.storeMaintenanceTrackings ?? [])].filter(
    (step) => step != null,
  );
  return steps.length === 0 ? null : (
    <Card style={{ gap: 0 }}>
      {steps.map((step, index) => (
        <TicketStep
          key={index}
          author={step.user}
          status={step.status}
          contractor={step.db_status === RECEIVED ? ticket.storeMaintenanceContractor?.name : null}
          rate={step.rate}
          description={step.description}
          photos={step.images}
          time={myFromNow(step.created_at)}
          isLast={index === steps.length - 1}
        >
          {step.db_status === RECEIVED ? <Receipt {...ticket} /> : null}
          {step.db_status === COMPLETED && ticket.total_price != null ? (
            <Text color={Colors.warm_grey}>
              Chi phí thực hiện {formatThousands(Math.trunc(ticket.total_price))} VNĐ
            </Text>
          ) : null}
        </TicketStep>
      ))}
    </Card>
  );
}

const Receipt = ({
  promise_time,
  storeMaintenanceInventories: supplies,
}: Pick<RequestTicketDetail, 'promise_time' | 'storeMaintenanceInventories'>) => (
  <>
    {promise_time ? (
      <Text color={Colors.warm_grey}>Dự kiến thực hiện: {dayjs(promise_time).format('DD/MM/YY HH:mm')}</Text>
    ) : null}
    {supplies?.length ? <Text face="medium">Thông tin vật tư</Text> : null}
    {supplies?.map(({ name, quantity }, index) => (
      <View key={index}>
        <Text>Vật tư: {name}</Text>
        <Text>Số lượng: {quantity}</Text>
      </View>
    ))}
  </>
);
