/*
 * Edits the filter of a product list. SkuFilter handles the choices it shares with other counts,
 * while the group is held in this screen's state and shown as a child of it. The list hears
 * nothing until onApply joins the two and calls onFilter.
 */
import { useState } from 'react';

import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { FilterSection } from '@/components/filters/FilterSection';
import { SkuFilter } from '@/features/stockCount/shared/SkuFilter';
import { useRoute } from '@/navigation/useRoute';
import type { StoreAudit } from '@/store/stockCount/checksumNewSlice';

import {
  ALL_PRODUCTS,
  APPROVED_ONES,
  COUNTED_ONES,
  DIFFERENT,
  REQUIRED_PRODUCTS,
  UNCOUNTED,
  type AuditFilter,
} from '../shared/AuditFilter';

export interface AuditFilterParams {
  /** The audit whose days and employees can be chosen. */
  audit?: StoreAudit | null;
  /**
   * A filter without a group hides the group section, and applying leaves it without one.
   */
  filter: AuditFilter;
  onFilter: (filter: AuditFilter) => void;
  /** The list holds counted products only. */
  isCheckSumLost?: boolean;
}

/** Narrows a list of an audit's products. */
export function AuditFilterScreen() {
  // Without an audit there is no period and the list of employees is empty. isCheckSumLost takes
  // UNCOUNTED out of the statuses.
  const { audit, filter, onFilter, isCheckSumLost } = useRoute<'FILTER_CHECK_SUM_SCREEN'>().params;
  // Clearing sets this to ALL_PRODUCTS only if the filter came with a group, so that the section
  // doesn't appear where it was hidden.
  const [group, setGroup] = useState(filter.group);
  return (
    <SkuFilter
      value={filter}
      statuses={
        isCheckSumLost
          ? [DIFFERENT, APPROVED_ONES, COUNTED_ONES]
          : [DIFFERENT, UNCOUNTED, COUNTED_ONES, APPROVED_ONES]
      }
      period={audit}
      employees={(audit?.storeAuditUsers ?? []).flatMap(({ user }) => user ?? [])}
      onClear={() => setGroup(filter.group && ALL_PRODUCTS)}
      onApply={(choice) => onFilter({ ...choice, group })}
    >
      {group ? (
        <FilterSection title="Nhóm s.phẩm">
          <ChoiceChips
            options={[ALL_PRODUCTS, REQUIRED_PRODUCTS]}
            labelOf={({ name }) => name}
            allText={null}
            value={group}
            onChange={setGroup}
          />
        </FilterSection>
      ) : null}
    </SkuFilter>
  );
}
