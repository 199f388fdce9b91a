import dayjs from 'dayjs';

import { DateField } from '@/components/dates/DateField';
import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import { Line } from '@/components/details/Line';
import { Button } from '@/components/buttons/Button';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import { InputTitle } from '@/components/inputs/InputTitle';
import type { ListSource } from '@/components/lists/ListSource';
import { Colors } from '@/config/theme/Colors';
import { useToday } from '@/platform/useToday';

import type { VaccinationChoice } from '../vaccinationService';
import type { NewDose } from './NewDose';

interface Props {
  /** Counted from 1, with those on record. */
  number: number;
  dose: NewDose;
  vaccines: ListSource<VaccinationChoice>;
  /** Marked first: most people get the same one again. */
  lastVaccine: VaccinationChoice | null;
  onChange: (changes: Partial<NewDose>) => void;
  onRemove: () => void;
}

/** The fields of a dose that is being added. */
export function InjectionInfoBlock({ number, dose, vaccines, lastVaccine, onChange, onRemove }: Props) {
  const today = useToday();
  return (
    <>
      <CollapsibleSection title={`Thông tin mũi ${number}`}>
        <InputTitle
          title="Địa điểm"
          value={dose.address}
          onChangeText={(address) => onChange({ address })}
          inputProps={{ placeholder: `Điền địa điểm tiêm mũi ${number}` }}
        />
        <ChoiceField
          title={`Loại Vaccine mũi ${number}`}
          question="Chọn loại vaccine"
          placeholder={`Chọn Loại vaccine mũi ${number}`}
          confirmText="Cập nhật"
          source={vaccines}
          labelOf={({ value }) => value}
          marked={lastVaccine}
          value={dose.vaccine}
          onChange={(vaccine) => onChange({ vaccine })}
        />
        <DateField
          title={`Thời gian tiêm mũi ${number}`}
          placeholder={`Chọn thời gian tiêm mũi ${number}`}
          value={dose.day ? dayjs(dose.day) : null}
          maxDate={dayjs(today)}
          onChange={(day) => onChange({ day: day.format('YYYY-MM-DD') })}
        />
        <Button
          text={`Xoá mũi ${number}`}
          materialIcon="delete"
          outlined
          color={Colors.red2}
          onPress={onRemove}
        />
      </CollapsibleSection>
      <Line />
    </>
  );
}
