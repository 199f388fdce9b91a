import { useState } from 'react';

import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { DateRange } from '@/components/filters/DateRange';
import { FilterScreen } from '@/components/filters/FilterScreen';
import { FilterSection } from '@/components/filters/FilterSection';
import { useRoute } from '@/navigation/useRoute';

import { reviewStates, type ReviewState } from './reviewStates';

export interface CourseFilter {
  filterReview: ReviewState;
  /** Days, "YYYY-MM-DD". */
  timeStart: string | null;
  timeEnd: string | null;
}

export interface FilterCourseParams extends CourseFilter {
  returnDataFromFilter: (filter: CourseFilter) => void;
}

export const noCourseFilter: CourseFilter = { filterReview: null, timeStart: null, timeEnd: null };

/** Narrows the list of all classes. */
export function FilterCourseScreen() {
  const { returnDataFromFilter, ...inForce } = useRoute<'FilterCourseScreen'>().params;
  const [filter, setFilter] = useState<CourseFilter>(inForce);
  const { filterReview, timeStart, timeEnd } = filter;
  return (
    <FilterScreen
      clearText="Xóa hết"
      onClear={() => setFilter(noCourseFilter)}
      onApply={() => returnDataFromFilter(filter)}
    >
      <FilterSection title="Trạng thái">
        <ChoiceChips
          options={reviewStates}
          keyOf={({ status }) => status}
          labelOf={({ name }) => name}
          value={filterReview}
          onChange={(chosen) => setFilter({ ...filter, filterReview: chosen })}
        />
      </FilterSection>
      <FilterSection title="Thời gian">
        <DateRange
          format="DD-MM-YYYY"
          value={{ from: timeStart, to: timeEnd }}
          onChange={({ from, to }) => setFilter({ ...filter, timeStart: from, timeEnd: to })}
        />
      </FilterSection>
    </FilterScreen>
  );
}
