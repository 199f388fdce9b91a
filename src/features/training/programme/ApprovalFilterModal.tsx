import { useState } from 'react';

import { FilterDialog } from '@/components/filters/FilterDialog';
import { CheckBox } from '@/components/inputs/CheckBox';
import { approvalSteps } from '@/config/trainingStatus';

interface Props {
  /** The steps by which the list is filtered now. */
  value: readonly number[];
  onPressCloseModal: () => void;
  onPressFilter: (steps: readonly number[]) => void;
}

/** Chooses registrations by who has approved them already. */
export function ApprovalFilterModal({ value, onPressCloseModal, onPressFilter }: Props) {
  const [chosen, setChosen] = useState(value);
  const toggle = (step: number) =>
    setChosen(chosen.includes(step) ? chosen.filter((other) => other !== step) : [...chosen, step]);
  return (
    <FilterDialog
      clearText="Xóa lọc"
      onClose={onPressCloseModal}
      onClear={() => onPressFilter([])}
      onApply={() => onPressFilter(chosen)}
    >
      {approvalSteps.map((step) => (
        <CheckBox
          key={step.value}
          showsLabel
          label={step.label}
          value={chosen.includes(step.value)}
          onValueChange={() => toggle(step.value)}
        />
      ))}
    </FilterDialog>
  );
}
