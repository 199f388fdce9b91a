import { changeOnce } from '@/data/once/changeOnce';
import { fingerprint } from '@/data/once/fingerprint';
import { isSame } from '@/data/once/isSame';
import type { News } from '@/data/once/newsOf';

import { GetInfoVacxin, UpdateInfoVacxin, type VaccinationRecord } from '../vaccinationService';

/** Whoever has handed in nothing yet has no record. */
export interface Stored {
  record: VaccinationRecord | undefined;
}

/** What a record says, however it is written. */
const contentOf = ({ record }: Stored) => ({
  isSick: Boolean(record?.isSickCovid),
  healingDay: record?.healingDay,
  reason: record?.reason,
  doses: record?.injectionVaccineInfo?.map(({ address, type, date }) => ({ address, type, date })),
  images: record?.images?.map(({ key }) => key),
});

/** Replaces the employee's whole record, as long as it still is the one that the form shows. */
export const saveVaccination = (
  record: VaccinationRecord,
  seen: VaccinationRecord | undefined,
  news: Pick<News<Stored>, 'tell'>,
) =>
  changeOnce<Stored, Stored>({
    name: 'vaccination record',
    content: record,
    look: async () => ({ record: (await GetInfoVacxin(record))[0] }),
    seen: { record: seen },
    watch: contentOf,
    isDone: (now) => isSame(contentOf(now), contentOf({ record })),
    // This operation may say nothing, which proves nothing, unless the record was to stay as it is.
    send: async (now) => {
      const isUnchanged = fingerprint(contentOf(now)) === fingerprint(contentOf({ record }));
      return (await UpdateInfoVacxin(record)).length > 0 || isUnchanged ? { record } : null;
    },
    news,
    movedOn: 'Thông tin tiêm của bạn vừa được cập nhật ở nơi khác. Vui lòng xem lại trước khi xác nhận.',
  });
