import { useState } from 'react';
import { View } from 'react-native';

import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { FilterScreen } from '@/components/filters/FilterScreen';
import { FilterSection } from '@/components/filters/FilterSection';
import { DATA_FILTER_SITE } from '@/config/siteOptions';
import { AreaFields, type Areas } from '@/features/sites/shared/AreaFields';
import { useRoute } from '@/navigation/useRoute';

type Step = (typeof DATA_FILTER_SITE)[number];

/** What is not chosen has no value. */
export interface SiteFilter {
  processing_steps?: Step['key'];
  province_id?: number;
  district_id?: number;
  ward_id?: number;
}

export interface SiteFilterParams {
  /** Gets the filter, once the screen has gone back. */
  filterSuccess: (filter: SiteFilter) => void;
}

const everywhere: Areas = { province: null, district: null, ward: null };

/** Narrows the list of sites to a step of their way and to an area. */
export function SiteFilterScreen() {
  const { filterSuccess } = useRoute<'FILTER_STATUS_LOCATION'>().params;
  const [step, setStep] = useState<Step | null>(null);
  const [areas, setAreas] = useState(everywhere);

  return (
    <FilterScreen
      title="Bộ lọc"
      clearText="Reset"
      applyText="Áp dụng"
      onClear={() => {
        setStep(null);
        setAreas(everywhere);
      }}
      onApply={() =>
        filterSuccess({
          processing_steps: step?.key,
          province_id: areas.province?.db_id,
          district_id: areas.district?.db_id,
          ward_id: areas.ward?.db_id,
        })
      }
    >
      <FilterSection title="THEO TRẠNG THÁI">
        <ChoiceChips
          options={DATA_FILTER_SITE}
          allText={null}
          keyOf={({ key }) => key}
          labelOf={({ title }) => title}
          value={step}
          onChange={setStep}
        />
      </FilterSection>
      <FilterSection title="THEO VỊ TRÍ">
        <View>
          <AreaFields areas={areas} onChange={setAreas} />
        </View>
      </FilterSection>
    </FilterScreen>
  );
}
