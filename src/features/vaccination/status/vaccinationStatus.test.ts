import type { VaccinationRecord } from '../vaccinationService';
import { vaccinationStatus } from './vaccinationStatus';

const person = { staffId: '10001', staffName: 'Lan' };
const dose = { address: 'Quận 1', type: 'Pfizer', date: '2021-08-14T17:00:00.000Z' };

test.each<[string, Partial<VaccinationRecord> | undefined, string, string[]]>([
  ['no record', undefined, 'red', ['Chưa tiêm Vaccine']],
  ['one dose', { injectionVaccineInfo: [dose] }, 'yellow', ['Đã Tiêm Mũi 1']],
  ['three doses', { injectionVaccineInfo: [dose, dose, dose] }, 'blue', ['Đã Tiêm Mũi 3']],
  ['five months after recovery', { isSickCovid: 1, healingDay: '2021-10-10' }, 'blue', ['F0 đã Khỏi Bệnh']],
  ['seven months after recovery', { isSickCovid: 1, healingDay: '2021-08-10' }, 'red', []],
  ['recovered on an unknown day', { isSickCovid: true }, 'blue', ['F0 đã Khỏi Bệnh']],
  [
    'recovered with one dose',
    { isSickCovid: true, healingDay: '2022-02-01', injectionVaccineInfo: [dose] },
    'blue',
    ['F0 đã Khỏi Bệnh', 'Đã Tiêm Mũi 1'],
  ],
])('%s', (_, record, tone, lines) => {
  expect(vaccinationStatus(record && { ...person, ...record }, '2022-03-10')).toEqual({ tone, lines });
});
