import { useState, type ReactNode } from 'react';

import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { FilterScreen } from '@/components/filters/FilterScreen';
import { FilterSection } from '@/components/filters/FilterSection';
import { CodeInput } from '@/components/inputs/CodeInput';
import { RadioRow } from '@/components/inputs/RadioRow';
import { Text } from '@/components/Text';

import { DaySlider, type Period } from './DaySlider';

export interface SkuChoice<Status, Employee> {
  sku: string;
  /** None for all. */
  status: Status | null;
  /** "YYYY-MM-DD", or none for the whole period. */
  day: string | null;
  /** None for all. */
  employee: Employee | null;
}

interface Person {
  employee_id?: string | null;
  name?: string | null;
}

interface Props<Status, Employee> {
  /** What is in force. */
  value: SkuChoice<Status, Employee>;
  statuses: readonly Status[];
  /** The count's first and last day; without it no day can be chosen. */
  period?: Period | null;
  employees: readonly Employee[];
  /** Gets the choice. The screen has gone back by then. */
  onApply: (choice: SkuChoice<Status, Employee>) => void;
  /** Clears the choices that stand in `children`. */
  onClear?: () => void;
  /** Further sections, between SKU and status. */
  children?: ReactNode;
}

/** Narrows the products of a count to a SKU, a status, a day, or the employee who counted. */
export function SkuFilter<Status extends { id: number; status: string }, Employee extends Person>({
  value,
  statuses,
  period,
  employees,
  onApply,
  onClear,
  children,
}: Props<Status, Employee>) {
  const [{ sku, status, day, employee }, setChoice] = useState(value);
  const choose = (part: Partial<typeof value>) => setChoice((choice) => ({ ...choice, ...part }));

  function clear() {
    choose({ sku: '', status: null, day: null, employee: null });
    onClear?.();
  }

  const person = (name: string, one: Employee | null) => (
    <RadioRow
      key={one?.employee_id ?? 'all'}
      value={one?.employee_id === employee?.employee_id}
      onPress={() => choose({ employee: one })}
    >
      <Text style={{ flexShrink: 1 }}>{name}</Text>
    </RadioRow>
  );

  return (
    <FilterScreen onClear={clear} onApply={() => onApply({ sku, status, day, employee })}>
      <CodeInput
        title="Mã SKU"
        value={sku}
        onChangeText={(text) => choose({ sku: text })}
        inputProps={{ placeholder: 'Ví dụ: P00001', autoCapitalize: 'characters', autoCorrect: false }}
      />
      {children}
      <FilterSection title="Trạng thái">
        <ChoiceChips
          options={statuses}
          labelOf={({ status: label }) => label}
          value={status}
          onChange={(next) => choose({ status: next })}
        />
      </FilterSection>
      <DaySlider period={period} value={day} onChange={(next) => choose({ day: next })} />
      <FilterSection title="Nhân viên đã kiểm kê">
        <>
          {person('Tất cả', null)}
          {employees.map((one) => person(one.name ?? '', one))}
        </>
      </FilterSection>
    </FilterScreen>
  );
}
