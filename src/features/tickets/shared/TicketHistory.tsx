import { View } from 'react-native';

import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { useFromNow } from '@/components/utils/useFromNow';
import { formatCurrency } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';

import { TicketStep, type TicketStepProps } from './TicketStep';

/** What a receipt and a completion have brought. The services keep it with the ticket. */
interface Work {
  storeMaintenanceContractor?: { readonly name?: string | null } | null;
  storeMaintenanceInventories?:
    readonly { readonly name?: string | null; readonly quantity?: number | null }[] | null;
  promise_time?: string | null;
  total_price?: number | null;
}

interface HistoryStep {
  db_status?: number | null;
  /** The same in words. */
  status?: string | null;
  user?: TicketStepProps['author'];
  rate?: number | null;
  description?: string | null;
  images?: readonly string[] | null;
  created_at?: string | null;
}

interface Props {
  ticket: Work;
  steps: readonly (HistoryStep | null | undefined)[];
  timeOf?: (time?: string | null) => string;
}

const [RECEIVED, COMPLETED] = [1, 2];

/** What happened to a request, with what a receipt or a completion has brought. */
export function TicketHistory({ ticket, steps, timeOf }: Props) {
  const fromNow = useFromNow();
  const known = steps.filter((step) => step != null);
  return known.length === 0 ? null : (
    <Card style={{ gap: 0 }}>
      {known.map((step, index) => (
        <TicketStep
          key={index}
          author={step.user}
          status={step.status}
          contractor={step.db_status === RECEIVED ? ticket.storeMaintenanceContractor?.name : null}
          rate={step.rate || null}
          description={step.description}
          photos={step.images}
          time={(timeOf ?? fromNow)(step.created_at)}
          isLast={index === known.length - 1}
        >
          {step.db_status === RECEIVED ? <Receipt {...ticket} /> : null}
          {step.db_status === COMPLETED && ticket.total_price != null ? (
            <Text color={Colors.warm_grey}>Chi phí thực hiện {formatCurrency(ticket.total_price)} VNĐ</Text>
          ) : null}
        </TicketStep>
      ))}
    </Card>
  );
}

const Receipt = ({ promise_time, storeMaintenanceInventories: supplies }: Work) => (
  <>
    {promise_time ? (
      <Text color={Colors.warm_grey}>Dự kiến thực hiện: {dateText(promise_time, 'DD/MM/YY HH:mm')}</Text>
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
