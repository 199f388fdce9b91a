import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { maintainStatusOf, STATUS_MAINTAIN } from '@/config/maintenanceStatus';
import { Colors } from '@/config/theme/Colors';
import { TicketStep } from '@/features/tickets/shared/TicketStep';

import { isRated, type MaintenanceTicket, type TicketTracking } from '../MaintenanceTicket';

interface Props {
  ticket: MaintenanceTicket;
  steps: readonly TicketTracking[];
}

/** What has happened to a ticket, and at the end how the store rates the work. */
export function MaintainHistory({ ticket, steps }: Props) {
  const { contractor, promise_time } = ticket;
  const feedback = isRated(ticket) ? ticket.feedback : null;
  return steps.length === 0 && !feedback ? null : (
    <Card style={{ gap: 0 }}>
      {steps.map((step, index) => {
        const isReceipt = step.status === STATUS_MAINTAIN.STATUS_INFORMED_CONTRACTOR;
        return (
          <TicketStep
            key={index}
            author={step.employee ?? {}}
            status={maintainStatusOf(step.status).name}
            contractor={isReceipt ? contractor?.name : null}
            rate={step.rate}
            description={step.description}
            photos={step.images}
            time={dateText(step.created_at, 'DD-MM-YYYY HH:mm')}
            isLast={!feedback && index === steps.length - 1}
          >
            {isReceipt && promise_time ? (
              <Text color={Colors.warm_grey}>
                Dự kiến thực hiện: {dateText(promise_time, 'DD/MM/YY HH:mm')}
              </Text>
            ) : null}
          </TicketStep>
        );
      })}
      {feedback ? (
        <TicketStep
          author={feedback.user ?? {}}
          status="Đánh giá"
          rate={feedback.rate}
          description={feedback.description}
          time=""
          isLast
        />
      ) : null}
    </Card>
  );
}
