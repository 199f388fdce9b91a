import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import { Line } from '@/components/details/Line';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { dateText } from '@/components/utils/dateText';

import type { VaccinationDose } from '../vaccinationService';

/** A dose on record, which can't be changed any more. */
export const StoredDose = ({ number, dose }: { number: number; dose: VaccinationDose }) => (
  <>
    <CollapsibleSection title={`Thông tin mũi ${number}`}>
      <TextValueSpaceBetween text="Địa điểm" value={dose.address} />
      <TextValueSpaceBetween text={`Loại Vaccine mũi ${number}`} value={dose.type} />
      <TextValueSpaceBetween
        text={`Thời gian tiêm mũi ${number}`}
        value={dateText(dose.date, 'DD/MM/YYYY')}
      />
    </CollapsibleSection>
    <Line />
  </>
);
