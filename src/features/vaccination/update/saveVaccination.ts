import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';

import { GetInfoVacxin, UpdateInfoVacxin, type VaccinationRecord } from '../vaccinationService';

const MOVED_ON = 'Thông tin tiêm của bạn vừa được cập nhật ở nơi khác. Vui lòng xem lại trước khi xác nhận.';

/** What a record says, however it is written. */
const contentOf = (record: VaccinationRecord | undefined) =>
  JSON.stringify([
    Boolean(record?.isSickCovid),
    record?.healingDay ?? null,
    record?.reason ?? '',
    (record?.injectionVaccineInfo ?? []).map(({ address, type, date }) => [address, type, date]),
    (record?.images ?? []).map(({ key }) => key),
  ]);

/** Replaces the employee's whole record, as long as it still is the one that the form was opened with. */
export function saveVaccination(record: VaccinationRecord, seen: VaccinationRecord | undefined) {
  const holds = async (wanted: VaccinationRecord | undefined) =>
    contentOf((await GetInfoVacxin(record))[0]) === contentOf(wanted);

  return sendOnce<unknown>({
    name: `vaccination record ${record.staffId}`,
    send: async () => {
      if (!(await holds(seen))) throw new ServiceError(MOVED_ON);
      return UpdateInfoVacxin(record);
    },
    findDone: async () => (await holds(record)) || null,
  });
}
