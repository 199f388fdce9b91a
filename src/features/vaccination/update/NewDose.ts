import { isSame } from '@/data/once/isSame';

import type { VaccinationChoice, VaccinationDose } from '../vaccinationService';

/** A dose that the employee adds to the record. */
export interface NewDose {
  /** Tells it from the others, whose numbers change when one is taken out. */
  id: number;
  address: string;
  vaccine: VaccinationChoice | null;
  /** "YYYY-MM-DD" */
  day: string | null;
}

export const isComplete = (dose: NewDose): dose is NewDose & { vaccine: VaccinationChoice; day: string } =>
  Boolean(dose.address.trim() && dose.vaccine && dose.day);

/** Whether the record has it already: it was saved, though the answer got lost, or on another phone. */
export const isOnRecord = ({ address, vaccine, day }: NewDose, doses: readonly VaccinationDose[]) =>
  doses.some((dose) => isSame(dose, { address, type: vaccine?.value, date: day }));
