import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { DateTimeField } from '@/components/dates/DateTimeField';
import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { useTellFilter } from '@/components/filters/filterNews';
import { FilterSection } from '@/components/filters/FilterSection';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { DATA_FILTER_VISITOR } from '@/config/VISITOR_STATUS';
import { useRoute } from '@/navigation/useRoute';

import { ALL_VISITORS, type VisitorFilter } from './VisitorFilter';
import { TIME } from './visitors';

export interface VisitorFilterParams {
  /** What is in force. */
  filter: VisitorFilter;
  onFilterSuccess: (filter: VisitorFilter) => void;
}

const ends = [
  { end: 'from', title: 'Từ' },
  { end: 'to', title: 'Đến' },
] as const;

/** Narrows the list to those who are inside or have left, and to those who came within some time. */
export function FilterVisitorScreen() {
  const { params, goBack } = useRoute<'FILTER_VISITOR_SCREEN'>();
  const [filter, setFilter] = useState(params.filter);
  const tellFilter = useTellFilter();

  function apply() {
    goBack();
    params.onFilterSuccess(filter);
    tellFilter();
  }

  return (
    <BarFrame title="Bộ lọc">
      <ScrollBody contentContainerStyle={styles.sections}>
        <FilterSection title="THEO TRẠNG THÁI">
          <ChoiceChips
            allText={null}
            options={DATA_FILTER_VISITOR}
            keyOf={({ title }) => title}
            labelOf={({ title }) => title}
            value={DATA_FILTER_VISITOR.find(({ key }) => key === filter.status)}
            onChange={({ key }) => setFilter({ ...filter, status: key })}
          />
        </FilterSection>
        <FilterSection title="CHỌN THỜI GIAN">
          <View>
            {ends.map(({ end, title }) => (
              <DateTimeField
                key={end}
                title={title}
                placeholder="Vui lòng chọn"
                value={filter[end] ? dayjs(filter[end]) : null}
                onChange={(time) => setFilter({ ...filter, [end]: time.format(TIME) })}
              />
            ))}
          </View>
        </FilterSection>
      </ScrollBody>
      <FootBar>
        <Button outlined text="Reset" onPress={() => setFilter(ALL_VISITORS)} />
        <Button text="Áp dụng" onPress={apply} />
      </FootBar>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 10 },
});
