/*
 * Offers SkuFilter with fixed statuses, no employees and a period of today alone. Applying hands
 * the choice to callBack under the names it expects, such as day as check_date.
 */
import { SkuFilter, type SkuChoice } from '@/features/stockCount/shared/SkuFilter';
import { useRoute } from '@/navigation/useRoute';
import { useToday } from '@/platform/useToday';

interface CountStatus {
  id: number;
  status: string;
  /** What the service calls it. */
  value: 'Counted' | 'Not_Count_Yet';
}

interface Employee {
  employee_id: string;
  name: string;
}

export interface CountStatusFilterParams {
  /**
   * Optional: without it, applying a choice passes nothing on.
   */
  callBack?: (choice: {
    check_date: string | null;
    employeeSelected: Employee | null;
    sku: string;
    statusSelected: CountStatus | null;
  }) => void;
}

/**
 * The first two share the value 'Counted', so a receiver has to tell them apart by id.
 */
const statuses: readonly CountStatus[] = [
  { id: 0, status: 'Bị mất', value: 'Counted' },
  { id: 1, status: 'Đã kiểm', value: 'Counted' },
  { id: 2, status: 'Chưa kiểm', value: 'Not_Count_Yet' },
];
/**
 * The screen opens with this each time, so an earlier choice isn't shown again.
 */
const noChoice: SkuChoice<CountStatus, Employee> = { sku: '', status: null, day: null, employee: null };

/** Narrows the products of today's count. */
export function CountStatusFilterScreen() {
  const { callBack } = useRoute<'CountStatusFilterScreen'>().params;
  const today = useToday();
  return (
    <SkuFilter
      value={noChoice}
      statuses={statuses}
      period={{ start_time: today, end_time: today }}
      employees={[]}
      onApply={({ sku, status, day, employee }) =>
        callBack?.({ sku, statusSelected: status, check_date: day, employeeSelected: employee })
      }
    />
  );
}
