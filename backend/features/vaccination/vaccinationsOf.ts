import { perWorld } from '../../world/createWorld';
import type { Employee } from '../../world/employees';

interface Dose {
  address: string;
  type: string;
  idType?: string;
  date: string;
}

export interface Picture {
  key: string;
  originalName: string;
  url: string;
  readOnly?: boolean;
}

export interface VaccinationRecord {
  staffId: string;
  staffName: string;
  phone: string;
  isSickCovid: boolean;
  healingDay: string | null;
  injectionVaccineInfo: Dose[];
  reason?: string;
  images: Picture[];
}

export interface Registration {
  staffId: string;
  noseInjection: string;
  idPhaseInjection: string;
  addressInjection: string;
  typeVaccine: string;
  timeInjection: string;
}

export const vaccines = ['AstraZeneca', 'Pfizer', 'Moderna', 'Vero Cell'].map((value, index) => ({
  key: `V${index + 1}`,
  value,
}));

export const doseNumbers = [1, 2, 3, 4].map((number) => ({ key: `M${number}`, value: `Mũi ${number}` }));

/** Each employee's record, if there is one, and what everybody has registered for. */
export const vaccinationsOf = perWorld((world) => {
  const records = new Map<string, VaccinationRecord>();
  const registrations: Registration[] = [];

  /** Days are kept as the moment at which they began in Vietnam. */
  const startOf = (daysAgo: number) => world.now().startOf('day').subtract(daysAgo, 'day').toISOString();

  function recordOf({ db_id, employee_id, name, phone }: Employee): VaccinationRecord | undefined {
    const doseCount = [0, 2, 1, 0][db_id % 4]!;
    const isSickCovid = db_id % 4 === 3;
    if (doseCount === 0 && !isSickCovid) return undefined;
    return {
      staffId: employee_id,
      staffName: name,
      phone,
      isSickCovid,
      healingDay: isSickCovid ? startOf(75) : null,
      injectionVaccineInfo: [320, 230].slice(0, doseCount).map((daysAgo, index) => ({
        address: ['Trung tâm Y tế Quận 1', 'Trạm Y tế Phường Bến Thành'][index]!,
        type: vaccines[index]!.value,
        idType: vaccines[index]!.key,
        date: startOf(daysAgo),
      })),
      images:
        doseCount > 0
          ? [
              {
                key: `proofs/${employee_id}-1.jpg`,
                originalName: 'giay-xac-nhan.jpg',
                url: world.picture('Giấy xác nhận'),
                readOnly: true,
              },
            ]
          : [],
    };
  }
  for (const employee of world.employees) {
    const record = recordOf(employee);
    if (record) records.set(employee.employee_id, record);
  }

  const phases = [
    { days: 5, hour: 8, place: 'Văn phòng Talvenoria, Quận 10', vaccine: vaccines[1]! },
    { days: 12, hour: 14, place: 'Trung tâm Y tế Quận 3', vaccine: vaccines[0]! },
    { days: 26, hour: 8, place: 'Kho trung tâm, TP. Thủ Đức', vaccine: vaccines[2]! },
  ].map(({ days, hour, place, vaccine }, index) => {
    const day = world.now().add(days, 'day');
    return {
      _id: `phase-${index + 1}`,
      phaseStatus: true,
      phaseInjection: `Đợt ${index + 1} - ${day.format('DD/MM/YYYY')}`,
      addressInjection: place,
      typeVaccine: vaccine.value,
      idTypeVaccine: vaccine.key,
      // Written as if Vietnam's time were the world's.
      timeInjection: `${day.format('YYYY-MM-DD')}T${String(hour).padStart(2, '0')}:00:00.000Z`,
    };
  });

  return { records, registrations, phases };
});
