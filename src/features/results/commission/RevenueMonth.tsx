import dayjs from 'dayjs';

import { Button } from '@/components/buttons/Button';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { Spinner } from '@/components/states/Spinner';
import { Text } from '@/components/Text';
import { useOnChange } from '@/components/utils/useOnChange';
import type { CommissionEstimate, CommissionTarget } from '@/data/calls/earnings';
import { useCallQuery } from '@/data/useCallQuery';

import { UNKNOWN } from '../monthly/figureText';
import { dongText } from './dongText';
import type { RevenueDay } from './RevenueDialog';

export interface MonthTargets {
  targets: CommissionTarget[];
  estimate?: CommissionEstimate;
}

interface Props {
  days?: readonly RevenueDay[];
  ask: () => Promise<MonthTargets>;
  onShowDays: (days: readonly RevenueDay[]) => void;
}

const amountText = (amount?: number | null) => (amount == null ? UNKNOWN : dongText(amount));

/** An open month: its revenue, the bonus for it, and each day's target with its bonus. */
export function RevenueMonth({ days, ask, onShowDays }: Props) {
  const { data, error, reload } = useCallQuery(ask, {});
  useOnChange(days, reload);
  return (
    <>
      <TextValueSpaceBetween
        text="Doanh thu"
        value={amountText(days?.reduce((sum, { totalRevenueByDate }) => sum + totalRevenueByDate, 0))}
      />
      {days?.length ? <Button outlined text="Xem từng ngày" onPress={() => onShowDays(days)} /> : null}
      {error ? (
        <LoadFailed error={error} onRetry={reload} />
      ) : data ? (
        <>
          <TextValueSpaceBetween text="Thưởng tạm tính" value={amountText(data.estimate?.commission)} />
          {data.targets.map(({ date, target, commission }) => (
            <TextValueSpaceBetween
              key={date}
              text={`${dayjs(date).format('DD-MM-YYYY')}\nMục tiêu: ${amountText(target)}`}
              value={amountText(commission)}
            />
          ))}
          {data.targets.length === 0 ? <Text>Không có dữ liệu</Text> : null}
        </>
      ) : (
        <Spinner />
      )}
    </>
  );
}
