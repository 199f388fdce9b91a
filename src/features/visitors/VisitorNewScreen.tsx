import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { graphql } from 'relay-runtime';

import type { VisitorPlaceQuery } from '@/__generated__/VisitorPlaceQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { DateTimeField } from '@/components/dates/DateTimeField';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import { InputTitle } from '@/components/inputs/InputTitle';
import { useMissing } from '@/components/inputs/useMissing';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PhotoGrid } from '@/components/media/PhotoGrid';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { GUIDE_VISITOR } from '@/features/help/shared/guides/GUIDE_VISITOR';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { systemAlert } from '@/platform/systemAlert';
import type { UploadFile } from '@/platform/UploadFile';
import { useToday } from '@/platform/useToday';
import type { RowOf } from '@/store/kit/RowOf';

import { useRegistration } from './useRegistration';
import { TIME } from './visitors';

const placeQuery = graphql`
  query VisitorPlaceQuery {
    visitorPlaceQuery {
      label
      value
    }
  }
`;

const EMPTY = { name: '', company: '', contact_person: '', instrument_name: '', identity_number: '' };

/** Registers somebody who comes from outside, with photos. */
export function VisitorNewScreen() {
  const [photos, setPhotos] = useState<readonly UploadFile[]>([]);
  const [texts, setTexts] = useState(EMPTY);
  const [time, setTime] = useState<Dayjs | null>(null);
  const [isTimeChosen, setTimeChosen] = useState(false);
  const [place, setPlace] = useState<RowOf<VisitorPlaceQuery, 'visitorPlaceQuery'> | null>(null);

  const { goBack } = useRoute<'VISITOR_NEW_SCREEN'>();
  const places = useGraphQuery<VisitorPlaceQuery>(placeQuery, {});
  const register = useRegistration();
  const submit = useSubmit();
  const missing = useMissing();
  const today = useToday();
  useConfirmLeave(photos.length > 0 || [time, place, ...Object.values(texts)].some(Boolean));

  const textField = (title: string, field: keyof typeof EMPTY, isNeeded = true) => (
    <InputTitle
      title={title}
      value={texts[field]}
      error={isNeeded ? missing.errorOf(texts[field]) : undefined}
      onChangeText={(typed) => setTexts((others) => ({ ...others, [field]: typed }))}
      inputProps={{ placeholder: 'Vui lòng nhập' }}
    />
  );

  function chooseTime(chosen: Dayjs) {
    const now = dayjs();
    if (chosen.isBefore(now, 'minute')) {
      void systemAlert('Thông báo', 'Thời gian chọn không hợp lệ vui lòng chọn lại');
      return;
    }
    setTime(chosen);
    setTimeChosen(chosen.isAfter(now));
  }

  function send() {
    const { name, company, contact_person } = texts;
    if (!name || !time || !company || !contact_person || !place || photos.length === 0) {
      return void missing.tell();
    }
    return register({
      visitor: { ...texts, checked_in_time: time.format(TIME), place: place.value },
      isTimeChosen,
      photos,
    });
  }

  return (
    <BarFrame title="Đăng ký mới" guide={GUIDE_VISITOR}>
      <ScrollBody>
        <PhotoGrid
          photos={photos}
          onChange={setPhotos}
          emptyText="Chụp ảnh khách"
          error={missing.errorOf(photos.length, 'Chưa có hình')}
        />
        {textField('Họ tên (*)', 'name')}
        <DateTimeField
          title="Thời gian vào"
          placeholder="Vui lòng chọn"
          value={time}
          error={missing.errorOf(time, 'Chưa chọn')}
          minDate={dayjs(today)}
          onChange={chooseTime}
        />
        {textField('Công ty', 'company')}
        {textField('Người cần gặp (*)', 'contact_person')}
        <ChoiceField
          title="Khu vực (*)"
          question="Khu vực"
          placeholder="Vui lòng chọn"
          source={listOfQuery(places, places.data?.visitorPlaceQuery, ({ value }) => value)}
          labelOf={({ label }) => label}
          value={place}
          error={missing.errorOf(place, 'Chưa chọn')}
          onChange={setPlace}
        />
        {textField('Đồ vật mang vào', 'instrument_name', false)}
        {textField('Số CMND', 'identity_number', false)}
      </ScrollBody>
      <FootBar>
        <Button
          text="Lưu"
          onPress={() => void submit({ send, notice: 'Tạo mới thành công', onSent: goBack })}
        />
      </FootBar>
    </BarFrame>
  );
}
