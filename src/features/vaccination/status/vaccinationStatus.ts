import dayjs from 'dayjs';

import type { VaccinationRecord } from '../vaccinationService';

/** So long somebody who has recovered counts as protected. */
const PROTECTED_MONTHS = 6;

/** How an employee stands on a day, "YYYY-MM-DD". */
export function vaccinationStatus(record: VaccinationRecord | undefined, today: string) {
  const doses = record?.injectionVaccineInfo?.length ?? 0;
  const wasSick = Boolean(record?.isSickCovid);
  const isProtected =
    wasSick &&
    (!record?.healingDay || dayjs(today).isBefore(dayjs(record.healingDay).add(PROTECTED_MONTHS, 'month')));
  const tone = isProtected || doses > 1 ? 'blue' : doses === 1 ? 'yellow' : 'red';
  return {
    tone,
    lines: [
      isProtected ? 'F0 đã Khỏi Bệnh' : '',
      doses > 0 ? `Đã Tiêm Mũi ${doses}` : wasSick ? '' : 'Chưa tiêm Vaccine',
    ].filter(Boolean),
  } as const;
}
