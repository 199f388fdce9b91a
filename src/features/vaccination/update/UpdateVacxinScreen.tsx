import { RecordView } from '@/components/details/RecordView';
import { BarFrame } from '@/components/frame/BarFrame';
import { useRestQuery } from '@/data/rest/useRestQuery';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useAppSelector } from '@/store/hooks';

import { GetInfoVacxin } from '../vaccinationService';
import { VaccinationForm } from './VaccinationForm';

/** Lets the employee add to the vaccination record, once the service has told what is in it. */
export function UpdateVacxinScreen() {
  const staffId = useAppSelector((state) => state.user.employee_id ?? '');
  const query = useRestQuery(GetInfoVacxin, { staffId });
  const { goBack } = useRoute();
  const { ask } = useOverlay();

  const askToLeave = () =>
    ask({
      message: 'Chưa xác nhận hoàn tất, bạn có muốn thoát không?',
      yes: 'Thoát',
      no: 'Ở lại',
      suggests: 'no',
      onYes: goBack,
    });

  return (
    <BarFrame title="Cập nhật thông tin" onPress={query.data ? askToLeave : undefined}>
      <RecordView query={query} record={query.data}>
        {([stored]) => <VaccinationForm stored={stored} onReload={query.reload} onCancel={askToLeave} />}
      </RecordView>
    </BarFrame>
  );
}
