import { useState } from 'react';

import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { FilterScreen } from '@/components/filters/FilterScreen';
import { FilterSection } from '@/components/filters/FilterSection';
import { learningStatuses } from '@/config/trainingStatus';
import { useRoute } from '@/navigation/useRoute';

export type LearningStatus = (typeof learningStatuses)[number];

export interface FilterSubjectParams {
  /** Gets the chosen status, or nothing for all of them. */
  onFilter: (status: LearningStatus | null) => void;
  statusSelected?: LearningStatus | null;
}

/** Chooses a programme's subjects by how far the employee is with them. */
export function FilterSubjectScreen() {
  const { onFilter, statusSelected = null } = useRoute<'FILTER_COURSE_TRAINING_ROUTE_SCREEN'>().params;
  const [status, setStatus] = useState(statusSelected);

  function clear() {
    setStatus(null);
    onFilter(null);
  }

  return (
    <FilterScreen
      title="Bộ lọc dữ liệu đăng ký đào tạo"
      clearText="Thiết lập lại"
      applyText="Áp dụng"
      onClear={clear}
      onApply={() => onFilter(status)}
    >
      <FilterSection title="Theo trạng thái">
        <ChoiceChips
          options={learningStatuses}
          value={status}
          onChange={setStatus}
          keyOf={({ value }) => value}
          labelOf={({ label }) => label}
        />
      </FilterSection>
    </FilterScreen>
  );
}
