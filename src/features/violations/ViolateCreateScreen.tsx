import dayjs from 'dayjs';
import { useState, type ComponentProps } from 'react';

import { Button } from '@/components/buttons/Button';
import { DateTimeField } from '@/components/dates/DateTimeField';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import { InputTitle } from '@/components/inputs/InputTitle';
import { useMissing } from '@/components/inputs/useMissing';
import { PhotoGrid } from '@/components/media/PhotoGrid';
import { useFormStore } from '@/components/stores/useFormStore';
import { useRealStore } from '@/components/stores/useRealStore';
import { useOnChange } from '@/components/utils/useOnChange';
import { GUIDE_VI_PHAM } from '@/features/help/shared/guides/GUIDE_VI_PHAM';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useReturn } from '@/navigation/useReturn';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { systemAlert } from '@/platform/systemAlert';
import type { UploadFile } from '@/platform/UploadFile';
import { useToday } from '@/platform/useToday';

import { EmployeeField, type Offender } from './EmployeeField';
import { useBreachChoices, type BreachChoice } from './useBreachChoices';
import { useReport } from './useReport';

export interface ViolateCreateParams {
  /** Shows the list behind as it is now. */
  onRefresh?: () => void;
}

type FieldProps = ComponentProps<typeof ChoiceField<BreachChoice>>;

const BreachField = (field: Omit<FieldProps, 'labelOf' | 'placeholder'>) => (
  <ChoiceField {...field} placeholder="Vui lòng chọn" labelOf={({ label }) => label} />
);

/** Writes down who broke a rule, or where one was broken, with photos. */
export function ViolateCreateScreen() {
  const [photos, setPhotos] = useState<readonly UploadFile[]>([]);
  const [openedAt, setOpenedAt] = useState(() => dayjs());
  const [chosenTime, setTime] = useState<dayjs.Dayjs | null>(null);
  const time = chosenTime ?? openedAt;
  const [employee, setEmployee] = useState<Offender | null>(null);
  const [type, setType] = useState<BreachChoice | null>(null);
  const [place, setPlace] = useState<BreachChoice | null>(null);
  const [patrol, setPatrol] = useState<BreachChoice | null>(null);
  const [description, setDescription] = useState('');

  const { params, goBack } = useRoute<'VIOLATE_CREATE_SCREEN'>();
  const storeId = useRealStore()?.db_id;
  const choices = useBreachChoices(storeId);
  // Each store has areas of its own.
  useOnChange(storeId, () => setPlace(null));
  const { storeLine, isSearching, storeToSend } = useFormStore({ isGiven: true });
  const report = useReport(() => params.onRefresh?.());
  const submit = useSubmit();
  const missing = useMissing();
  const today = useToday();
  useConfirmLeave(
    photos.length > 0 || description !== '' || Boolean(chosenTime ?? employee ?? type ?? place ?? patrol),
  );
  useReturn(() => setOpenedAt(dayjs()));

  function chooseTime(chosen: dayjs.Dayjs) {
    if (chosen.isAfter(dayjs())) {
      void systemAlert('Thông báo', 'Thời gian chọn không hợp lệ vui lòng chọn lại');
    } else setTime(chosen);
  }

  function send() {
    if (!(employee || place) || !type || !patrol || !description || photos.length === 0) {
      return void missing.tell();
    }
    const store = storeToSend();
    if (!store) return;
    return report({
      violation: {
        employee_id: employee?.db_id ?? null,
        employee_name: employee?.name ?? '',
        report_time: time.format('YYYY-MM-DD HH:mm'),
        breach_type: type.value,
        patrol: patrol.value,
        store_id: store.db_id,
        description,
        ...(place && { place: place.value }),
      },
      isTimeChosen: chosenTime !== null,
      place: place?.label,
      photos,
    });
  }

  return (
    <BarFrame title="Ghi nhận vi phạm" guide={GUIDE_VI_PHAM}>
      <ScrollBody>
        {storeLine}
        <PhotoGrid
          isForce
          photos={photos}
          onChange={setPhotos}
          emptyText="Chụp ảnh vi phạm"
          error={missing.errorOf(photos.length, 'Chưa có hình')}
        />
        <DateTimeField
          title="Thời gian"
          value={time}
          maxDate={dayjs(today).endOf('day')}
          onChange={chooseTime}
        />
        <EmployeeField
          value={employee}
          // One of the two has to be chosen.
          isForce={!place}
          onChange={setEmployee}
          error={missing.errorOf(employee || place, 'Chọn nhân viên hoặc khu vực')}
        />
        <BreachField
          title="Loại vi phạm"
          isForce
          question="Loại Vi phạm"
          source={choices.types}
          value={type}
          error={missing.errorOf(type, 'Chưa chọn')}
          onChange={setType}
        />
        <BreachField
          title="Khu vực"
          isForce={!employee}
          source={choices.places}
          value={place}
          onChange={setPlace}
        />
        <BreachField
          title="Tuần tra"
          isForce
          question="Danh sách tuần tra"
          source={choices.patrols}
          value={patrol}
          error={missing.errorOf(patrol, 'Chưa chọn')}
          onChange={setPatrol}
        />
        <InputTitle
          title="Nội dung vi phạm"
          isForce
          value={description}
          error={missing.errorOf(description)}
          onChangeText={setDescription}
          inputProps={{ placeholder: 'Vui lòng nhập' }}
        />
      </ScrollBody>
      <FootBar>
        <Button
          text="Lưu"
          disabled={isSearching}
          onPress={() => void submit({ send, notice: 'Tạo vi phạm thành công', onSent: goBack })}
        />
      </FootBar>
    </BarFrame>
  );
}
