import dayjs from 'dayjs';
import { useState } from 'react';

import { DateRange } from '@/components/filters/DateRange';
import { FilterDialog } from '@/components/filters/FilterDialog';
import { FilterSection } from '@/components/filters/FilterSection';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { RadioField } from '@/components/inputs/RadioField';
import { ScannedCodeField } from '@/components/media/ScannedCodeField';
import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import type { OrderFilter } from '@/store/orders/orderSlice';

export interface PrescriptionFilterValues extends Omit<OrderFilter, 'employee_id'> {
  /** Only what the employee has recorded. */
  isMine: boolean;
}

interface Props {
  /** What the list is filtered by now. */
  filter: PrescriptionFilterValues;
  onClose: () => void;
  onFilter: (filter: PrescriptionFilterValues) => void;
  onClearFilter: () => void;
}

const owners = [
  { value: 1, label: 'Của tôi' },
  { value: 0, label: 'Tất cả' },
];

/** Chooses which prescriptions a list shows. Nothing changes until it is applied. */
export function PrescriptionFilterModal({ filter, onClose, onFilter, onClearFilter }: Props) {
  const [chosen, setChosen] = useState(filter);
  const today = dayjs(useToday());
  const dispatch = useAppDispatch();
  const choose = (part: Partial<PrescriptionFilterValues>) => setChosen((others) => ({ ...others, ...part }));

  return (
    <FilterDialog
      title="Lọc"
      clearText="Thiết lập lại"
      applyText="Áp dụng"
      onClose={onClose}
      onClear={onClearFilter}
      onApply={() => onFilter(chosen)}
    >
      <InputDropDown
        value={chosen.storeSelected?.code}
        placeholder="Chọn cửa hàng"
        onPress={() =>
          dispatch(
            actions.navStoreList({ type: 'order', onSelected: (store) => choose({ storeSelected: store }) }),
          )
        }
        onClear={() => choose({ storeSelected: null })}
      />
      <ScannedCodeField
        title="Mã đơn hàng"
        value={chosen.receipt_id_like ?? ''}
        onChange={(receipt_id_like) => choose({ receipt_id_like })}
        inputProps={{ placeholder: 'Quét mã đơn hàng' }}
      />
      <ScannedCodeField
        title="Mã SKU"
        value={chosen.sku ?? ''}
        onChange={(sku) => choose({ sku })}
        inputProps={{ placeholder: 'Quét mã SKU' }}
      />
      <FilterSection title="Thời gian">
        <DateRange
          value={{ from: chosen.created_at_greater_than, to: chosen.created_at_less_than }}
          maxDate={today}
          onChange={({ from, to }) => choose({ created_at_greater_than: from, created_at_less_than: to })}
        />
      </FilterSection>
      <FilterSection title="Thời gian kê đơn">
        <DateRange
          value={{ from: chosen.prescription_date_greater_than, to: chosen.prescription_date_less_than }}
          maxDate={today}
          onChange={({ from, to }) =>
            choose({ prescription_date_greater_than: from, prescription_date_less_than: to })
          }
        />
      </FilterSection>
      <RadioField
        title="Đơn hàng"
        choices={owners}
        value={Number(chosen.isMine)}
        onChange={(value) => choose({ isMine: value === 1 })}
      />
    </FilterDialog>
  );
}
