import { RecordView } from '@/components/details/RecordView';
import { BarFrame } from '@/components/frame/BarFrame';
import { useCallQuery } from '@/data/useCallQuery';
import { useAppSelector } from '@/store/hooks';

import { GetInfoVacxin } from '../vaccinationService';
import { VaccinationForm } from './VaccinationForm';

/** Lets the employee add to the vaccination record, once the service has told what is in it. */
export function UpdateVacxinScreen() {
  const staffId = useAppSelector((state) => state.user.employee_id ?? '');
  const query = useCallQuery(GetInfoVacxin, { staffId });
  return (
    <BarFrame title="Cập nhật thông tin">
      <RecordView query={query} record={query.data}>
        {([stored]) => (
          <VaccinationForm stored={stored} show={(now) => query.show(now?.record && [now.record])} />
        )}
      </RecordView>
    </BarFrame>
  );
}
