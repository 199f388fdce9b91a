/*
 * Shows the filter controls by themselves and then as whole screens: a filter screen with its
 * sections, and a picker screen in a single and a multiple choice form. Filters stacks them, and
 * Filter and Picker each own their state or data source. A choice made in one block therefore
 * leaves the others alone.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { DateRange, type Days } from '@/components/filters/DateRange';
import { FilterScreen } from '@/components/filters/FilterScreen';
import { FilterSection } from '@/components/filters/FilterSection';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { PickerScreen } from '@/components/lists/PickerScreen';
import { usePagedList } from '@/components/lists/usePagedList';

/**
 * The array index becomes the id, so ids run from 0 to 4 in the order of the names. Inserting a
 * name in the middle shifts the ids and also the starting choices that Filter takes by position.
 */
const statuses = ['Yêu Cầu Mới', 'Đã Tiếp Nhận', 'Hoàn Thành', 'Huỷ Bỏ', 'Xác nhận hoàn thành'].map(
  (name, id) => ({ id, name }),
);
/**
 * Only the first entry has a description, so the picker shows a row with a note next to rows whose
 * note is empty.
 */
const departments = [
  { id: 1, name: 'Bảo Trì', description: 'Điện, nước, máy lạnh' },
  { id: 2, name: 'Công nghệ thông tin', description: '' },
  { id: 3, name: 'Kho vận', description: '' },
];
const nothing = () => undefined;

function Filter() {
  // Takes the option object itself, not a copy, so it matches whether options are compared by
  // reference or by id. The "!" is there because an indexed read may be typed as possibly
  // undefined.
  const [status, setStatus] = useState<(typeof statuses)[number] | null>(statuses[1]!);
  // slice(2, 4) leaves out index 4, so the entries with ids 2 and 3 start selected.
  const [several, setSeveral] = useState<readonly (typeof statuses)[number][]>(statuses.slice(2, 4));
  const [days, setDays] = useState<Days>({ from: '2026-03-01', to: null });
  // Imitates a query that has ended in an error, which is why the section given it has an empty
  // options list.
  const failed = { isLoading: false, error: new Error(), reload: nothing };
  // Clearing resets status alone; several and days keep what they hold.
  return (
    <FilterScreen onClear={() => setStatus(null)} onApply={nothing}>
      <FilterSection title="Trạng thái">
        <ChoiceChips options={statuses} labelOf={({ name }) => name} value={status} onChange={setStatus} />
      </FilterSection>
      <FilterSection title="Nhiều trạng thái">
        <ChoiceChips options={statuses} labelOf={({ name }) => name} values={several} onChange={setSeveral} />
      </FilterSection>
      <FilterSection title="Phòng ban" query={failed}>
        <ChoiceChips options={[]} labelOf={String} value={null} onChange={nothing} />
      </FilterSection>
      <View>
        <InputDropDown title="Nhân viên" value="Nguyễn Thị Hoa" onPress={nothing} onClear={nothing} />
        <InputDropDown title="Bộ phận" placeholder="Chọn bộ phận" onPress={nothing} onClear={nothing} />
        <InputDropDown title="Cửa hàng" value={['HCM001', 'HCM002', 'HNI014', 'VTA003']} onPress={nothing} />
        <DateRange value={days} onChange={setDays} />
      </View>
    </FilterScreen>
  );
}

function Picker({ several }: { several: boolean }) {
  // Resolves the same array whatever page is asked for, without a request, so the picker has its
  // rows almost at once.
  const source = usePagedList({ loadPage: async () => departments });
  // The conditional spread hands over exactly one callback: onPickSeveral when several is true,
  // otherwise onPick. Both forms start with the first department picked.
  return (
    <PickerScreen
      title="Chọn phòng ban"
      source={source}
      labelOf={({ name }) => name}
      noteOf={({ description }) => description}
      searchHint="Nhập tên phòng ban"
      picked={departments.slice(0, 1)}
      {...(several ? { onPickSeveral: nothing } : { onPick: nothing })}
    />
  );
}

export function Filters() {
  const [status, setStatus] = useState<(typeof statuses)[number] | null>(null);
  // The two screens get fixed heights because they sit in a column whose height follows its
  // content, where a child that fills its parent would have no height to fill.
  return (
    <View style={{ gap: 16 }}>
      <ChoiceChips
        isLine
        options={statuses}
        labelOf={({ name }) => name}
        value={status}
        onChange={setStatus}
      />
      <View style={{ height: 1000 }}>
        <Filter />
      </View>
      <View style={{ height: 400 }}>
        <Picker several={false} />
      </View>
      <View style={{ height: 400 }}>
        <Picker several />
      </View>
    </View>
  );
}
