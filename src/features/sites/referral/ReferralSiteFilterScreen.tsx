import { useState } from 'react';
import { View } from 'react-native';

import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { FilterScreen } from '@/components/filters/FilterScreen';
import { FilterSection } from '@/components/filters/FilterSection';
import { InputTitle } from '@/components/inputs/InputTitle';
import { statusReferalSite } from '@/config/referralStatus';
import { useRoute } from '@/navigation/useRoute';

import { AreaFields } from '../shared/AreaFields';
import { wholeFilter, type ReferralSiteFilter } from './ReferralSiteFilter';

export interface ReferralFilterParams extends Partial<ReferralSiteFilter> {
  roleSS?: string | null;
  /** Gets the filter, once the screen has gone back. */
  returnDataFromFilterSite: (filter: ReferralSiteFilter) => void;
}

const people = {
  ownerName: 'Tên chủ nhà',
  employeeName: 'Nhân Viên Giới Thiệu',
  employeeId: 'ID Nhân Viên Giới Thiệu',
  staffName: 'Nhân Viên Phụ Trách',
  staffId: 'ID Nhân Viên Phụ Trách',
} as const;

/** Narrows the list of proposed premises. */
export function ReferralSiteFilterScreen() {
  const { returnDataFromFilterSite, roleSS: _, ...given } = useRoute<'ReferralSiteFilterScreen'>().params;
  const [filter, setFilter] = useState<ReferralSiteFilter>({ ...wholeFilter, ...given });
  const change = (part: Partial<ReferralSiteFilter>) => setFilter((held) => ({ ...held, ...part }));

  return (
    <FilterScreen
      applyText="Lọc"
      onApply={() => returnDataFromFilterSite(filter)}
      onClear={() => setFilter(wholeFilter)}
    >
      <FilterSection title="Trạng thái">
        <ChoiceChips<(typeof statusReferalSite)[number]>
          options={statusReferalSite}
          keyOf={({ value }) => value}
          labelOf={({ vi }) => vi}
          values={statusReferalSite.filter(({ value }) => filter.valueStatus.includes(value))}
          onChange={(chosen: readonly (typeof statusReferalSite)[number][]) =>
            change({ valueStatus: chosen.map(({ value }) => value) })
          }
        />
      </FilterSection>
      <View>
        <AreaFields
          isFilter
          areas={{ ...filter, ward: null }}
          onChange={({ province, district }) => change({ province, district })}
        />
        {(Object.keys(people) as (keyof typeof people)[]).map((field) => (
          <InputTitle
            key={field}
            title={people[field]}
            value={filter[field] ?? ''}
            onChangeText={(typed) => change({ [field]: typed || null })}
            inputProps={{ placeholder: 'Nhập vào đây' }}
          />
        ))}
      </View>
    </FilterScreen>
  );
}
