/*
 * Edits a draft of the registration filter and hands it to the opener when it is applied. The
 * draft starts from the criteria in the route's params. Picker screens replace one list of ids in
 * it after each tap, and the trainer's text is typed right here. Leaving without applying drops
 * the draft, and a reset touches nothing but the draft either.
 */
import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { useTellFilter } from '@/components/filters/filterNews';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { InputTitle } from '@/components/inputs/InputTitle';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { noFilter, type RegistrationFilter } from './RegistrationFilter';
import { filterSections, type TrainingFilterSection } from './TrainingFilterSection';

export interface TrainingAdminFilterParams extends Partial<RegistrationFilter> {
  /**
   * The arguments go by position, and the first four have the same type, so the compiler would not
   * notice two of them swapped. Keep the order the same here, in apply and in the opener's
   * callback.
   */
  onFilter?: (
    course: RegistrationFilter['course'],
    attendee: RegistrationFilter['attendee'],
    subject: RegistrationFilter['subject'],
    subject_level: RegistrationFilter['subject_level'],
    trainer_like: RegistrationFilter['trainer_like'],
  ) => void;
}

/** Narrows the lists of registrations. */
export function TrainingAdminFilterScreen() {
  const { params, goBack } = useRoute<'TrainingAdminFilterScreen'>();
  // The callback is taken out so that only criteria are spread into the state.
  const { onFilter, ...filterInForce } = params;
  // The defaults come first, so that criteria missing from the params are filled in and given ones
  // win.
  const [filter, setFilter] = useState<RegistrationFilter>({ ...noFilter, ...filterInForce });
  const dispatch = useAppDispatch();
  const tellFilter = useTellFilter();

  const openPicker = (section: TrainingFilterSection) =>
    dispatch(
      actions.navChangeScreen({
        screenName: section.screenName,
        item: section,
        id_selected: filter[section.value],
        // The picker calls this while its own screen is open, so it builds on the latest state
        // instead of the filter of the render that opened it. The section handed back says which
        // list to replace.
        onSelectItem: (ids, { value }) => setFilter((last) => ({ ...last, [value]: ids })),
      }),
    );

  function apply() {
    onFilter?.(filter.course, filter.attendee, filter.subject, filter.subject_level, filter.trainer_like);
    goBack();
    tellFilter();
  }

  return (
    <BarFrame title="Bộ lọc dữ liệu đăng ký đào tạo">
      <ScrollBody>
        {filterSections.map((section) => {
          // Two subjects give "Đã chọn 2 môn học"; none gives null, and the placeholder is left to
          // speak.
          const count = filter[section.value].length;
          return (
            <InputDropDown
              key={section.value}
              title={section.title}
              value={count > 0 ? `Đã chọn ${count} ${section.counted}` : null}
              placeholder={section.name}
              materialIcon="chevron-right"
              onPress={() => openPicker(section)}
            />
          );
        })}
        <InputTitle
          title="Giáo viên"
          value={filter.trainer_like}
          onChangeText={(trainer_like) => setFilter((last) => ({ ...last, trainer_like }))}
          inputProps={{ placeholder: 'Nhập tên hoặc mã nhân viên để tìm kiếm...', returnKeyType: 'search' }}
        />
      </ScrollBody>
      <FootBar>
        <Button outlined text="Thiết lập lại" onPress={() => setFilter(noFilter)} />
        <Button text="Áp dụng" onPress={apply} />
      </FootBar>
    </BarFrame>
  );
}
